// The drawer beside this screen, as the agent's state has it, and its figures in words. It stays its own till's
// while another till's agent answers: the cash to be counted has not moved.
import {
  denominationsOf,
  dotted,
  giftTotal,
  inventorySettings,
  regionFromConfig,
  type ShiftView,
  sumBy,
  translate,
} from "#core";
import { agentStore, dayOrders, practising, requireCatalog } from "#frame/agent/agent-store.ts";
import { homeTill, isAtHome } from "#frame/agent/screen-home.ts";
import { homeShift } from "#frame/commands/ask-float.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";

/** How many of each note and coin, by its cents. */
export type DrawerCounts = Record<string, number>;

const smallestRandNote = 1000;

const isOurs = ({ drawer }: ShiftView) => drawer === homeTill();

const isTillAway = () => !practising() && !isAtHome();

export function tillAwayText(): string | undefined {
  if (!isTillAway()) return undefined;
  return translate(
    "This screen is linked to {device} instead of {till}. The latest sales of {till} may be missing here, and new cash sales count for {device}.",
    { till: homeTill(), device: agentStore.device },
  );
}

/**
 * An agent that stands in may not have heard of the shift yet: it then stays as it was last seen. So does one that
 * is cashed up at another screen, while something that is `writtenDown` beside it would go with it.
 */
export function shiftInHand(before: ShiftView | undefined, writtenDown: boolean): ShiftView | undefined {
  const shift = homeShift();
  if (before && writtenDown && shift?.shift_id !== before.shift_id) return before;
  if (shift || !before || !isTillAway()) return shift;
  const isClosed = agentStore.state?.cash?.closed.some(({ shift_id }) => shift_id === before.shift_id);
  return isClosed ? undefined : before;
}

/** Said beside a shift that is shown though the drawer has none. */
export function cashedUpText(): string | undefined {
  if (homeShift()) return undefined;
  return dotted(
    translate("Drawer cashed up"),
    translate("Open a shift on this drawer first (Stock & cash → Cash)."),
  );
}

export function lastCashUp(): ShiftView | undefined {
  return agentStore.state?.cash?.closed.filter(isOurs).pop();
}

export function countsBlind(): boolean {
  return inventorySettings(requireCatalog()).cash.blind_count;
}

export function notesAndCoins(): { cents: number; label: string; coin: boolean }[] {
  const { currency } = regionFromConfig(requireCatalog());
  return denominationsOf(currency).map((cents) => {
    if (currency !== "ZAR") return { cents, label: formatMoneyPlain(cents), coin: false };
    const coin = cents < smallestRandNote;
    return { cents, label: coin ? `${cents}c` : `R${cents / 100}`, coin };
  });
}

export function countedTotal(counts: DrawerCounts): number {
  return sumBy(Object.entries(counts), ([cents, count]) => Number(cents) * count);
}

export function varianceText(variance: number): string {
  if (variance === 0) return translate("balanced");
  return `${variance < 0 ? translate("short") : translate("over")} ${formatMoneyPlain(Math.abs(variance))}`;
}

/** In the whole store, not only on this drawer. */
export function giftVouchersToday(): number {
  return sumBy(dayOrders(), (order) => (order.status === "voided" ? 0 : giftTotal(order)));
}
