// The three hours before the demo starts, rung up through the model's own commands: every screen finds a day
// under way. Just after midnight they are squeezed into what there has been of today.
import {
  addDays,
  type Catalog,
  type CommandArgs,
  customerIdForPhone,
  customerSavedEvent,
  type EventEnvelope,
  type LineInput,
  minuteMs,
  normalisePhone,
  type PageAgent,
  Projector,
  recordDrafts,
  runCommand,
  type StaffMember,
  zonedTimeToEpoch,
} from "#core";
import type { StoreSetting } from "./catalog.ts";
import { type Regular, regulars, vouchers } from "./customers.ts";
import { roster, staff } from "./staff.ts";
import { firstCount } from "./stock.ts";

/**
 * The length of the script below, in its own minutes. On a normal day these are real minutes; soon
 * after midnight they are shorter.
 */
const minutesOfTrade = 180;
const { manager, cashier, waiter } = staff;

/**
 * Takes the sku without its prefix: `pizza("MARG", "M")` orders "PZ-MARG" in size M.
 */
const pizza = (sku: string, size: string): LineInput => ({ sku: `PZ-${sku}`, size });
const coke = { sku: "DR-COKE330" };
const chips = { sku: "SD-CHIPS" };
const garlicBread = { sku: "SD-GARLIC" };

function customer({ name, phone }: Regular) {
  return { id: customerIdForPhone(phone), name, phone: normalisePhone(phone) };
}

/**
 * Commands are awaited one by one, because later ones use the order ids and the state that earlier
 * ones left. The events come back in the order they were saved.
 */
