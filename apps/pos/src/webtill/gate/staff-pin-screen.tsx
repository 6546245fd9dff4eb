// A till's sign-in. Picking one's name is optional: the PIN alone says who it is. A name that was picked by mistake, or
// by whoever stood here before, costs the next person one refusal that says so, and no more.
import { createEffect, createMemo, createSignal, on, Show } from "solid-js";
import { ownEntry, translate } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { OfferNotice } from "#frame/offers/offer-notice.tsx";
import { chimeForOffers } from "#frame/offers/waiting-offers.ts";
import { useBranding } from "#frame/theme/branding.ts";
import { demoStorePins } from "#native/build-settings.ts";
import { ChoiceButtons } from "#ui/choice-buttons.tsx";
import { now } from "#ui/clock.ts";
import { createPinEntry, type PinEntry, PinKeys } from "#ui/pin-entry.tsx";
import { noteTouch, TrainingEntry } from "../../staff/index.ts";
import { lockoutMessage, lockoutRemaining } from "../client/pin-lock.ts";
import type { WebTillRegistration } from "../client/registration.ts";
import { pinLockState, webTillClient } from "../client/web-till-client.ts";
import styles from "./gate.module.css";

/**
 * Called anew for each lookup, so the names come out in the language in use at that moment.
 */
const builtInRoleNames = () => ({ manager: translate("Manager"), cashier: translate("Cashier") });

/**
 * Looks the role's id up among head office's till roles, then among the built-in names, and last
 * gives the id itself, so a role that neither knows still has a label. The optional steps cover a
 * catalogue that has not loaded yet.
 */
function roleName(role: string): string {
  const named = agentStore.catalog?.hq?.till_roles?.find(({ id }) => id === role);
  return named?.name ?? ownEntry(builtInRoleNames(), role) ?? role;
}

/**
 * Gives text for a demo store alone, and just when the build has both PINs. Each is cut to the
 * length this till asks for: with `pin_len` 4, a setting of "123456" is shown as "1234".
 */
function demoHint({ store, pin_len }: WebTillRegistration): string | undefined {
  const { cashier, manager } = demoStorePins;
  if (!store.demo || !cashier || !manager) return undefined;
  return translate("Demo store: cashier PIN {repeat}, manager PIN {slice}.", {
    repeat: cashier.slice(0, pin_len),
    slice: manager.slice(0, pin_len),
  });
}

/** While the screen is locked, its keys do nothing and the time left stands in place of "Wrong PIN". */
function createSignInEntry(
  length: () => number,
  check: (pin: string) => ReturnType<typeof webTillClient.checkPin>,
): PinEntry {
  const entry = createPinEntry({
    length,
    check,
    onAccept(person) {
      noteTouch();
      webTillClient.signIn(person);
    },
  });
  // The store's clock only ticks here: a lock goes by this device's own.
  const msLeft = createMemo(on([pinLockState, now], ([lock]) => lockoutRemaining(lock)));
  // Wipes the refusal while the lock runs. Otherwise `error` below would fall back to the old text
  // once the time is up.
  createEffect(() => msLeft() > 0 && entry.error() && entry.setError(undefined));
  return {
    ...entry,
    // These two stand after the spread so that they replace the entry's own. At 0 ms left, both
    // hand over to the entry again.
    error: () => (msLeft() > 0 ? lockoutMessage(msLeft()) : entry.error()),
    press: (key) => msLeft() > 0 || entry.press(key),
  };
}

export function StaffPinScreen(props: { registration: WebTillRegistration }) {
  useBranding("till");
  // The till, which chimes otherwise, is not mounted behind this one.
  chimeForOffers();
  const staff = () => props.registration.staff;
  // A sole member of staff starts out picked. This is a first value and no more: staff who arrive
  // later do not change the pick.
  const [picked, pick] = createSignal(staff().length === 1 ? staff()[0]?.id : undefined);
  // The length is passed as a function, so a registration that changes is followed without
  // building the entry again.
  const entry = createSignInEntry(() => props.registration.pin_len, check);

  // Ends in one of three ways: the person, null for a plain refusal, or an error whose text names
  // the person who was picked.
  async function check(pin: string) {
    // An id that has left the staff list finds nobody, and the check then runs as if no name had
    // been picked.
    const said = staff().find(({ id }) => id === picked());
    // A check that fails outright counts as a refusal, not as an error of its own.
    const person = await webTillClient.checkPin(pin, undefined, { expected: said?.id }).catch(() => null);
    if (person || !said) return person;
    // Cleared before the throw, so the next try goes without an expected person.
    pick(undefined);
    throw new Error(translate("Wrong PIN for {name}", { name: said.name }));
  }

  return (
    <main class={`centred ${styles.page}`}>
      <div class={`paper ${staff().length > 0 ? styles.signIn : styles.card}`}>
        <div class="stack">
          <h1 class="title">
            <bdi>{props.registration.store.name}</bdi>
          </h1>
          <p class="lead muted">{translate("Who's on the till?")}</p>
          <OfferNotice class="well" />
          <Show
            when={staff().length > 0}
            fallback={
              <p>
                {translate("No staff are set up for this store yet. Add staff and PINs in HQ, then refresh.")}
              </p>
            }
          >
            <ChoiceButtons
              label={translate("Who's on the till?")}
              options={staff().map(({ id, name, role }) => ({
                value: id,
                label: name,
                note: roleName(role),
              }))}
              value={picked()}
              onChange={(id) => pick(id === picked() ? undefined : id)}
            />
          </Show>
        </div>
        <Show when={staff().length > 0}>
          <div class="stack">
            <PinKeys entry={entry} />
            <Show when={demoHint(props.registration)}>
              {(hint) => (
                <p class={`aside ${styles.hint}`} data-remote-mask>
                  {hint()}
                </p>
              )}
            </Show>
            <TrainingEntry />
          </div>
        </Show>
      </div>
    </main>
  );
}
