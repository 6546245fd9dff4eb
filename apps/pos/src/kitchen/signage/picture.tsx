// A logo or a product's photo, which come from the network. Guests never see the icon of a broken image.
import { createSignal, type JSX, Show } from "solid-js";
import { minuteMs } from "#core";
import { createTimer } from "#ui/timer.ts";

export interface PictureProps {
  src: string | undefined;
  alt?: string;
  class?: string;
  /** Stands in while there is no picture to be had. */
  fallback?: JSX.Element;
}

export function Picture(props: PictureProps) {
  const [failedSrc, setFailedSrc] = createSignal<string>();
  const retry = createTimer();

  function fail(): void {
    setFailedSrc(props.src);
    retry.after(minuteMs, () => setFailedSrc(undefined));
  }

  return (
    <Show when={props.src && props.src !== failedSrc()} fallback={props.fallback}>
      <img class={props.class} src={props.src} alt={props.alt ?? ""} draggable={false} onError={fail} />
    </Show>
  );
}
