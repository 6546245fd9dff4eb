// Tells the agent when the front end fails, so that support sees what nobody at the till writes down.
import { cutText, failureText } from "#core";
import { agentCommand } from "./agent-command.ts";

const reportGapMs = 10_000;
const maxMessageLength = 300;

let lastReportAt = 0;

export function reportError(message: string, where: string): void {
  if (Date.now() - lastReportAt < reportGapMs) return;
  lastReportAt = Date.now();
  // A failed report is dropped: there is nowhere left to report it.
  agentCommand("reportUiError", { message: cutText(message, maxMessageLength), where }).catch(
    () => undefined,
  );
}

/** For error boundaries, which keep what they catch from the console. */
export function reportDrawingError(failure: unknown): void {
  console.error("Drawing failed", failure);
  reportError(failureText(failure), location.pathname);
}

export function reportUncaughtErrors(): void {
  window.addEventListener("error", (event) => reportError(event.message || "error", "window"));
  window.addEventListener("unhandledrejection", (event) => reportError(failureText(event.reason), "promise"));
}
