// One picture or video of head office's, from this screen's own copy. Until that is known, and after it has
// failed, there is nothing: whatever lies behind shows.
import { createComputed, createMemo, createSignal, on, onCleanup, Show } from "solid-js";
import type { MediaSource } from "#core";
import { mediaCache } from "./media-cache.ts";
import { isVideoMedia } from "./media-plan.ts";
import { mediaStyle, type PlaybackProps, SyncedVideo } from "./synced-video.tsx";

export interface MediaViewProps extends PlaybackProps {
  src: MediaSource;
  onError?: () => void;
}

export function MediaView(props: MediaViewProps) {
  const src = createMemo(() => props.src);
  const [url, setUrl] = createSignal<string>();
  let failed = false;
  // The only scene of a wall is never drawn anew, so a failed file gets another try when the scene starts over.
  const startAt = createMemo(() => props.startAt);
  const retriedAt = createMemo<number | undefined>((before) => {
    const start = startAt();
    return failed ? start : before;
  });

  createComputed(
    on([src, retriedAt], ([media]) => {
      let wanted = true;
      onCleanup(() => {
        wanted = false;
      });
      failed = false;
      if (setUrl(mediaCache.cachedMediaUrl(media))) return;
      void mediaCache.resolveMediaUrl(media).then((resolved) => wanted && setUrl(resolved));
    }),
  );

  function element(address: string) {
    const media = src();
    // An element that has left the screen may still report an error.
    let onScreen = true;
    onCleanup(() => {
      onScreen = false;
    });
    function fail(): void {
      if (!onScreen) return;
      failed = true;
      mediaCache.mediaFailed(media, address);
      setUrl(undefined);
      props.onError?.();
    }
    if (isVideoMedia(media)) return <SyncedVideo {...props} url={address} onFail={fail} />;
    return (
      <img
        class={props.class}
        style={mediaStyle(props)}
        src={address}
        alt=""
        draggable={false}
        onLoad={() => props.onShown?.()}
        onError={fail}
      />
    );
  }

  return (
    <Show when={url()} keyed>
      {(address) => element(address)}
    </Show>
  );
}
