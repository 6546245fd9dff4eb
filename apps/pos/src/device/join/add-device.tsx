// Makes the one-time code by which another device joins this store, and shows it until it has run out.
import { createEffect, createSignal, Show } from "solid-js";
import { type DeviceRole, type JoinCodeOffer, omitAbsent, translate } from "#core";
import { realAgent } from "#frame/agent/agent-store.ts";
import { run } from "#frame/commands/run.ts";
import { Button } from "#ui/button.tsx";
import { ChoiceButtons } from "#ui/choice-buttons.tsx";
import { LargeCode, QrCode } from "#ui/codes.tsx";
import { msLeft } from "#ui/countdown.ts";
import styles from "./join.module.css";
import { joinText, offeredAddresses } from "./join-text.ts";

export interface AddDeviceProps {
  /** Asked before each code, because the panel may have been left open. */
  allowed: () => Promise<boolean>;
  /** Without it there is no Back. */
  onClose?: () => void;
}

/**
 * The choice buttons appear in this order, after "Any".
 */
const roles: readonly DeviceRole[] = ["till", "kds", "board", "handheld"];
/**
 * A function, so that "Any" is translated when the panel is drawn and not when the module loads.
 * Its undefined value means that no role was chosen.
 */
const roleOptions = () => [
  { value: undefined, label: translate("Any") },
  ...roles.map((role) => ({ value: role, label: role })),
];

/**
 * Rounded to the nearest second: 1,600 ms gives 2, and 400 ms gives 0.
 */
const secondsLeft = ({ expires }: JoinCodeOffer) => Math.round(msLeft(expires) / 1000);

/**
 * The panel has two faces, and `offer` decides between them: without one it shows the form, with
 * one it shows the code. Done and the expiry both clear the offer, which leads back to the form.
 * The chosen role is kept meanwhile, so the next code starts from the same choice.
 */
export function AddDevice(props: AddDeviceProps) {
  const [offer, setOffer] = createSignal<JoinCodeOffer>();
  const [role, setRole] = createSignal<DeviceRole>();

  createEffect(() => {
    const shown = offer();
    // Because of the rounding, the code leaves the screen when less than half a second of it
    // remains.
    if (shown && secondsLeft(shown) === 0) setOffer(undefined);
  });

  async function makeCode(): Promise<void> {
    // A refusal ends here without a message, and the form stays as it was.
    if (!(await props.allowed())) return;
    // With "Any" the role is undefined, and `omitAbsent` leaves it out of the command altogether.
    const made = await run("createJoinCode", omitAbsent({ role: role() }));
    if (made) setOffer(made.result);
  }

  return (
    <div class={`paper stack ${styles.card}`}>
      <h1 class="title">{translate("Add a device")}</h1>
      <Show
        when={offer()}
        keyed
        fallback={
          <>
            <p>
              {translate(
                "Pick what the new device is, then make a one-time code. It works once, for 10 minutes.",
              )}
            </p>
            <ChoiceButtons
              class={styles.roles}
              label={translate("Add a device")}
              options={roleOptions()}
              value={role()}
              onChange={setRole}
            />
            <Button nextStep size="large" onPress={makeCode}>
              {translate("Make a join code")}
            </Button>
          </>
        }
      >
        {(shown) => <Offer offer={shown} onDone={() => setOffer(undefined)} />}
      </Show>
      <Show when={props.onClose}>
        <Button tone="ghost" onPress={props.onClose}>
          {translate("Back")}
        </Button>
      </Show>
    </div>
  );
}

/**
 * The `Show` around this is keyed, so another offer builds a new `Offer`. That is why its fields
 * can be read once here and need not follow the props.
 */
function Offer(props: { offer: JoinCodeOffer; onDone: () => void }) {
  const { offer } = props;
  const { code } = offer;
  // The first address is the one named in the text below the code. If the list is empty, the
  // page's own host name with the offer's port stands in for it.
  const addresses = offeredAddresses(offer, location.hostname);
  // The time left is split into minutes and padded seconds: 125 seconds give 2 and "05", shown as
  // 2:05. Without the padding it would read 2:5.
  return (
    <>
      <p>
        {translate("On the new device, open Korvu Till, choose")}{" "}
        <b>{translate("Join a till on this network")}</b>
        {translate(", then scan this QR code or type the code:")}
      </p>
      <div class="stack stack-tight">
        <QrCode
          text={joinText(code, addresses, offer.pair_v === 2)}
          label={translate("QR code for join code {code}", { code })}
        />
        <LargeCode code={code} />
      </div>
      <p class={`aside ${styles.facts}`}>
        {translate("Store {store} · this till: {x} · expires in {floor}:{padStart}", {
          store: realAgent.status?.store ?? "",
          x: addresses[0] ?? `${location.hostname}:${offer.port}`,
          floor: Math.floor(secondsLeft(offer) / 60),
          padStart: String(secondsLeft(offer) % 60).padStart(2, "0"),
        })}
      </p>
      <Button onPress={props.onDone}>{translate("Done")}</Button>
    </>
  );
}
