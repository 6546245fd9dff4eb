// Head office, for one store. It reads the store's own log, so there is nothing to upload; the internet between
// the two can still be slow or gone.
import type { IncomingMessage, ServerResponse } from "node:http";
import type { Duplex } from "node:stream";
import { setTimeout as sleep } from "node:timers/promises";
import { isDeepStrictEqual } from "node:util";
import {
  type Catalog,
  type CustomerRef,
  customerIdForPhone,
  type HeadOffice,
  type HeadOfficeOp,
  type HeadOfficeRequests,
  isOneOf,
  isRecord,
  type OfferAnswer,
  ownEntry,
  type RewardsStanding,
  rewardsConfig,
} from "#core";
import type { KeptRecord } from "../demo-folder.ts";
import type { Premises } from "../premises.ts";
import { takeRates } from "../store/upsell.ts";
import { mapHits } from "./addresses.ts";
import { Catering } from "./catering.ts";
import { customerHistory, searchCustomers } from "./customers.ts";
import { Guests } from "./guests.ts";
import { errands, type OfficeMessage, type Tell } from "./messages.ts";
import { Platforms } from "./platforms.ts";
import { revisedCatalog } from "./revised-catalog.ts";
import { membership } from "./rewards.ts";
import { VoucherRegister } from "./vouchers.ts";

export const internetStates = ["up", "slow", "gone"] as const;
type Internet = (typeof internetStates)[number];

const usualTimeoutMs = 4000;
const longestRequestMs = 8000;

/** Something that head office serves on the page's own origin. Either gives true when it took the request. */
export interface OfficeSite {
  http?(request: IncomingMessage, response: ServerResponse): boolean;
  upgrade?(request: IncomingMessage, stream: Duplex, head: Buffer): boolean;
  stop?(): void;
}

/** A device's link. */
export interface OfficeListener {
  told?: Tell;
  /** It is a till. */
  sells?: boolean;
  internetChanged?(): void;
}

type Answers = { [Op in HeadOfficeOp]: (args: HeadOfficeRequests[Op]) => unknown };

export class StandInHeadOffice implements HeadOffice {
  readonly listeners = new Set<OfficeListener>();
  readonly vouchers: VoucherRegister;
  readonly platforms: Platforms;
  readonly guests: Guests;
  readonly catering: Catering;
  /** How long an answer takes while the internet is slow. */
  slowMs = 3000;
  /** How much of the log it has seen, and when. */
  synced = { events: 0, at: 0 };
  private line: Internet = "up";
  private first: Catalog;
  /** Devices take only a higher one, also after a restart of the demo. */
  private readonly lastVersion: KeptRecord<number>;

  private readonly answers: Answers = {
    "rewards.lookup": ({ phone }) => this.standing(customerIdForPhone(phone)),
    "voucher.check": (args) => this.vouchers.check(args),
    "voucher.redeem": (args) => this.vouchers.redeem(args),
    "voucher.release": (args) => this.vouchers.release(args),
    "voucher.issue": (args) => this.vouchers.issue(args),
    "upsell.rank": ({ candidates }) => ({ order: byTakeRate(candidates) }),
    "tablepay.bill": (args) => this.guests.billed(args),
    "tablepay.applied": (report) => this.guests.applied(report),
  };

  constructor(private readonly premises: Premises) {
    const tell = (message: OfficeMessage) => this.tell(message);
    this.vouchers = new VoucherRegister(premises);
    this.platforms = new Platforms(premises, tell);
    this.guests = new Guests(premises, tell);
    this.catering = new Catering(premises);
    this.first = premises.store.catalog;
    this.lastVersion = premises.folder.record("catalog-version", this.first.version);
    this.sync();
    // Later, so that every other listener has had the events before a new catalogue follows them.
    premises.store.listeners.add({ folded: () => queueMicrotask(() => this.sync()) });
  }

  get internet(): Internet {
    return this.line;
  }

  set internet(state: Internet) {
    this.line = state;
    this.sync();
    for (const listener of this.listeners) listener.internetChanged?.();
  }

  connected(): boolean {
    return this.line !== "gone";
  }

  /** Somebody at head office changes the store's settings. */
  edit(change: (catalog: Catalog) => Catalog): void {
    this.first = change(this.first);
    this.sync();
  }

  /** Does `work` at head office. When only the answer comes too late, the work is done all the same. */
  async reach<T>(work: () => T, timeoutMs = usualTimeoutMs): Promise<T> {
    if (!this.connected()) throw new Error("offline");
    if (this.line === "up") return work();
    await sleep(Math.min(this.slowMs, timeoutMs));
    const answer = work();
    if (this.slowMs > timeoutMs) throw new Error("timeout");
    return answer;
  }

  /** For a request as it comes over a device's link. */
  async requested(op: string, args: object): Promise<unknown> {
    const answer = ownEntry<(args: never) => unknown>(this.answers, op);
    if (!answer) throw new Error(`Unknown request ${op}`);
    return this.reach(() => Reflect.apply(answer, undefined, [args]), longestRequestMs);
  }

  request<Op extends HeadOfficeOp>(op: Op, args: HeadOfficeRequests[Op], timeoutMs: number) {
    return this.reach(() => this.answers[op](args), timeoutMs);
  }

  search(text: string) {
    return this.reach(() => searchCustomers(this.premises, text));
  }

  history(who: CustomerRef) {
    return this.reach(() => customerHistory(this.premises, who));
  }

  addresses(text: string, limit: number) {
    return this.reach(() => mapHits(text, limit));
  }

  answerOffer(answer: OfferAnswer): void {
    if (this.connected()) this.platforms.answered(answer);
  }

  /** To every device of the store, or an errand to the till that connected last. Lost while the internet is gone. */
  tell(message: OfficeMessage): void {
    if (!this.connected()) return;
    const all = [...this.listeners];
    const told = isOneOf(errands, message.kind) ? all.filter(({ sells }) => sells).slice(-1) : all;
    for (const listener of told) listener.told?.(message);
  }

  private standing(customerId: string): RewardsStanding {
    const member = membership(this.premises, customerId);
    return {
      member: member !== undefined,
      points: member?.points ?? 0,
      vouchers: this.vouchers.ownedBy(customerId),
      next: rewardsConfig(this.premises.store.catalog)?.voucher,
    };
  }

  private sync(): void {
    if (!this.connected()) return;
    const { store, now } = this.premises;
    this.synced = { events: store.log.length, at: now() };
    const { version } = store.catalog;
    const trade = { log: store.log, state: store.state(), stock: store.projector.stock };
    const revised = { ...revisedCatalog(this.first, trade), version };
    if (isDeepStrictEqual(revised, store.catalog)) return;
    this.lastVersion.write(this.lastVersion.read() + 1);
    store.publish({ ...revised, version: this.lastVersion.read() });
  }
}

function byTakeRate(candidates: unknown): string[] {
  const keys = (Array.isArray(candidates) ? candidates : []).map((one) =>
    String(isRecord(one) ? one.key : one),
  );
  return keys.sort((a, b) => (takeRates[b] ?? 0) - (takeRates[a] ?? 0));
}
