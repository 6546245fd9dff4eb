// A till out of reach may have paid an order back already, and nobody here can see it. Money that has gone twice is only
// flagged once they meet again, so the manager hears beforehand where to ask.
import { type DerivedOrder, type Peer, translate, ulidTime } from "#core";

/** Only those that have heard of the order: one that has been away for longer cannot have refunded it. */
export function refundedElsewhereWarning(
  { id }: Pick<DerivedOrder, "id">,
  peers: readonly Peer[] = [],
): string | undefined {
  const openedAt = ulidTime(id) ?? 0;
  const tills = peers
    .filter(({ role, online, last_seen }) => !online && last_seen >= openedAt && takesMoney(role))
    .map(({ device }) => device)
    .join(", ");
  return tills
    ? translate(
        "No connection to {tills}: check there first that this order has not been refunded already.",
        {
          tills,
        },
      )
    : undefined;
}

const takesMoney = (role: Peer["role"]) => role === "till" || role === "handheld";
