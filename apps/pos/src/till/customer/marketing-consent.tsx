// The marketing question. Its wording stays English: the answer is recorded against that very text.
import { createSignal, Show } from "solid-js";
import { consentWordings, defaultConsentWording, translate } from "#core";
import { run } from "#frame/commands/run.ts";
import { Button } from "#ui/button.tsx";

/**
 * Sends the answer with `recordConsent`, and a "no" is recorded just like a "yes". The question
 * stays up until that command succeeds, so it can be answered again after a failure. Then a note
 * replaces the buttons, and only then does `onAnswered` hear of it.
 */
export function MarketingConsent(props: { phone: string; onAnswered?: (granted: boolean) => void }) {
  const [noted, setNoted] = createSignal("");

  async function answer(granted: boolean): Promise<void> {
    // The question below is looked up by this same version, so the record names the words that
    // were on screen.
    const consent = { phone: props.phone, granted, wording_version: defaultConsentWording };
    if (!(await run("recordConsent", consent))) return;
    setNoted(granted ? translate("Noted: they would like specials.") : translate("Noted: no specials."));
    props.onAnswered?.(granted);
  }

  return (
    <Show when={!noted()} fallback={<p role="status">{noted()}</p>}>
      <div class="stack well">
        <p>
          {translate("Ask:")} <bdi>“{consentWordings[defaultConsentWording].text}”</bdi>
        </p>
        <div class="columns">
          <Button nextStep onPress={() => answer(true)}>
            {translate("Yes, they agree")}
          </Button>
          <Button onPress={() => answer(false)}>{translate("No")}</Button>
        </div>
      </div>
    </Show>
  );
}
