// The words, colours and small sums of the order-ready board, from head office's settings.
import { minuteMs, type ReadyBoardSettings, readyBoardStages, type SalesChannel, translate } from "#core";
import { inkColour, isHexColour } from "#frame/theme/colour.ts";
import { defaultAccent } from "#frame/theme/theme.ts";

/**
 * Colours for stages 1 to 3; stage 0 has none and takes the accent.
 */
const stageColours = ["#f59e0b", "#f97316", "#ef4444"];
const readyColour = "#15803d";
const defaultAverageWaitMs = 15 * minuteMs;

/** A channel that is not here gets no chip. */
export const channelColours: Partial<Record<SalesChannel, string>> = {
  counter: "#94a3b8",
  phone: "#a78bfa",
  kiosk: "#f472b6",
  web: "#38bdf8",
  app: "#38bdf8",
  whatsapp: "#25d366",
  ubereats: "#06c167",
  mrd: "#e4002b",
};

/**
 * The first valid colour wins: the settings' accent, then the brand's, then the default. The
 * background and its ink are set together or not at all, so the stylesheet's own pair is never
 * half replaced.
 */
export function boardColours(
  settings: ReadyBoardSettings,
  brand: string | undefined,
): Record<string, string> {
  const { background } = settings;
  const accent = [settings.accent, brand].find(isHexColour) ?? defaultAccent;
  const ready = isHexColour(settings.ready_color) ? settings.ready_color : readyColour;
  return {
    "--or-accent": accent,
    "--or-accent-ink": inkColour(accent),
    "--or-ready": ready,
    "--or-ready-ink": inkColour(ready),
    ...(isHexColour(background) && { "--or-bg": background, "--or-fg": inkColour(background) }),
  };
}

/**
 * Stage 0 looks up index -1, finds nothing and falls to the accent, as does any stage past the
 * third.
 */
export function stageColour(stage: number): string {
  return stageColours[stage - 1] ?? "var(--or-accent)";
}

export function stageTitle(settings: ReadyBoardSettings, stage: number): string {
  const own = readyBoardStages(settings)[stage]?.title;
  return own || (stage === 0 ? settings.preparing_title || translate("Preparing") : "");
}

/**
 * An average of 20 seconds rounds to 0 and is shown as 1 minute.
 */
export function averageWaitText(averageMs: number): string {
  return translate("Average wait {min} min", { min: Math.max(1, Math.round(averageMs / minuteMs)) });
}

/** From 0 to 1. */
export function waitedShare(elapsedMs: number, averageMs = defaultAverageWaitMs): number {
  // Four minutes of an average of ten give 0.4. A start that lies in the future counts as 0, and
  // the divisor is kept at 1 or more.
  return elapsedMs >= averageMs ? 1 : Math.max(0, elapsedMs) / Math.max(1, averageMs);
}
