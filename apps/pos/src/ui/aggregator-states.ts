// How the state of a delivery platform is put into words and colour.
import { type AggregatorState, translate } from "#core";
import type { DotTone } from "./chip.tsx";

export const aggregatorStateLabels = (): Record<AggregatorState, string> => ({
  live: translate("taking orders"),
  holding: translate("reconnecting"),
  paused: translate("paused"),
  off: translate("off"),
});

export function aggregatorStateTone(state: AggregatorState): DotTone {
  if (state === "live") return "ok";
  return state === "off" || state === "holding" ? "warn" : "bad";
}
