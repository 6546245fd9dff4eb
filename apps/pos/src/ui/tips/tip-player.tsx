// Plays head office's training tips one after another. When it moves on to the tip that it already shows,
// nothing restarts: a caller that wants that tip again puts in a fresh player.
import { createMemo, createSignal, onCleanup, Show } from "solid-js";
import type { TrainingTip } from "#core";
import { createTimer } from "../timer.ts";
import { tipEmbedUrl } from "./tip-embed-url.ts";
import "./tip-player.css";

export interface TipPlayerProps {
  tips: readonly TrainingTip[];
  /** Called every time the player moves on. */
  onEnded?: () => void;
  /** False hides the title. */
  caption?: boolean;
  class?: string;
}

/** An embedded player does not tell when it has finished. */
const tipIframeMs = 60_000;
const tipErrorMs = 10_000;

/** Shared by the players of a page, so that a new one continues the rotation. */
let tipCursor = 0;

export function TipPlayer(props: TipPlayerProps) {
  const [index, setIndex] = createSignal(tipCursor++);
  const tip = createMemo(() => props.tips[index() % props.tips.length]);

  let removed = false;
  onCleanup(() => {
    removed = true;
  });

  // A caller may remove the player at this point, which must then leave the next tip to its successor.
  function moveOn(): void {
    props.onEnded?.();
    if (!removed) setIndex(tipCursor++);
  }

  return (
    <Show when={tip()} keyed>
      {(shown) => (
        <figure class={`tip-player ${props.class ?? ""}`}>
          <TipMedia tip={shown} onDone={moveOn} />
          <Show when={props.caption !== false}>
            <figcaption>{shown.title}</figcaption>
          </Show>
        </figure>
      )}
    </Show>
  );
}

/** Lives for one tip. */
function TipMedia(props: { tip: TrainingTip; onDone: () => void }) {
  const { url, title } = props.tip;
  const embedUrl = tipEmbedUrl(url);
  const timer = createTimer();

  function finish(): void {
    timer.stop();
    props.onDone();
  }

  if (embedUrl) {
    timer.after(tipIframeMs, finish);
    return (
      <iframe
        src={embedUrl}
        title={title}
        allow="autoplay; encrypted-media"
        referrerpolicy="strict-origin-when-cross-origin"
        tabIndex={-1}
      />
    );
  }
  return (
    <video
      // The attribute alone does not mute an element that a script made, and only a muted one may autoplay.
      ref={(video) => {
        video.muted = true;
      }}
      src={url}
      muted
      autoplay
      playsinline
      preload="auto"
      onEnded={finish}
      onError={() => timer.after(tipErrorMs, finish)}
    />
  );
}
