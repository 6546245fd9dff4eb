// What a web till has in place of a device menu. It keeps nothing from one opening to the next.
import { createSignal, Show } from "solid-js";
import { dotted, translate } from "#core";
import type { ApprovalStamp } from "#frame/commands/ask-manager.ts";
import { Button } from "#ui/button.tsx";
import { Sheet } from "#ui/sheet.tsx";
import { TrainingButton } from "../../staff/index.ts";
import type { WebTillRegistration } from "../client/registration.ts";
import { webTillClient } from "../client/web-till-client.ts";
import { webTillRoleLabels } from "../role-labels.ts";
import { HeadOfficeCard } from "./head-office-card.tsx";
import { askForSettings, ManagerSettings } from "./manager-settings.tsx";
import styles from "./this-screen.module.css";

interface ThisScreenProps {
  registration: WebTillRegistration;
  onClose: () => void;
}

/**
 * The approval lives in this component, so closing the sheet drops it and the next opening starts
 * locked. Only a till has the manager settings, while every role gets its identity and the head
 * office card.
 */
export function ThisScreenSheet(props: ThisScreenProps) {
  const [approval, setApproval] = createSignal<ApprovalStamp | false>(false);
  return (
    <Sheet title={translate("This screen")} onClose={props.onClose}>
      <div class="stack stack-loose">
        <Identity {...props} />
        <Show when={props.registration.role === "till"}>
          <div class={`stack stack-loose ${styles.card}`}>
            <Show
              when={approval()}
              fallback={<LockedSettings onAsk={async () => setApproval(await askForSettings())} />}
            >
              {(stamp) => (
                <ManagerSettings
                  approval={stamp()}
                  demo={props.registration.store.demo}
                  onClose={props.onClose}
                />
              )}
            </Show>
          </div>
        </Show>
        <div class={`stack ${styles.card}`}>
          <HeadOfficeCard device={props.registration.device} />
        </div>
        <p class="aside">{translate("For support: {device}", { device: props.registration.device })}</p>
      </div>
    </Sheet>
  );
}

/**
 * On a till the signed-in person heads the sheet; with nobody signed in, and on the other roles,
 * the store does.
 */
function identityOf({ role, store }: WebTillRegistration) {
  const person = role === "till" ? webTillClient.staff() : undefined;
  const name = person?.name ?? store.name;
  // Taking a string apart this way gives its first whole character, even one made of two code
  // units, where an index would split it. An empty name gives the question mark.
  const [initial = "?"] = name;
  // The store's name is added only when a person's name is in the heading, or it would stand there
  // twice. A signed-in person gets store and role; a kitchen screen gets its role alone.
  const place = dotted(person && store.name, webTillRoleLabels()[role]);
  return {
    name,
    initial: initial.toUpperCase(),
    about: place + (store.demo ? translate(" · demo store") : ""),
  };
}

function Identity(props: ThisScreenProps) {
  // A function, not a value, so that the name and initial follow a change of registration or of
  // who is signed in.
  const identity = () => identityOf(props.registration);

  // Closes the sheet before signing out, so it isn't left open over the signed-out till.
  function logOut(): void {
    props.onClose();
    webTillClient.signOut();
  }

  return (
    <div class={styles.identity}>
      <span class={styles.avatar} aria-hidden="true">
        {identity().initial}
      </span>
      <div>
        <p class="lead">
          <bdi>{identity().name}</bdi>
        </p>
        <p class="aside">{identity().about}</p>
      </div>
      <Show when={props.registration.role === "till"}>
        <div class="cluster">
          <TrainingButton onOpen={props.onClose} />
          <Button kind="rapid" tone="ghost" onPress={logOut}>
            {translate("Log out")}
          </Button>
        </div>
      </Show>
    </div>
  );
}

/**
 * Stands in place of the manager settings until there is an approval. A declined request sets the
 * approval to false again, so this stays and can be pressed once more.
 */
function LockedSettings(props: { onAsk: () => unknown }) {
  return (
    <section class="stack">
      <h3>{translate("Settings")}</h3>
      <p class="muted">
        {translate("Printer, item buttons, the customer display and demo reset are for managers.")}
      </p>
      <div class="cluster">
        <Button onPress={props.onAsk}>{translate("Manager settings…")}</Button>
      </div>
    </section>
  );
}
