// Makes this browser a device of a store: by a link, by a one-time code, or on a demo store.
import { createResource, createSignal, For, Show } from "solid-js";
import { failureText, translate } from "#core";
import { openAppStartPage } from "#native/app-start-page.ts";
import { nativePlatform } from "#native/bridge.ts";
import { Button } from "#ui/button.tsx";
import { ChoiceButtons } from "#ui/choice-buttons.tsx";
import { ErrorLine, Field } from "#ui/fields.tsx";
import { type SetupArguments, setupCode, setupOfAddress } from "../client/address.ts";
import { webTillRoles } from "../client/registration.ts";
import { browserPage, webTillClient } from "../client/web-till-client.ts";
import { webTillRoleLabels } from "../role-labels.ts";
import styles from "./gate.module.css";

/**
 * Counted in letters and digits alone, see `maySendCode`.
 */
const shortestCode = 8;
/**
 * Built on each call, so that the labels follow the language.
 */
const roleOptions = () => webTillRoles.map((value) => ({ value, label: webTillRoleLabels()[value] }));

/** A link or a code works once, so it is not sent again when this screen is drawn anew. */
let addressTried = false;

/**
 * Holds the state of the set-up screen and starts the set-up that the address asks for, if there
 * is one. `running` keeps the arguments of the attempt under way, and from them the screen tells
 * which of its parts is busy.
 */
function createSetup() {
  const address = browserPage.address();
  const [role, setRole] = createSignal(webTillClient.pathRole());
  // A code in the address fills the field beforehand; it can still be edited.
  const [code, setCode] = createSignal(setupCode(address) ?? "");
  const [running, setRunning] = createSignal<SetupArguments>();
  const [error, setError] = createSignal<string>();

  // Does not reject when registering fails: the failure becomes the text in `error`, and `running`
  // is cleared either way, so the buttons come back. It does not look at `busy` itself; that is
  // left to the callers.
  async function attempt(setup: SetupArguments): Promise<void> {
    setError(undefined);
    setRunning(setup);
    // The role is read as the attempt starts. Choosing another one while it runs does not alter
    // what was sent.
    await webTillClient.register(setup, role()).catch((failure) => setError(failureText(failure)));
    setRunning(undefined);
  }

  // The flag belongs to the module, not to this screen, so it outlives a new drawing but not a
  // reload of the page. It is set even if the address held nothing to try.
  const asked = !addressTried && setupOfAddress(address);
  addressTried = true;
  if (asked) void attempt(asked);

  const busy = () => running() !== undefined;
  // Dashes and spaces do not count: "ABCD-2345" has 8 and may be sent, "ABCD-234" has 7 and may
  // not.
  const maySendCode = () => !busy() && code().replace(/[^a-z\d]/gi, "").length >= shortestCode;
  return {
    role,
    setRole,
    code,
    setCode,
    error,
    busy,
    attempt,
    maySendCode,
    // Checks for itself because Enter in the field also leads here, and that is not held back by
    // the disabled button. The code goes out as typed, dashes included.
    sendCode: () => maySendCode() && attempt({ code: code() }),
    // The empty object lets `in` be asked while nothing runs.
    runsLink: () => "link" in (running() ?? {}),
    // A set-up with neither a link nor a code is one for a demo store. Ruling those two out first
    // is what lets `store` be read. Just the store that was pressed says it is being set up,
    // though the buttons of all of them are disabled meanwhile.
    runsDemo(id: string): boolean {
      const setup = running();
      return setup !== undefined && !("link" in setup || "code" in setup) && setup.store === id;
    },
  };
}

export function WebTillSetup() {
  const setup = createSetup();
  // Loaded apart from the rest: the screen can be used before the list arrives, and the section
  // stays away while the list is empty.
  const [demoStores] = createResource(webTillClient.demoStores);

  return (
    <main class={`centred ${styles.page}`}>
      <div class={`paper stack stack-loose ${styles.card}`}>
        <div class="stack">
          <h1 class="figure">{translate("Set up this screen")}</h1>
          <p>
            {setup.runsLink()
              ? translate("Setting up from your link…")
              : translate(
                  "Run a Korvu till, kitchen screen or menu board in this browser. Nothing to install, and it keeps selling if the internet drops.",
                )}
          </p>
          <ErrorLine text={setup.error()} />
          <p class="well">
            {translate(
              "The easiest way: open the set-up link (or scan its QR code) your manager made in HQ under Store → Web till.",
            )}
          </p>
        </div>
        <ChoiceButtons
          headed
          label={translate("This screen is a")}
          options={roleOptions()}
          value={setup.role()}
          onChange={setup.setRole}
        />
        <section class="stack">
          <h3>{translate("Or type a one-time code from HQ")}</h3>
          <div class="spread">
            <Field
              data-remote-mask
              aria-label={translate("Set-up code")}
              placeholder={translate("Set-up code, e.g. ABCD-2345")}
              autocapitalize="characters"
              spellcheck={false}
              value={setup.code()}
              onText={setup.setCode}
              onEnter={setup.sendCode}
            />
            <Button nextStep disabled={!setup.maySendCode()} onPress={setup.sendCode}>
              {translate("Set up")}
            </Button>
          </div>
        </section>
        <Show when={demoStores()?.length}>
          <section class="stack">
            <h3>{translate("Or try a demo store")}</h3>
            <div class={`cells ${styles.demoStores}`}>
              <For each={demoStores()}>
                {({ id, name }) => (
                  <Button
                    size="two-line"
                    disabled={setup.busy()}
                    onPress={() => setup.attempt({ store: id })}
                  >
                    <bdi>{name}</bdi>{" "}
                    <small>{setup.runsDemo(id) ? translate("Setting up…") : translate("Demo store")}</small>
                  </Button>
                )}
              </For>
            </div>
          </section>
        </Show>
        <Show when={nativePlatform()}>
          <Button tone="ghost" disabled={setup.busy()} onPress={() => openAppStartPage("korvu-setup")}>
            {translate("Set up this device another way")}
          </Button>
        </Show>
      </div>
    </main>
  );
}
