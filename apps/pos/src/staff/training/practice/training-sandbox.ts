// The store agent behind practice. It runs the model's commands on a log in memory, without permissions, and
// is dropped with all that it recorded. Only the questions in `forwardedInTraining` leave the page.

import {
  type AgentCommandName,
  type AgentLink,
  type AgentStatus,
  type Catalog,
  type CommandArgs,
  CommandError,
  type CommandResult,
  dayEndTable,
  inPageLink,
  isCommandName,
  isOneOf,
  mapValues,
  type PageAgent,
  type PracticeStart,
  Projector,
  type ResultOf,
  runCommandNow,
  type TillState,
  translate,
} from "#core";
import { storeNow } from "#ui/clock.ts";
import { practiceSeed } from "./practice-seed.ts";

interface SandboxOptions {
  catalog: Catalog;
  device: string;
  store: string;
  /** The name of who is practising; may be empty. */
  staff: () => string;
  /** Asks the real agent. */
  forward?: (name: AgentCommandName, args: CommandArgs) => Promise<unknown>;
  now?: () => number;
}

const signature = "training";
const pushDelayMs = 30;

const forwardedInTraining: readonly AgentCommandName[] = [
  "checkPin",
  "staffList",
  "roster",
  "plan",
  "fingerIdentify",
  "fingerCancel",
  "fingerList",
];

/**
 * Checked first in `run`, so these get the message about real money or people and not the one for
 * an unknown name.
 */
const refusedInTraining: readonly AgentCommandName[] = [
  "startCardPayment",
  "resolveCardPayment",
  "cancelCardPayment",
  "checkVoucher",
  "redeemVoucher",
  "joinRewards",
  "acceptAggOffer",
  "rejectAggOffer",
  "requestLeave",
  "changeRoster",
  "attachFile",
  "scanInvoice",
  "pair",
  "createJoinCode",
  "promoteMain",
  "requestAdoption",
  "setBrowserScreens",
  "allowScreen",
  "denyScreen",
  "removeScreen",
  "deviceUnlock",
  "deviceLock",
  "deviceAccessCode",
  "kioskApprove",
];

const printsNothing = () => ({ printer: "none", training: true }) as const;
const doesNothing = () => ({ ok: true });

const stubbedInTraining = {
  printReceipt: printsNothing,
  printBill: printsNothing,
  printFlash: printsNothing,
  printLabels: printsNothing,
  printVouchers: printsNothing,
  testPrint: printsNothing,
  reportUiError: doesNothing,
  setScreen: doesNothing,
  noteUpsell: doesNothing,
  dismissCall: doesNothing,
  signOut: doesNothing,
};

/**
 * Lookups that find nothing, each checked against the result type of its command. They are
 * functions, so the address note is translated when it is asked for.
 */
const emptyLookups = {
  upsellRank: () => ({ order: null }),
  customerSearch: () => ({ local: [], remote: [] }),
  customerLookup: () => null,
  customerHistory: () => null,
  addressSuggest: () => ({ local: [], remote: [], note: translate("Training: no address lookups") }),
  rewardsLookup: () => ({ on: false, member: false, points: 0, vouchers: [] }),
  repeatPlan: () => ({ add: [], skipped: [], total: 0, was_total: 0 }),
} satisfies { [Name in AgentCommandName]?: () => ResultOf<Name> };

/**
 * One agent object holds the log and its projection, and everything works on it. `seed` calls
 * `run` directly. Commands from the screens come over `link`, where the stubs, empty lookups and
 * day-end table are tried first. What they don't answer goes to the real agent if it is on the
 * forwarded list, and otherwise to `run`.
 */
export class TrainingSandbox {
  private readonly agent: PageAgent;
  private served?: AgentLink;

  constructor(private readonly options: SandboxOptions) {
    const { catalog, device, store, now = () => storeNow() } = options;
    this.agent = {
      projector: new Projector(catalog),
      catalog,
      device,
      store,
      seq: 0,
      now,
      // Nothing is really signed: each event carries the same fixed word.
      sign: () => signature,
    };
  }

