// What a device shows until it belongs to a store. After a join, the agent's next `hello` takes this screen away.
import { batch, createSignal, Show } from "solid-js";
import { failureText, isRecord, omitAbsent, translate } from "#core";
import { CommandRefusal } from "#frame/agent/agent-command.ts";
import { agentStore } from "#frame/agent/agent-store.ts";
import { run } from "#frame/commands/run.ts";
import { callDesktop, desktopBridge, korvuShell } from "#native/bridge.ts";
import { Button } from "#ui/button.tsx";
import { ErrorLine, Field } from "#ui/fields.tsx";
import { createOnceAtATime } from "#ui/once-at-a-time.ts";
import { CameraScanner } from "#ui/scan/camera-scanner.tsx";
import { onScannerInput } from "#ui/scan/scanner-input.ts";
import styles from "./join.module.css";
import { isWholeCode, type JoinCode, parseJoinCode } from "./join-text.ts";

/**
 * In milliseconds, for each attempt to pair.
 */
const pairTimeoutMs = 20_000;

/** The address of a till with older pairing, to which the agent sends the code only when told to. */
function olderHostOf(failure: unknown): string | undefined {
  // Only a `CommandRefusal` carries a result. Any other failure, or a result whose `older` is not
  // a string, gives undefined, and then no button to send the code to an older till appears.
  const result = failure instanceof CommandRefusal ? failure.result : undefined;
  return isRecord(result) && typeof result.older === "string" ? result.older : undefined;
}

/**
 * Holds the code, the address and the outcome of the last attempt. An attempt that fails against
 * an older till leaves that till's address in `olderHost`; the screen then offers a button which
 * calls `join` again with it. The code goes to such a till only after that second, deliberate
 * press.
 */
function createJoining() {
  // A scanned code can bring hosts and `v2` with it. A typed one has neither.
  const [joinCode, setJoinCode] = createSignal<JoinCode>({ code: "", hosts: [], v2: false });
  const [address, setAddress] = createSignal("");
  const [olderHost, setOlderHost] = createSignal<string>();
  const [error, setError] = createSignal<string>();
  const attempt = createOnceAtATime();

  function send(older?: string) {
    const { code, hosts, v2 } = joinCode();
    setError(undefined);
    // Withdrawn at the start of each attempt, so that the offer on screen belongs to the latest
    // answer.
    setOlderHost(undefined);
    // An address that is blank or only spaces becomes undefined and is left out of the command.
    const host = address().trim() || undefined;
    // `secure` is sent as true or not at all: a false `v2` turns into undefined, which
    // `omitAbsent` drops.
    return run("pair", omitAbsent({ code, hosts, secure: v2 || undefined, host, older }), {
      timeoutMs: pairTimeoutMs,
      okText: translate("Joined the store"),
      question: () => undefined,
      onFailure(text, failure) {
        setError(text);
        // Offered only after a first try. An attempt that already names the older till does not
        // offer it again.
        if (!older) setOlderHost(olderHostOf(failure));
      },
    });
  }

  return {
    code: () => joinCode().code,
    address,
    olderHost,
    error,
    setError,
    setJoinCode,
    busy: attempt.busy,
    join: (older?: string) => attempt.run(() => send(older)),
    typeCode(text: string): void {
      // The hosts and `v2` came with the scanned code, so changing even one letter by hand drops
      // them. The typed address is kept.
      setJoinCode({ code: text.toUpperCase(), hosts: [], v2: false });
      setOlderHost(undefined);
    },
    typeAddress(text: string): void {
      setAddress(text);
      // The offer answered an attempt with the former address, so it goes as soon as that is
      // edited.
      setOlderHost(undefined);
    },
  };
}

/**
 * The code can come from the camera, a scanner or the keyboard, and each way ends in
 * `joining.join`. A scan joins at once; a typed code waits for Enter or the button.
 */
