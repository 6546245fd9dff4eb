// Which view of the device menu is open, and the approvals that lead from one to the next.
import { type Accessor, createSignal } from "solid-js";
import { type ApprovalStamp, type AskOptions, askManager } from "#frame/commands/ask-manager.ts";
import { everydayQuestion, fullAccess, fullyOpen } from "./access.ts";

export type MenuView = "door" | "code" | "menu" | "add" | "link" | "confirm";

/** Runs `then` with the approver's name, or not at all. Settles when `then` has. */
export type ApprovalStep = (reason: string, then: (approver: string) => unknown) => Promise<void>;

export interface MenuApprovals {
  /** For an everyday setting. */
  askPin: ApprovalStep;
  /** For a setting that moves or wipes the device. */
  askFull: ApprovalStep;
  full: Accessor<boolean>;
}

export interface MenuState extends MenuApprovals {
  view: Accessor<MenuView | undefined>;
  show(view: MenuView): void;
  close(): void;
  /** Opens the menu, after a manager's approval where one is needed. */
  enter(): Promise<void>;
  /** For what asks nobody itself. Once the approval that opened the menu is old, it is asked for again. */
  stillAllowed(): Promise<boolean>;
  /** The manager who opened the menu, for as long as that counts. */
  recentManager(): string | undefined;
  forgetManager(): void;
}

/** Shorter than the time for which the link attaches that approval's token. */
export const deviceMenuApprovalMs = 160_000;
/** Only a name for the record: the agent goes by its own lock. */
const unlockCodeApprover = "head office (unlock code)";

export function createMenuState(): MenuState {
  const [view, show] = createSignal<MenuView>();
  const close = () => show(undefined);
  let remembered: ApprovalStamp | undefined;

  function recentManager(): string | undefined {
    return remembered && Date.now() - remembered.at < deviceMenuApprovalMs ? remembered.name : undefined;
  }

  async function admit(options?: AskOptions): Promise<boolean> {
    const question = everydayQuestion();
    if (!question) return true;
    const approval = await askManager(question, options);
    if (approval) remembered = approval;
    return approval !== false;
  }

  async function enter(): Promise<void> {
    const back = view();
    show((await admit({ inPlaceOf: close })) ? "menu" : back);
  }

  const stillAllowed = async () => recentManager() !== undefined || admit();

  const askPin: ApprovalStep = async (reason, then) => {
    let approver = recentManager();
    if (!approver) {
      const back = view() === "menu" ? "menu" : undefined;
      const approval = await askManager(reason, { inPlaceOf: close });
      show(back);
      if (!approval) return;
      approver = approval.name;
    }
    await then(approver);
  };

  // A sheet can stay open for hours, so the lock is looked at when the step runs, not when it was offered.
  const askFull: ApprovalStep = async (reason, then) => {
    const ifFull = (approver: string) => (fullAccess() ? then(approver) : show("code"));
    if (fullyOpen() || !fullAccess()) await ifFull(unlockCodeApprover);
    else await askPin(reason, ifFull);
  };

  function forgetManager(): void {
    remembered = undefined;
  }

  return {
    view,
    show,
    close,
    enter,
    stillAllowed,
    recentManager,
    forgetManager,
    askPin,
    askFull,
    full: fullAccess,
  };
}
