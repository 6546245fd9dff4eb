// How long ago a customer was last here, in words.

import { dayMs, formatMoment, translate } from "#core";
import { agentNow } from "#frame/agent/agent-clock.ts";

export function lastVisitText(at: number | undefined, now = agentNow()): string {
  if (!at) return "";
  const days = Math.floor((now - at) / dayMs);
  if (days <= 0) return translate("today");
  if (days === 1) return translate("yesterday");
  return days < 31 ? translate("{d} days ago", { d: days }) : formatMoment(at, "dayMonth");
}
