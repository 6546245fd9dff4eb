// The link between a screen and an agent in the same page. To the screen it is like a socket: an `ack` for
// each command, and the state soon after.
import { copyOfState } from "../orders/till-state.ts";
import type { AgentStatus } from "../protocol/agent-status.ts";
import type { AgentLink, AgentMessage } from "../protocol/messages.ts";
import { omitAbsent } from "../values/records.ts";
import {
  type AgentTable,
  acknowledge,
  type Dispatch,
  dispatchTo,
  foldIntoTables,
  statusOfTables,
} from "./agent-table.ts";
import { later, type PageAgent } from "./page-agent.ts";
import { runCommand } from "./run-command.ts";
import { StatePublisher } from "./state-publisher.ts";

export interface InPageOptions {
  tables?: readonly AgentTable[];
  /** For a name that no table knows. `runCommand` when absent. */
  otherwise?: Dispatch;
  /** The agent's own fields, to which the tables add theirs. */
  status(): AgentStatus;
  /** A change then sends the whole state and nothing else, in place of a patch and the status. */
  wholeStates?: boolean;
  /** Changes within this time share one push. */
  pushDelayMs?: number;
}

/** The agent's end of the link. */
export interface InPageAgent {
  /** The screen's end. Nothing is sent after its `close`. */
  link: AgentLink;
  /** Opens the link, once the screen has set its callbacks. */
  open(): void;
  /** Sends the whole picture again, as after each change of the catalogue. */
  hello(): void;
  pushState(): void;
  pushStatus(): void;
}

/** Takes over the agent's `folded` and `statusChanged`: what else wants the events is a table with a `fold`. */
export function inPageLink(agent: PageAgent, options: InPageOptions): InPageAgent {
  const { tables = [], wholeStates, pushDelayMs = 40 } = options;
  const dispatch = dispatchTo(
    tables,
    options.otherwise ?? ((name, args) => runCommand(agent, { name, args })),
  );
  let publisher = new StatePublisher(agent.projector);
  let pushPending = false;
  let closed = false;

  const wholeState = () => copyOfState(agent.projector.state());
  const status = () => ({ ...options.status(), ...statusOfTables(tables) });
  const pushStatus = () => tell({ t: "status", status: status() });

  function tell(message: AgentMessage): void {
    if (!closed) link.onmessage?.(message);
  }

  function tellState(): void {
    if (!wholeStates) tellPatch();
    tell({ t: "state", state: wholeState() });
  }

  function tellPatch(): void {
    const patch = publisher.takePatch();
    if (patch) tell({ t: "patch", ...patch });
  }

  function pushState(): void {
    if (pushPending) return;
    pushPending = true;
    later(agent, pushDelayMs, () => {
      pushPending = false;
      if (wholeStates) return tellState();
      tellPatch();
      pushStatus();
    });
  }

  function hello(): void {
    const { device, role = "till", store, catalog, projector } = agent;
    publisher = new StatePublisher(projector, publisher.revision);
    const state = wholeStates ? wholeState() : publisher.state();
    const picture = { device, role, store, catalog, state, status: status() };
    const rev = wholeStates ? undefined : publisher.revision;
    tell(omitAbsent({ t: "hello", ...picture, paired: picture.status.paired, rev }));
  }

  const link: AgentLink = {
    send(message) {
      if (message.t === "snapshot") tellState();
      // Copied as a socket would: the screen may go on changing a record that has become part of an event.
      if (message.t === "cmd") acknowledge(dispatch, JSON.parse(JSON.stringify(message)), tell);
    },
    close() {
      closed = true;
    },
  };

  agent.statusChanged = pushStatus;
  agent.folded = (events) => {
    foldIntoTables(tables, events);
    pushState();
  };

  function open(): void {
    link.onopen?.();
    hello();
  }

  return { link, open, hello, pushState, pushStatus };
}
