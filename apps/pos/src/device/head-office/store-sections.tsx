// The device menu's two sections that concern the whole store. Anybody in the menu may read them.
import { Show } from "solid-js";
import { type AgentStatus, formatMoment, translate } from "#core";
import { realAgent } from "#frame/agent/agent-store.ts";
import { Button } from "#ui/button.tsx";
import { ErrorLine } from "#ui/fields.tsx";
import { fullAccess, isOwnAgent } from "../menu/access.ts";
import { Section } from "../menu/section.tsx";
import type { StoreSettings } from "./store-settings.ts";

/**
 * The order of the tests matters: a till that is `main` gets the first words whatever `standby`
 * says, and the last words are left for a till that is neither.
 */
function mainTillWords({ main, standby, main_device }: NonNullable<AgentStatus["main_till"]>) {
  if (main) {
    return {
      tag: translate("This till"),
      text: translate(
        "New devices pair with this till. The store's other tills keep a sealed standby copy of the store key, so one of them can take over if this till is ever lost.",
      ),
    };
  }
  // The main till is named only if the status gives `main_device`. With "Till 1" the text begins
  // "The main till is Till 1. If it is broken"; without it `x` is empty and the text begins at "If
  // it is broken".
  if (standby) {
    return {
      tag: translate("Ready to take over"),
      text: translate(
        "{x}If it is broken, lost or gone for good, this till can take over: new devices then pair with this till, and nothing else needs pairing again. Head office can also do this (Devices → Make main till).",
        { x: main_device ? translate("The main till is {main_device}. ", { main_device }) : "" },
      ),
    };
  }
  return {
    tag: translate("Not ready yet"),
    text: translate(
      "This till has no standby copy of the store key yet. It gets one from the main till when both are on the store network.",
    ),
  };
}

/**
 * Drawn only on the device's own agent, and only once its status has `main_till`. Taking over is
 * offered to a till that is not main but has its standby copy, and then only with full access.
 * Others still see the words and any error.
 */
export function MainTillSection(props: { settings: StoreSettings }) {
  return (
    <Show when={isOwnAgent() && realAgent.status?.main_till}>
      {(till) => (
        <Section
          heading={translate("Main till")}
          tag={mainTillWords(till()).tag}
          good={till().main || till().standby}
        >
          <p class="muted">{mainTillWords(till()).text}</p>
          <ErrorLine text={props.settings.mainTillError()} />
          <Show when={!till().main && till().standby && fullAccess()}>
            <div class="cluster">
              <Button onPress={props.settings.takeOver}>{translate("Make this the main till…")}</Button>
            </div>
          </Show>
        </Section>
      )}
    </Show>
  );
}

/**
 * Once adding is switched off, the end of the grant is left out, even if the status still carries
 * one.
 */
function browserScreensText({ allowed, granted_until }: NonNullable<AgentStatus["browser_screens"]>): string {
  if (!allowed) {
    return translate(
      "Head office cannot add browser screens. Screens already set up keep working until head office removes them.",
    );
  }
  // If this comes out empty, so does `x`, and the sentence ends right after "set-up link".
  const until = formatMoment(granted_until, "weekdayDateTime");
  return translate(
    "Head office can add browser tills, kitchen screens and menu boards to this store with a set-up link{x}.",
    { x: until && translate(" (renewed automatically, now until {fmt})", { fmt: until }) },
  );
}

/**
 * The one button asks for the opposite of what the status says now, so its label and its request
 * both follow `screens().allowed`. They change when the agent reports the new state, not when the
 * button is pressed.
 */
export function BrowserScreensSection(props: { settings: StoreSettings }) {
  return (
    <Show when={realAgent.status?.browser_screens}>
      {(screens) => (
        <Section
          heading={translate("Browser screens from head office")}
          tag={screens().allowed ? translate("Allowed") : translate("Switched off")}
          good={screens().allowed}
        >
          <p class="muted">{browserScreensText(screens())}</p>
          <ErrorLine text={props.settings.browserScreensError()} />
          <Show when={fullAccess()}>
            <div class="cluster">
              <Button onPress={() => props.settings.setBrowserScreens(!screens().allowed)}>
                {screens().allowed ? translate("Switch off…") : translate("Allow again…")}
              </Button>
            </div>
          </Show>
        </Section>
      )}
    </Show>
  );
}