  /** Made when it is first asked for, so that seeding sends nothing. */
  get link(): AgentLink {
    // Kept after the first read, so each reader gets the same link. A handler set on it would
    // otherwise be lost on another copy.
    this.served ??= this.serve();
    return this.served;
  }

  state(): TillState {
    return this.agent.projector.state();
  }

  /**
   * A fixed picture of a paired till with no peers, cloud or printers. Only the device and the
   * store come from the options.
   */
  status(): AgentStatus {
    return {
      device: this.agent.device,
      role: "till",
      store: this.agent.store,
      peers: [],
      cloud: "none",
      aggregators: { ubereats: "off", mrd: "off" },
      outbox: 0,
      last_sync: 0,
      printers: [],
      security: "ed25519",
      paired: true,
    };
  }

  /** Gives the id of the sample order, where the start has one. */
  seed(start: PracticeStart): string | undefined {
    // Maps the names used in the seed to the order ids that the model hands out.
    const ids = new Map<string, string>();
    // With `paid` opened as order 17, "$paid" becomes 17 and "$due:paid" becomes what is due on
    // order 17. Other values pass through unchanged. An unknown name gives undefined as an id and
    // 0 as an amount.
    const resolve = (value: unknown): unknown => {
      if (typeof value !== "string" || !value.startsWith("$")) return value;
      if (!value.startsWith("$due:")) return ids.get(value.slice(1));
      return this.state().orders[ids.get(value.slice("$due:".length)) ?? ""]?.due ?? 0;
    };
    // The order of steps matters: arguments are resolved just before each step runs, so an amount
    // due includes the lines added by the steps before it.
    for (const { name, args, as } of practiceSeed(this.agent.catalog, start, this.agent.device)) {
      // Each step has its own try, so one failure does not stop the rest. An order that failed to
      // open leaves no id, and if that is the sample the result is undefined.
      try {
        const { order_id } = this.run(name, mapValues(args, resolve));
        if (as && order_id) ids.set(as, order_id);
      } catch {
        // A sample that is not on sale at this hour, say: practice starts with the rest.
      }
    }
    return ids.get("sample");
  }

  /**
   * Throws a CommandError for refused names and for names the model does not know, and runs the
   * others at once.
   */
  run(name: string, args: CommandArgs): CommandResult {
    if (isOneOf(refusedInTraining, name)) {
      throw new CommandError(
        translate("Not in training mode: this would reach real money or people outside this till."),
      );
    }
    if (!isCommandName(name)) throw new CommandError(translate('Not in training mode: "{name}"', { name }));
    const staff = this.options.staff() || translate("Trainee");
    // `staff` comes after the spread, so the person practising replaces any staff name sent by the
    // caller. An empty name has already become the word for a trainee.
    return runCommandNow(this.agent, { name, args: { ...args, staff }, staff }, signature);
  }

  private serve(): AgentLink {
    const { forward } = this.options;
    const { link, pushStatus } = inPageLink(this.agent, {
      tables: [
        { handlers: { ...stubbedInTraining, ...emptyLookups } },
        dayEndTable(this.agent, { labour: false }),
      ],
      // Without a `forward` option even the listed names go to `run`, so the sandbox also works
      // with no real agent behind it.
      otherwise: (name, args) =>
        forward && isOneOf(forwardedInTraining, name) ? forward(name, args) : this.run(name, args),
      status: () => this.status(),
      wholeStates: true,
      pushDelayMs,
    });
    // The original `send` is taken out before it is replaced, as the wrapper would otherwise call
    // itself. The status follows each snapshot request, after the request has been handed on.
    const { send } = link;
    link.send = (message) => {
      send(message);
      if (message.t === "snapshot") pushStatus();
    };
    return link;
  }
}
