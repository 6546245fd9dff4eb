// Puts a component on a store, without building the app: the real commands, rights and tables of an agent in
// the page, behind a link that the test can make slow, forgetful or wrong. It ends with its test.
import type { JSX } from "solid-js";
import { expect, onTestFinished } from "vitest";
import { type Locator, page } from "vitest/browser";
import { render } from "vitest-browser-solid";
import {
  type AgentCommandName,
  type AgentMessage,
  type AgentStatus,
  ApprovalTokens,
  type Catalog,
  type CommandArgs,
  type CommandHandler,
  type CommandMessage,
  draftEvent,
  type InPageAgent,
  inPageLink,
  type PageAgent,
  type StaffMember,
  type StoreTables,
  storeTables,
  translate,
} from "#core";
import { TestHeadOffice, TestPrinter, TestTill, testCatalog } from "#core/testing";
import { failPendingCommands, rememberApproval } from "#frame/agent/agent-command.ts";
import { handleAgentMessage } from "#frame/agent/agent-messages.ts";
import { setCurrentAgentLink, setLinkStatus } from "#frame/agent/link-state.ts";
import { ApprovalHost } from "#frame/commands/approval-host.tsx";
import { pinLength } from "#ui/pin-check.ts";
import { Toasts } from "#ui/toasts.tsx";
import { currentOperator, setOperator, startOperatorSession } from "../../apps/pos/src/staff/index.ts";
import "#ui/styles.css";
import { restAfterPress } from "./press-rest.ts";

export interface TestStoreOptions {
  /** Laid over `testCatalog`. */
  catalog?: Partial<Catalog>;
  /** With staff (`testStaff`, say), commands pass the permission guard. */
  staff?: readonly (StaffMember & { pin: string })[];
  /** The id of whoever is signed in at the start. */
  operator?: string;
  /** False: today is not opened. */
  dayOpen?: boolean;
  /** False: the drawer has yet to be counted. */
  shiftOpen?: boolean;
  status?: AgentStatus;
  /** Commands that only a native agent has, or other answers to those it knows. */
  handlers?: Partial<Record<AgentCommandName, CommandHandler>>;
  /** Its `role`, `roster` or `sessions`, say. */
  agent?: Partial<PageAgent>;
}

let latestStore: TestStore | undefined;

export class TestStore {
  /** Seeds the store, or plays another till: what it runs is on the screen at once. */
  readonly till: TestTill;
  readonly headOffice = new TestHeadOffice();
  readonly printer = new TestPrinter();
  /** For head office's messages: `tables.offers.offered(…)`, `tables.guests.called(…)`. */
  readonly tables: StoreTables;
  /** Every command that the screen has sent, in order. */
  readonly received: CommandMessage[] = [];

  private readonly server: InPageAgent;
  /** Not held to the results of the protocol: a test may want a wrong answer. */
  private readonly handlers: Record<string, CommandHandler>;
  private status: AgentStatus;
  private readonly unanswered = new Set<string>();
  private readonly holds = new Map<string, Promise<void>>();
  private readonly toLose = new Map<string, number>();
  private readonly lost = new Set<string>();
  private stateHeld = false;

  constructor(options: TestStoreOptions) {
    const { catalog, staff = [], operator, dayOpen = true, shiftOpen = dayOpen } = options;
    const { status, handlers, agent } = options;
    this.till = new TestTill(testCatalog(catalog), {
      now: () => Date.now(),
      guard: { people: staff, approvals: new ApprovalTokens() },
      sessions: { operatorId: () => currentOperator()?.id },
      role: "handheld",
      ...agent,
    });
    this.tables = storeTables(this.till.agent, {
      headOffice: this.headOffice,
      printer: this.printer,
      matchPin: (pin) => staff.find((person) => person.pin === pin),
    });
    this.handlers = { ...handlers };
    this.status = { staff: { count: staff.length, pin_len: staff[0]?.pin.length }, ...status };
    this.server = inPageLink(this.till.agent, {
      tables: [{ handlers: this.handlers }, ...this.tables.all],
      status: () => this.status,
      wholeStates: true,
    });
    if (dayOpen) this.till.run("openDay");
    // Not by a command, which the test's staff may have no right to.
    const shift = { shift_id: "first", drawer: this.till.agent.device, float: 0, by: "Ann" };
    if (shiftOpen) this.till.record([draftEvent("ShiftOpened", shift)]);
    this.connect();
    const person = staff.find(({ id }) => id === operator);
    setOperator(person ? { id: person.id, name: person.name, role: person.role } : null);
    onTestFinished(() => this.end());
  }

