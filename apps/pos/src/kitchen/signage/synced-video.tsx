// A video that needs nobody: it starts by itself, muted if it must, and given a start instant it stays at the
// position that the shared clock dictates.
import { createEffect, type JSX, onCleanup } from "solid-js";
import { createTimer } from "#ui/timer.ts";
import { mediaPosition, syncMediaTime } from "./media-time.ts";
import { syncedNow } from "./synced-clock.ts";

export interface PlaybackProps {
  fit?: "cover" | "contain" | "fill";
  class?: string;
  style?: JSX.CSSProperties;
  loop?: boolean;
  sound?: boolean;
  /** On the synced clock. Without it, a video plays from its beginning. */
  startAt?: number;
  /** There is a picture to see. */
  onShown?: () => void;
  onEnded?: () => void;
}

const correctEveryMs = 250;

export function mediaStyle({ fit = "cover", style }: PlaybackProps): JSX.CSSProperties {
  return { display: "block", width: "100%", height: "100%", "object-fit": fit, ...style };
}

export function SyncedVideo(props: PlaybackProps & { url: string; onFail?: () => void }) {
  let video: HTMLVideoElement;
  const corrections = createTimer();
  const elapsedSince = (startAt: number) => Math.max(0, (syncedNow() - startAt) / 1000);
  const timing = () => ({
    duration: Number.isFinite(video.duration) ? video.duration : undefined,
    loop: props.loop,
  });

  // A refusal is no fault of the file; a file that cannot be played raises the element's error event.
  const tryToPlay = () => video.play().catch(() => undefined);

  function begin(): void {
    video.muted = !props.sound;
    if (props.startAt !== undefined) video.currentTime = mediaPosition(elapsedSince(props.startAt), timing());
    video.play().catch(() => {
      video.muted = true;
      return tryToPlay();
    });
  }

  function correct(startAt: number): void {
    if (video.readyState < video.HAVE_CURRENT_DATA) return;
    const elapsed = elapsedSince(startAt);
    const { duration = Infinity } = timing();
    const { seek, rate } = syncMediaTime(elapsed, video.currentTime, timing());
    if (seek !== undefined) video.currentTime = seek;
    if (video.playbackRate !== rate) video.playbackRate = rate;
    if (video.paused && (props.loop || elapsed < duration)) void tryToPlay();
  }

  createEffect(() => {
    const { startAt } = props;
    if (startAt === undefined) corrections.stop();
    else corrections.every(correctEveryMs, () => correct(startAt));
  });
  createEffect(() => {
    if (!props.sound) video.muted = true;
  });
  // A television has few decoders, and an element keeps its own until it is collected.
  onCleanup(() => {
    video.pause();
    video.removeAttribute("src");
    video.load();
  });

  return (
    <video
      ref={(element) => {
        video = element;
        // The attribute alone does not mute an element that a script made.
        video.muted = true;
      }}
      class={props.class}
      style={mediaStyle(props)}
      src={props.url}
      loop={props.loop}
      muted
      autoplay
      playsinline
      preload="auto"
      disablepictureinpicture
      onLoadedMetadata={begin}
      onLoadedData={() => props.onShown?.()}
      onEnded={() => props.onEnded?.()}
      onError={() => props.onFail?.()}
    />
  );
}