export async function tradeMorning(
  catalog: Catalog,
  { today, timezone }: StoreSetting,
  till: Pick<PageAgent, "device" | "store" | "sign">,
  now: number,
): Promise<EventEnvelope[]> {
  // The later of three hours ago and today's midnight, so no event lands on yesterday. At 01:00
  // the morning starts at 00:00.
  const opening = Math.max(now - minutesOfTrade * minuteMs, zonedTimeToEpoch(today, "00:00", timezone));
  const log: EventEnvelope[] = [];
  // The script's clock, moved by hand and read by `now` below. It may only go up, or later events
  // would carry earlier times.
  let minute = 0;
  const agent: PageAgent = {
    ...till,
    catalog,
    projector: new Projector(catalog),
    seq: 0,
    roster: roster(today, timezone),
    // Scales the script's minute to the time there is. With only 60 real minutes since opening,
    // minute 90 falls 30 minutes in. Minute 180 would be `now` itself, and the script stops at
    // 179.
    now: () => Math.floor(opening + ((now - opening) * minute) / minutesOfTrade),
    save: (events) => void log.push(...events),
  };
  const run = (name: string, args: CommandArgs, by: StaffMember = cashier) =>
    runCommand(agent, { name, args, staff: by.name, origin: "agent" });

  // `opening` here is the arguments for "openOrder" and hides the opening time above. An order
  // without lines is not sent, which leaves a table seated with nothing ordered yet.
  async function order(opening: CommandArgs, lines: LineInput[], by: StaffMember = cashier) {
    const { order_id } = await run("openOrder", opening, by);
    for (const line of lines) await run("addLine", { order_id, line }, by);
    if (lines.length > 0) await run("sendOrder", { order_id }, by);
    return { order_id };
  }

  /** Paid in the given way, cooked, and handed over a few minutes later. */
  async function sale(lines: LineInput[], pay: string, payment: CommandArgs, opening: CommandArgs = {}) {
    // Moves the clock on by 13 minutes in all. Six sales from minute 20 end at 98, before the
    // table's order at 115; an eighth would run past it.
    const sold = await order(opening, lines);
    await run(pay, { ...sold, ...payment });
    await run("closeOrder", sold);
    minute += 9;
    await run("markOrderReady", sold);
    minute += 1;
    await run("markOrderCollected", sold);
    minute += 3;
  }

  // The day is opened, three people clock in, and stock and float are in place before the first
  // sale at minute 20.
  await run("openDay", { business_day: today }, manager);
  for (const { id, name } of [manager, cashier, waiter]) {
    const offRoster = { approved_by: manager.name, reason: "Covering a shift" };
    await run("clockIn", { staff_id: id, staff_name: name, ...offRoster }, manager);
  }
  await run("submitCount", { kind: "full", lines: firstCount }, manager);
  await run("openShift", { float: 50_000 });

  minute = 20;
  await sale([pizza("MARG", "M"), coke], "addPayment", { method: "cash", tendered: 20_000 });
  await sale([pizza("PEP", "L"), chips], "addPayment", {
    method: "card",
    terminal_ref: "T-480112",
    tip: 2000,
  });
  await sale([pizza("REG", "S"), coke], "addPayment", {
    method: "qr",
    qr_app: "snapscan",
    terminal_ref: "SS-7731",
  });
  await sale([pizza("MEAT", "L"), pizza("VEG", "L"), { sku: "DR-COKE2L" }], "chargeAccount", {
    account_id: "acc-architects",
  });
  // The redemption id contains the date, so each day's morning has its own.
  await sale([pizza("MARG", "S")], "redeemVoucher", {
    code: vouchers.nearlySpent.code,
    redemption_id: `morning-${today}`,
    amount: 6900,
    verified: true,
  });
  await sale(
    regulars.priya.usual,
    "addPayment",
    { method: "card", terminal_ref: "T-480113" },
    { channel: "phone", customer: customer(regulars.priya) },
  );
  // Lunch closes at 18:00 the day before, so a booking two days ahead is in time whatever the
  // hour.
  await run("bookMeal", { resident: "101", date: addDays(today, 2), daypart: "lunch", option: "A" });
  await run("cashMove", {
    kind: "pay_out",
    amount: 4500,
    reason: "Dishwashing liquid",
    account: "cleaning",
    slip: true,
  });

  // Served at minute 128 and given the bill at 175, but not paid: the table is still open when the
  // demo starts.
  minute = 115;
  const finishing = await order(
    { channel: "table", table: "3", guests: 2 },
    [pizza("4CH", "M"), pizza("HAW", "M"), coke, coke],
    waiter,
  );
  minute = 128;
  await run("markOrderReady", finishing);
  await run("markOrderCollected", finishing, waiter);

  // A bar tab has a guest's name where a table's number would be. It is served and left unpaid.
  minute = 150;
  const tab = await order({ channel: "bar", table: "Kagiso" }, [coke, { sku: "SD-WINGS" }], waiter);
  minute = 157;
  await run("markOrderReady", tab);
  await run("markOrderCollected", tab, waiter);

  minute = 164;
  // Saves Naledi as a customer before her order is opened, with an event recorded directly instead
  // of through a command.
  await recordDrafts(agent, (at) => [{ ...customerSavedEvent(regulars.naledi, at), id: undefined }]);
  // Splits off what goes into the address line, "Flat 6, 14 Tyrwhitt Avenue, Rosebank"; notes and
  // coordinates stay in `whereabouts`.
  const { line, unit, ...whereabouts } = regulars.naledi.address;
  const delivery = await order(
    {
      channel: "phone",
      service: "delivery",
      delivery_fee: 1500,
      customer: {
        ...customer(regulars.naledi),
        address: `${unit}, ${line}`,
        zone: "Rosebank",
        ...whereabouts,
      },
    },
    regulars.naledi.usual,
  );
  await run("addPayment", { ...delivery, method: "card", terminal_ref: "T-480114" });
  await run("closeOrder", delivery);

  // Paid and closed like a sale, but this order and the delivery are only marked ready, at minute
  // 177, and not collected, so both are still waiting to go out.
  minute = 168;
  const waiting = await order({}, [pizza("BAF", "M"), { sku: "DR-WATER" }]);
  await run("addPayment", { ...waiting, method: "cash", tendered: 15_000 });
  await run("closeOrder", waiting);

  minute = 175;
  await run("printBill", finishing, waiter);
  // Sent five minutes before the end and not marked ready, so the kitchen has work in hand.
  await order({ channel: "table", table: "5", guests: 5 }, [
    garlicBread,
    pizza("MEX", "L"),
    pizza("TIK", "L"),
    { sku: "DR-COKE2L" },
  ]);
  minute = 177;
  await run("markOrderReady", delivery);
  await run("markOrderReady", waiting);
  const { order_id } = await run("ingestAggregatorOrder", {
    source: "ubereats",
    via: "direct",
    ref: `morning-${today}`,
    display_id: "7F3A2",
    customer: { name: "Zanele K." },
    lines: [pizza("CHM", "M"), chips],
  });
  await run("setAggregatorStatus", { order_id, status: "accepted" });
  minute = 179;
  await order({ channel: "table", table: "21", guests: 3 }, [], waiter);
  return log;
}
