// The "More" button, which opens the settings of this screen. Where another "More" has folded it away, it says which.
import { createSignal, Show } from "solid-js";
import { translate } from "#core";
import { Button } from "#ui/button.tsx";
import { webTillClient } from "./client/web-till-client.ts";
import { ThisScreenSheet } from "./this-screen/this-screen-sheet.tsx";

const buttonClass = "this-screen";

export function WebTillMore(props: { isFolded?: (part: string) => boolean }) {
  const [open, setOpen] = createSignal(false);
  return (
    <>
      <Button tone="ghost" class={buttonClass} onPress={() => setOpen(true)}>
        {props.isFolded?.(buttonClass) ? translate("This screen") : translate("More")}
      </Button>
      <Show when={open() && webTillClient.registration()}>
        {(registration) => <ThisScreenSheet registration={registration()} onClose={() => setOpen(false)} />}
      </Show>
    </>
  );
}
