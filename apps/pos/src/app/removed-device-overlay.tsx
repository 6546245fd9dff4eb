// Covers every screen of a device that head office has taken out of its store.
import { createUniqueId, Match, type ParentProps, Switch } from "solid-js";
import { translate } from "#core";
import { realAgent } from "#frame/agent/agent-store.ts";
import { callDesktop, desktopBridge } from "#native/bridge.ts";
import { Button } from "#ui/button.tsx";
import { coverScreen, onLayer } from "#ui/layers.ts";
import { screenTheme } from "#ui/screen-theme.ts";

/**
 * The order of the two cases matters, as a Switch draws the first that holds: a device that is
 * both wiped and removed gets the notice with the set-up button. The removed case has no button,
 * because it ends by itself once the status no longer says so.
 */
export function RemovedDeviceOverlay() {
  return (
    <Switch>
      <Match when={realAgent.status?.wiped}>
        {(wiped) => (
          <Notice
            text={translate("{reason}. Its sales, customers and settings on this device have been deleted.", {
              reason: wiped().reason,
            })}
            note={translate("To use it again, set it up for a store with a new code from head office.")}
          >
            <Button nextStep size="large" onPress={setUpAgain}>
              {translate("Set up this till")}
            </Button>
          </Notice>
        )}
      </Match>
      <Match when={realAgent.status?.removed}>
        <Notice
          text={translate(
            "Head office removed it, so the store's other tills no longer take anything from it. Its sales so far are kept.",
          )}
          note={translate(
            "If this was a mistake, ask head office to Unblock it on the Devices page. It starts working again by itself.",
          )}
        />
      </Match>
    </Switch>
  );
}

/**
 * Both cases share the heading and differ in text, note and children. The tabIndex of -1 lets a
 * script focus the cover while the Tab key passes it by.
 */
function Notice(props: ParentProps<{ text: string; note: string }>) {
  // Generated, so that aria-labelledby cannot meet another element's id on the page.
  const heading = createUniqueId();
  const cover = coverScreen({ layer: "removedDevice" });
  return (
    <div
      ref={cover.ref}
      style={onLayer(cover.layer())}
      tabIndex={-1}
      class="page-notice page-cover"
      data-theme={screenTheme()}
      role="alertdialog"
      aria-modal="true"
      aria-labelledby={heading}
    >
      <h1 id={heading}>{translate("This till was removed from its store")}</h1>
      <p>{props.text}</p>
      <p class="muted">{props.note}</p>
      {props.children}
    </div>
  );
}

function setUpAgain(): void {
  const reload = () => location.reload();
  // In the desktop app the page reloads from here only if the reset fails. Without a desktop
  // bridge there is nothing to reset, and the reload comes at once.
  if (desktopBridge()) callDesktop("reset_device").catch(reload);
  else reload();
}
