// Where a manager tells the till how its card terminal is reached. The terminal's key comes from head office.
import { batch, createSignal, Show } from "solid-js";
import { type CardTerminalSettings, translate } from "#core";
import { run } from "#frame/commands/run.ts";
import { Button } from "#ui/button.tsx";
import { Chip } from "#ui/chip.tsx";
import { createLatest } from "#ui/latest.ts";
import { Sheet } from "#ui/sheet.tsx";
import { toast } from "#ui/toasts.tsx";
import { Verdict } from "#ui/verdict.tsx";
import { ActionButton } from "../set-up/action-button.tsx";
import { AddressFields } from "../set-up/address-fields.tsx";
import { createSetUpSession, type SetUpDialogProps } from "../set-up/set-up-session.ts";
import styles from "./card-terminal-dialog.module.css";

const defaultPort = 6565;
const testTimeoutMs = 20_000;
const settleTimeoutMs = 90_000;
const saveTimeoutMs = 10_000;

function createTerminalEditor(dialog: SetUpDialogProps) {
  const [settings, setSettings] = createSignal<CardTerminalSettings>();
  const [address, setAddress] = createSignal({ device_ip: "", device_port: defaultPort });
  const [serial, setSerial] = createSignal<string>();
  const latestTest = createLatest();
  const reason = translate("The card terminal is set up by a manager.");
  const session = createSetUpSession(dialog, { reason, load });

  /** Before the sheet is there, only a toast can tell of a failure. */
  async function load(): Promise<boolean> {
    const answer = await run("terminalSetup", {}, { onFailure: settings() && session.setError });
    if (!answer) return false;
    const { device_ip = "", device_port } = answer.result;
    batch(() => {
      setSettings(answer.result);
      setAddress({ device_ip, device_port: device_port || defaultPort });
    });
    return true;
  }

  /** A test, also one that is still under way, says nothing of another address. */
  function forgetTest(): void {
    latestTest.cancel();
    setSerial(undefined);
  }

  function edit(change: Partial<ReturnType<typeof address>>): void {
    forgetTest();
    setAddress({ ...address(), ...change });
  }

  async function test(): Promise<void> {
    setSerial(undefined);
    const sameAddress = latestTest.begin();
    const answer = await session.send("testTerminal", address(), { timeoutMs: testTimeoutMs });
    if (!answer || !sameAddress()) return;
    setSerial(answer.result.serial);
    toast(translate("Terminal found: {serial}", { serial: answer.result.serial }));
  }

  async function settle(): Promise<void> {
    const reason = translate(
      "Settling closes the day's card batch on the terminal (it also runs at cashup). A manager must approve.",
    );
    const answer = await session.send("settleTerminal", {}, { timeoutMs: settleTimeoutMs, reason });
    if (answer) toast(translate("Settled: {m}", { m: answer.result.message }));
  }

  async function save(): Promise<void> {
    const saved = await session.send("saveTerminal", address(), {
      timeoutMs: saveTimeoutMs,
      okText: translate("Card terminal saved"),
      reason: translate(
        "Setting the card terminal changes how this till takes card payments. A manager must approve.",
      ),
    });
    if (saved) await load();
  }

  async function remove(): Promise<void> {
    const options = {
      timeoutMs: saveTimeoutMs,
      okText: translate("Card terminal removed"),
      reason: translate(
        "Removing the card terminal stops this till taking card payments on it. A manager must approve.",
      ),
    };
    if (!(await session.send("saveTerminal", { enabled: false }, options))) return;
    forgetTest();
    await load();
  }

  const isReachable = () => address().device_ip !== "" && !Number.isNaN(address().device_port);
  return { session, settings, address, isReachable, serial, edit, test, settle, save, remove };
}

export function CardTerminalDialog(props: SetUpDialogProps) {
  const editor = createTerminalEditor(props);
  const { session, settings, address } = editor;
  const isSet = () => Boolean(settings()?.device_ip);

  return (
    <Show when={settings()}>
      <Sheet
        title={translate("Card terminal (SCOTCH / Capitec)")}
        class={styles.sheet}
        onClose={props.onClose}
        footer={
          <>
            <Show when={isSet()}>
              <ActionButton
                session={session}
                name="remove"
                tone="plain"
                label={translate("Remove")}
                runningLabel={translate("Removing…")}
                action={editor.remove}
              />
            </Show>
            <Button tone="plain" onPress={props.onClose}>
              {translate("Close")}
            </Button>
            <ActionButton
              session={session}
              name="save"
              nextStep
              label={translate("Save")}
              runningLabel={translate("Saving…")}
              disabled={!editor.isReachable()}
              action={editor.save}
            />
          </>
        }
      >
        <div class="stack">
          <p>
            {translate(
              "In-person card payments on a SCOTCH On Site terminal (Capitec). The API key is set in HQ → Card payments; here you set the terminal's address on this store's network.",
            )}
          </p>
          <Show when={!settings()?.key_set}>
            <Verdict tone="warn">
              {translate(
                "No API key yet: set it in HQ → Organisation → Card payments, then it reaches this till.",
              )}
            </Verdict>
          </Show>
          <Show when={settings()?.other}>
            <Verdict tone="warn">
              {translate("A different card terminal is already set on this till; it is managed elsewhere.")}
            </Verdict>
          </Show>
          <AddressFields
            hostLabel={translate("Terminal IP address")}
            host={address().device_ip}
            onHost={(device_ip) => editor.edit({ device_ip })}
            port={address().device_port}
            defaultPort={defaultPort}
            onPort={(device_port = defaultPort) => editor.edit({ device_port })}
            disabled={session.running() === "save" || session.running() === "remove"}
          />
          <div class="cluster">
            <ActionButton
              session={session}
              name="test"
              label={translate("Test connection")}
              runningLabel={translate("Testing…")}
              disabled={!editor.isReachable()}
              action={editor.test}
            />
            <Show when={editor.serial()}>
              {(serial) => <Chip tone="ok">{translate("Terminal {serial}", { serial: serial() })}</Chip>}
            </Show>
          </div>
          <Show when={isSet()}>
            <div class="cluster">
              <ActionButton
                session={session}
                name="settle"
                label={translate("Settle the day (card batch)")}
                runningLabel={translate("Settling…")}
                action={editor.settle}
              />
              <span class="aside">{translate("Also runs automatically at cashup.")}</span>
            </div>
          </Show>
          <Show when={session.error()}>
            <Verdict tone="bad">{session.error()}</Verdict>
          </Show>
          <p class="aside">
            {translate(
              "SCOTCH On Site answers over plain http on the store network, so its approvals are marked insecure (like any plain-http terminal). Check card payments against the bank.",
            )}
          </p>
        </div>
      </Sheet>
    </Show>
  );
}