export function JoinStore() {
  const joining = createJoining();
  const [cameraOpen, setCameraOpen] = createSignal(false);
  const canJoin = () => !joining.busy() && isWholeCode(joining.code());
  // Enter has to pass the same test as the button, since a key press is not stopped by the button
  // being disabled.
  const joinByEnter = () => canJoin() && joining.join();

  function read(text: string): void {
    const joinCode = parseJoinCode(text);
    // The code typed or read before is left alone. If the camera is open it stays open, with this
    // error as its status, so the next scan can follow directly.
    if (!joinCode) {
      joining.setError(
        translate("That isn't a Korvu join code. Scan the QR code under Add a device on the main till."),
      );
      return;
    }
    // Both changes land together, so the camera does not close over the old code.
    batch(() => {
      setCameraOpen(false);
      joining.setJoinCode(joinCode);
    });
    // Must come after the batch, because `send` reads the code from the signal.
    void joining.join();
  }

  function openCamera(): void {
    // The camera view shows the same error as its status, so an old one would greet the user
    // there.
    joining.setError(undefined);
    setCameraOpen(true);
  }

  // The desktop app is tried first, and a failure there appears in the error line. Otherwise the
  // shell opens its first run. The button is drawn only where one of the two exists.
  function setUpDifferently(): unknown {
    if (!desktopBridge()) return korvuShell()?.openFirstRun(true);
    return callDesktop("reset_device").catch((failure) => joining.setError(failureText(failure)));
  }

  // Scanner input is ignored while the camera is open, and during an attempt, when a second scan
  // would replace the code on screen with one that is not being sent.
  onScannerInput(read, () => !cameraOpen() && !joining.busy());

  return (
    <main class="centred">
      <div class={`paper stack ${styles.card}`}>
        <h1 class="title">{translate("Join a store")}</h1>
        <p>
          {translate(
            "On a till that is already set up, tap its device name in the strip along the bottom of the screen, then",
          )}{" "}
          <b>{translate("Add a device")}</b>
          {translate(". Scan its QR code, or type the code it shows. This device:")}{" "}
          <b>
            <bdi>{agentStore.device}</bdi>
          </b>
          .
        </p>
        <Button nextStep size="large" disabled={joining.busy()} onPress={openCamera}>
          {translate("Scan the QR code")}
        </Button>
        <Field
          class={styles.code}
          label={translate("Join code")}
          placeholder={translate("XXXX-XXXX")}
          maxLength={9}
          dir="ltr"
          autocapitalize="characters"
          spellcheck={false}
          data-remote-mask
          value={joining.code()}
          onText={joining.typeCode}
          onEnter={joinByEnter}
        />
        <Field
          label={`${translate("Till address")} ${translate("(only if the store isn't found automatically)")}`}
          placeholder="192.168.1.10:7101"
          dir="ltr"
          inputMode="url"
          value={joining.address()}
          onText={joining.typeAddress}
          onEnter={joinByEnter}
        />
        <ErrorLine text={joining.error()} />
        <Show when={joining.olderHost()}>
          {(host) => (
            <Button tone="danger" disabled={joining.busy()} onPress={() => joining.join(host())}>
              {translate("Send the code to {host}", { host: host() })}
            </Button>
          )}
        </Show>
        <Button nextStep size="large" disabled={!canJoin()} onPress={() => joining.join()}>
          {joining.busy() ? translate("Joining…") : translate("Join store")}
        </Button>
        <Show when={desktopBridge() || korvuShell()}>
          <Button tone="ghost" onPress={setUpDifferently}>
            {translate("Set up this device differently")}
          </Button>
        </Show>
      </div>
      <Show when={cameraOpen()}>
        <CameraScanner
          hint={translate("Point the camera at the QR code on the main till")}
          status={joining.error()}
          onScan={read}
          onClose={() => setCameraOpen(false)}
        />
      </Show>
    </main>
  );
}
