// The "More" button, which opens the settings of this screen.
import { createSignal, Show } from "solid-js";
import { translate } from "#core";
import { Button } from "#ui/button.tsx";
import { webTillClient } from "./client/web-till-client.ts";
import { ThisScreenSheet } from "./this-screen/this-screen-sheet.tsx";

export function WebTillMore() {
  const [open, setOpen] = createSignal(false);
  return (
    <>
      <Button tone="ghost" onPress={() => setOpen(true)}>
        {translate("More")}
      </Button>
      <Show when={open() && webTillClient.registration()}>
        {(registration) => <ThisScreenSheet registration={registration()} onClose={() => setOpen(false)} />}
      </Show>
    </>
  );
}
