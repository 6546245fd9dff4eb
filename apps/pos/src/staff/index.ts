// What the staff room offers the others. Every page loads this file, and with it all that is not lazy.
import { lazyView } from "#ui/lazy.tsx";

export { noteTouch, signOutWhenIdle } from "./idle-sign-out.ts";
export * from "./operator.ts";
export { askAgentForApprover, startOperatorSession } from "./operator-session.ts";
export { ApproveMethods } from "./sign-in/readers.tsx";
export { signInPending } from "./sign-in/sign-in-pending.ts";
export { staleTradingDay } from "./stale-trading-day.ts";
export type { PracticeOrderEntry } from "./training/training-layers.tsx";
export { currentPerson, isTrainingActive, setTrainingOperator } from "./training/training-state.ts";

/**
 * The import stands inside the function, so loading this index does not load the dialog with it.
 * `import()` gives the whole module, from which the one view is picked by name.
 */
export const StaffFaces = lazyView(
  async () => (await import("./biometrics/enrolment-dialog.tsx")).StaffFaces,
  ["till", "kds"],
);
/**
 * Comes from the same module as the faces; a module is evaluated once, so whichever view is wanted
 * second finds it loaded.
 */
export const StaffFingerprints = lazyView(
  async () => (await import("./biometrics/enrolment-dialog.tsx")).StaffFingerprints,
  ["till", "kds"],
);
export const SignInGate = lazyView(
  async () => (await import("./sign-in/sign-in-gate.tsx")).SignInGate,
  ["till"],
);
export const OperatorButton = lazyView(
  async () => (await import("./sign-in/operator-button.tsx")).OperatorButton,
  ["till"],
);
export const TimeClock = lazyView(async () => (await import("./clock/time-clock.tsx")).TimeClock, ["till"]);
export const RosterSheet = lazyView(
  async () => (await import("./roster/roster-sheet.tsx")).RosterSheet,
  ["till"],
);
export const CloseDaySheet = lazyView(
  async () => (await import("./close-day/close-day-sheet.tsx")).CloseDaySheet,
  ["till"],
);
/**
 * Kept apart from the sheet because it is shown once the sheet has gone. Both modules import
 * close-day.ts and so share its one signal for the last closed flash.
 */
export const ClosedDayFlash = lazyView(
  async () => (await import("./close-day/closed-day-flash.tsx")).ClosedDayFlash,
  ["till"],
);
export const CorrectTenderSheet = lazyView(
  async () => (await import("./tender/correct-tender-sheet.tsx")).CorrectTenderSheet,
  ["till"],
);
export const TrainingButton = lazyView(
  async () => (await import("./training/training-button.tsx")).TrainingButton,
  ["till"],
);
export const TrainingEntry = lazyView(
  async () => (await import("./training/training-entry.tsx")).TrainingEntry,
  ["till"],
);
/**
 * The type exported from this module further up is erased when compiled, so only this import
 * brings its code in.
 */
export const TrainingLayers = lazyView(
  async () => (await import("./training/training-layers.tsx")).TrainingLayers,
  ["till"],
);
