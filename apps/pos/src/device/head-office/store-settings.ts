// What the device menu asks of the agent about head office: locking, linking the store, taking over as main
// till, and browser screens. It outlives the sheets, which an approval takes the place of.
import { createSignal } from "solid-js";
import { translate } from "#core";
import { realAgent } from "#frame/agent/agent-store.ts";
import { run } from "#frame/commands/run.ts";
import { fullyOpen } from "../menu/access.ts";
import type { MenuState } from "../menu/menu-state.ts";

/**
 * Both limits are in milliseconds and replace whatever `run` would otherwise wait.
 */
const adoptionTimeoutMs = 20_000;
const takeOverTimeoutMs = 15_000;

/**
 * Derived from what the function returns, so a member added there reaches the sheets and sections
 * without a second list to keep.
 */
export type StoreSettings = ReturnType<typeof createStoreSettings>;

/**
 * Each error has its own signal, so that a failed take-over, for example, does not show up under
 * browser screens.
 */
export function createStoreSettings(menu: MenuState) {
  const [linking, setLinking] = createSignal(false);
  const [linkError, setLinkError] = createSignal<string>();
  const [mainTillError, setMainTillError] = createSignal<string>();
  const [browserScreensError, setBrowserScreensError] = createSignal<string>();

  async function lockNow(): Promise<void> {
    await run("deviceLock", {}, { shown: () => !fullyOpen() });
    // These wait until `run` has returned, but its result plays no part in them.
    menu.forgetManager();
    menu.close();
  }

  function requestLink(): Promise<void> {
    const reason = translate(
      "Linking this store to head office lets HQ see its sales and manage it. A manager must approve.",
    );
    return menu.askFull(reason, async (approved_by) => {
      // Set before the sheet is shown, so that it opens on the waiting text and not on the error
      // of an earlier attempt.
      setLinking(true);
      setLinkError(undefined);
      menu.show("link");
      await run(
        "requestAdoption",
        { approved_by },
        { timeoutMs: adoptionTimeoutMs, onFailure: setLinkError, shown: () => realAgent.status?.adoption },
      );
      // Frees the sheet to be closed and lets it show the code or the error.
      setLinking(false);
    });
  }

  function openLink(): unknown {
    // A code that is already pending is shown again without another approval. Any other state
    // starts a new request, which asks a manager first.
    if (realAgent.status?.hq_link !== "pending") return requestLink();
    setLinkError(undefined);
    return menu.show("link");
  }

  function takeOver(): Promise<void> {
    const reason = translate(
      "Only when the main till is broken, lost or gone for good: this till takes over as the main till. A manager must approve.",
    );
    return menu.askFull(reason, (approved_by) => {
      // The approval took the menu's place, so the menu is brought back first. Its section is
      // where `mainTillError` appears.
      menu.show("menu");
      setMainTillError(undefined);
      const shown = () => realAgent.status?.main_till?.main;
      return run(
        "promoteMain",
        { approved_by },
        { timeoutMs: takeOverTimeoutMs, onFailure: setMainTillError, shown },
      );
    });
  }

  function setBrowserScreens(allowed: boolean): Promise<void> {
    const reason = allowed
      ? translate(
          "Allowing lets head office add browser screens to this store again. A manager must approve.",
        )
      : translate(
          "Switching off stops head office adding browser screens to this store. A manager must approve.",
        );
    return menu.askFull(reason, (approved_by) => {
      menu.show("menu");
      setBrowserScreensError(undefined);
      // Compared with the wanted value, because switching off is also a success: when `allowed` is
      // false, a status of false gives true here, while a status without `browser_screens` does
      // not.
      const shown = () => realAgent.status?.browser_screens?.allowed === allowed;
      return run("setBrowserScreens", { allowed, approved_by }, { onFailure: setBrowserScreensError, shown });
    });
  }

  return {
    lockNow,
    openLink,
    requestLink,
    linking,
    linkError,
    takeOver,
    mainTillError,
    setBrowserScreens,
    browserScreensError,
  };
}