  /** Draws the component with the toasts and the host of managers' approvals. */
  render(component: () => JSX.Element): ReturnType<typeof render> {
    return render(() => {
      startOperatorSession();
      return [component(), <ApprovalHost />, <Toasts />];
    });
  }

  /** Types the PIN into the approval that is asked, or is about to be. */
  async approve(pin: string): Promise<void> {
    expect(pin).toHaveLength(pinLength());
    const keypad = page.getByRole("dialog", { name: translate("Manager approval") });
    // Quick taps in one place are meant for the keypad that was there first, unless another tap comes between.
    await keypad.getByRole("heading", { name: translate("Manager approval") }).click();
    for (const digit of pin) await keypad.getByRole("button", { name: digit, exact: true }).click();
  }

  /** The arguments of each command of that name that the screen has sent. */
  commands(name: AgentCommandName): CommandArgs[] {
    return this.received.filter((command) => command.name === name).map(({ args }) => args);
  }

  /** The names of all that it has sent. */
  sent(): string[] {
    return this.received.map(({ name }) => name);
  }

  /** Without a handler, the agent answers the command itself again. */
  handle(name: AgentCommandName, handler?: CommandHandler): void {
    if (handler) this.handlers[name] = handler;
    else delete this.handlers[name];
  }

  refuse(name: AgentCommandName, text: string): void {
    this.handle(name, () => Promise.reject(new Error(text)));
  }

  /** A slow agent: commands of that name wait, unrun, until the function given back is called. */
  hold(name: AgentCommandName): () => void {
    let release = () => {};
    this.holds.set(
      name,
      new Promise((resolve) => {
        release = resolve;
      }),
    );
    return () => {
      this.holds.delete(name);
      release();
    };
  }

  /** Commands are answered, but the screen gets no state until the function given back is called. */
  holdState(): () => void {
    this.stateHeld = true;
    return () => {
      this.stateHeld = false;
      this.showState();
    };
  }

  /** The next commands of that name run, but fail on the screen as after a lost link. */
  loseNextAnswer(name: AgentCommandName, times = 1): void {
    this.toLose.set(name, times);
  }

  /** Pushes the status with these fields changed. */
  setStatus(changes: AgentStatus): void {
    this.status = { ...this.status, ...changes };
    this.server.pushStatus();
  }

  private connect(): void {
    const { agent } = this.till;
    const { folded } = agent;
    // The link's own push waits for a timer, which a test with a fake clock would have to move.
    agent.folded = (events) => {
      folded?.(events);
      if (this.unanswered.size === 0) this.showState();
    };
    latestStore = this;
    // A test's earlier store may still have news on its way.
    this.server.link.onmessage = (message) => latestStore === this && this.deliver(message);
    setCurrentAgentLink({ send: (message) => message.t === "cmd" && void this.receive(message), close() {} });
    setLinkStatus("open");
    this.server.open();
  }

  private async receive(command: CommandMessage): Promise<void> {
    this.received.push(command);
    const toLose = this.toLose.get(command.name) ?? 0;
    if (toLose > 0) this.lost.add(command.rid);
    this.toLose.set(command.name, toLose - 1);
    await this.holds.get(command.name);
    this.unanswered.add(command.rid);
    this.server.link.send(command);
  }

  private deliver(message: AgentMessage): void {
    if (message.t === "state" && this.stateHeld) return;
    if (message.t !== "ack") {
      handleAgentMessage(message);
      return;
    }
    this.unanswered.delete(message.rid);
    if (this.lost.has(message.rid)) failPendingCommands(translate("Lost connection to this till"));
    else handleAgentMessage(message);
    // As from a real agent, the state follows the answer.
    queueMicrotask(() => this.showState());
  }

  private showState(): void {
    this.server.link.send({ t: "snapshot" });
  }

  private end(): void {
    this.server.link.close();
    setCurrentAgentLink(undefined);
    failPendingCommands("The test is over");
    rememberApproval("");
    setOperator(null);
  }
}

/** Call it inside a test. The page is linked to it at once. */
export function testStore(options: TestStoreOptions = {}): TestStore {
  return new TestStore(options);
}

/** A text names the button exactly. */
export function key(name: string | RegExp): Locator {
  return page.getByRole("button", { name, exact: true });
}

/** Not before the page has rested from the last one. */
export async function press(name: string | RegExp): Promise<void> {
  const button = key(name);
  await expect.element(button).toBeEnabled();
  await expect.element(button).not.toHaveAttribute("aria-busy");
  restAfterPress();
  await button.click();
}
