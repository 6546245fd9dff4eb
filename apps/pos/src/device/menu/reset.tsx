// Taking a desktop till out of its store. After a reset the app restarts, so only a failure comes back here.
import { createSignal } from "solid-js";
import { failureText, translate } from "#core";
import { finishFirst } from "#frame/interruptions/in-use.ts";
import { callDesktop } from "#native/bridge.ts";
import { Button } from "#ui/button.tsx";
import { ErrorLine } from "#ui/fields.tsx";
import { Sheet } from "#ui/sheet.tsx";
import { deviceMenuApprovalMs, type MenuState } from "./menu-state.ts";
import { Section } from "./section.tsx";

/**
 * Shared by the button in ResetSection and by a ResetSheet whose approval no longer counts. The
 * "confirm" view is opened only in the callback handed to askFull, never directly by the press.
 */
function askToReset(menu: MenuState): Promise<void> {
  return menu.askFull(
    translate("Resetting unlinks this device from the store. A manager must approve."),
    () => menu.show("confirm"),
  );
}

export function ResetSection(props: { menu: MenuState }) {
  return (
    <Section heading={translate("Reset")}>
      <p class="muted">
        {translate(
          "Unlinks this device from the store and starts set-up again. Sales already on the device are kept aside, never deleted.",
        )}
      </p>
      <div class="cluster">
        <Button tone="danger" onPress={() => askToReset(props.menu)}>
          {translate("Reset this device…")}
        </Button>
      </div>
    </Section>
  );
}

/**
 * The last step before the reset: it checks the approval again at the moment of the press, then
 * whether work is still open, and only then calls the desktop.
 */
export function ResetSheet(props: { menu: MenuState }) {
  const { menu } = props;
  const [running, setRunning] = createSignal(false);
  const [error, setError] = createSignal<string>();
  // Set once when the sheet is created and never renewed. An outdated sheet therefore can't be
  // refreshed in place: reset() closes it and asks again.
  const openedAt = Date.now();

  async function reset(): Promise<void> {
    // Whoever finds this sheet open need not be the one who was allowed to open it.
    if (!menu.full() || Date.now() - openedAt >= deviceMenuApprovalMs) {
      // Either reason is enough to land here: full access is gone, or the sheet has been open for
      // deviceMenuApprovalMs or longer. At exactly that age it already counts as too old.
      menu.close();
      return askToReset(menu);
    }
    // Asked on the press and not on opening, since work can begin while the sheet stands open.
    const refusal = finishFirst();
    // Set before the test, so that an empty refusal also wipes the message of an earlier failed
    // attempt.
    setError(refusal);
    if (refusal) return;
    // While this is true both buttons are disabled and the sheet's onClose does nothing, so the
    // sheet can't be left halfway through a reset.
    setRunning(true);
    try {
      // After success nothing sets running back, which keeps the buttons disabled until the
      // restart.
      await callDesktop("reset_device");
    } catch (failure) {
      setError(translate("This device couldn't reset: {x}", { x: failureText(failure) }));
      setRunning(false);
    }
  }

  return (
    <Sheet
      title={translate("Reset this device?")}
      onClose={() => running() || menu.close()}
      footer={
        <>
          <Button tone="danger" size="large" disabled={running()} onPress={reset}>
            {running() ? translate("Resetting…") : translate("Reset and restart")}
          </Button>
          <Button tone="ghost" size="large" disabled={running()} onPress={menu.close}>
            {translate("Cancel")}
          </Button>
        </>
      }
    >
      <div class="stack">
        <p>
          {translate(
            "This device stops trading, forgets its store and opens the setup screen, so it can be linked again.",
          )}
        </p>
        <p class="aside">
          {translate(
            "Sales saved on this device are kept in a backup folder, not deleted. Make sure the other devices show everything as synced first.",
          )}
        </p>
        <ErrorLine text={error()} />
      </div>
    </Sheet>
  );
}
