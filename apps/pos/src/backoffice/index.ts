// What the back office offers the till and the kitchen display.
import { lazyView } from "#ui/lazy.tsx";

export { activeParPrompts, batchPreset, type MakePrompt } from "./prepare/par-prompts.ts";

/**
 * The dynamic import lets the bundler split each view from this module, while the par prompts
 * above are exported statically and load with it. Each loader must resolve to the component, not
 * to its module.
 */
export const BackOffice = lazyView(async () => (await import("./hub/back-office.tsx")).BackOffice, ["till"]);
export const WhatsOutSheet = lazyView(
  async () => (await import("./whats-out/whats-out-sheet.tsx")).WhatsOutSheet,
  ["till"],
);
export const MakeBatchForm = lazyView(
  async () => (await import("./prepare/make-batch-form.tsx")).MakeBatchForm,
  ["kds"],
);
export const ParPromptList = lazyView(
  async () => (await import("./prepare/par-prompt-list.tsx")).ParPromptList,
  ["kds"],
);
