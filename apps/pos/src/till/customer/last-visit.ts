// How long ago a customer was last here, in words.

import { dayMs, formatMoment, translate } from "#core";
import { agentNow } from "#frame/agent/agent-clock.ts";

export function lastVisitText(at: number | undefined, now = agentNow()): string {
  if (!at) return "";
  const d = Math.floor((now - at) / dayMs);
  if (d <= 0) return translate("today");
  if (d === 1) return translate("yesterday");
  return d < 31 ? translate("{d} days ago", { d }) : formatMoment(at, "dayMonth");
}
