// Where customers stand in the rewards programme, as last heard on this page.
import { createSignal } from "solid-js";
import { isFullPhone, normalisePhone, type RewardsStanding, rewardsConfig, translate } from "#core";
import { agentCommand } from "#frame/agent/agent-command.ts";
import { agentStore, practising } from "#frame/agent/agent-store.ts";
import { run } from "#frame/commands/run.ts";
import { customerOrderId } from "./current-customer.ts";

/**
 * Both a lookup and a join write here through `keep`, and views that read `cachedRewards` follow.
 * `keep` changes the same map in place and returns it, so `equals: false` is needed: with the
 * usual comparison the signal would see no change and nothing would redraw.
 */
const [standings, setStandings] = createSignal(new Map<string, RewardsStanding>(), { equals: false });

/** In practice nobody is a member, which must not be remembered of a real customer. */
const keyOf = (phone: string) => `${practising() ? "practice:" : ""}${normalisePhone(phone)}`;

/**
 * Undefined until the catalog is there, in which case `loadRewards` asks nothing.
 */
export const currentRewardsConfig = () =>
  agentStore.catalog ? rewardsConfig(agentStore.catalog) : undefined;
export const cachedRewards = (phone: string) => standings().get(keyOf(phone));

function keep(phone: string, standing: RewardsStanding): void {
  setStandings((known) => known.set(keyOf(phone), standing));
}

/**
 * Without `force`, a standing that is already known is enough. A failed lookup is swallowed and
 * leaves the cache as it was, so callers need not handle errors.
 */
export async function loadRewards(typed: string, force = false): Promise<void> {
  const phone = normalisePhone(typed);
  if (!currentRewardsConfig() || !isFullPhone(phone) || (!force && cachedRewards(phone))) return;
  const heard = await agentCommand("rewardsLookup", { phone }, 7000).catch(() => undefined);
  // Head office may not have heard of a join yet, so membership is never taken back.
  if (heard) keep(phone, { ...heard, member: heard.member || cachedRewards(phone)?.member === true });
}

/**
 * Sends `agreed: true` in every case, so the customer must have said yes before this is called.
 * Returns false, with the cache untouched, if the command did not succeed.
 */
export async function enrolRewards(phone: string, name?: string, servedOrderId?: string): Promise<boolean> {
  const order_id = servedOrderId ?? (await customerOrderId());
  if (!(await run("joinRewards", { phone, name, order_id, agreed: true }))) return false;
  const known = cachedRewards(phone);
  // Counted points are kept and only the membership changes. If nothing was counted yet, the
  // standing is marked offline, so that the views say "member" without claiming 0 points.
  keep(phone, known && !known.offline ? { ...known, member: true } : { offline: true, member: true });
  // Not awaited: the join already holds, and the points may follow. If the answer does not know of
  // the join yet, `loadRewards` keeps the membership from the line above.
  void loadRewards(phone, true);
  return true;
}

/**
 * 120 points and one voucher give "120 points · 1 reward voucher"; without vouchers the second
 * part drops out. Somebody who is unknown or no member gets an empty text.
 */
export function rewardsSummary(standing: RewardsStanding | undefined): string {
  if (!standing?.member) return "";
  if (standing.offline) return translate("Rewards member");
  const [points, vouchers] = [standing.points ?? 0, standing.vouchers?.length ?? 0];
  const held =
    vouchers === 1
      ? translate(" · {vouchers} reward voucher", { vouchers })
      : translate(" · {vouchers} reward vouchers", { vouchers });
  const values = { points, x2: vouchers ? held : "" };
  return points === 1 ? translate("{points} point{x2}", values) : translate("{points} points{x2}", values);
}

/**
 * Rates below one are turned round to avoid fractions of a point: 0.1 gives "A point for every R10
 * paid". The rand figure is rounded, so 0.3 reads as R3.
 */
export function pointsWording(ppr: number): string {
  if (ppr < 1) return translate("A point for every R{round} paid", { round: Math.round(1 / ppr) });
  return ppr === 1
    ? translate("{ppr} point for every R1 paid", { ppr })
    : translate("{ppr} points for every R1 paid", { ppr });
}
