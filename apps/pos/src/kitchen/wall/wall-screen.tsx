// One screen of a video wall. What it shows is a function of the synced clock, so a screen that restarts
// falls back into step by itself.
import { createEffect, createMemo, createSignal, For, onCleanup, Show } from "solid-js";
import { minuteMs, type VideoWall, type VideoWallScene, type WallDesign } from "#core";
import { keepUnchanged } from "#frame/agent/keep-unchanged.ts";
import { syncedNow } from "../signage/synced-clock.ts";
import { createWindowSize } from "../signage/window-size.ts";
import { activeScenes, type CurrentScene, sceneAt, sceneLength } from "./scene-clock.ts";
import styles from "./wall.module.css";
import { BrandName, type WallContext } from "./wall-cell.tsx";
import { letterboxRect, placementStyle, type ScreenBox, wallGeometry } from "./wall-geometry.ts";
import { wallTransitionStyle } from "./wall-motion.ts";
import { WallScene } from "./wall-scene.tsx";

/**
 * onScene hears the id whenever the scene changes, and undefined when there is none or the screen
 * is taken down.
 */
export interface WallScreenProps {
  wall: VideoWall;
  design: WallDesign;
  screen: string;
  onScene?: (id: string | undefined) => void;
  ctx: WallContext;
}

/**
 * The clock ticks at every frame, and the memos below keep most of that from spreading: the list
 * of scenes depends on the minute, the layers on which scenes are shown, and only position and
 * style follow each frame.
 */
export function WallScreen(props: WallScreenProps) {
  const clock = createFrameClock();
  const windowSize = createWindowSize();
  const geometry = createMemo(() => wallGeometry(props.wall));
  const box = createMemo(() => geometry().rect(props.screen));
  // Rounded down to the whole minute, so schedules are looked at once a minute and not at every
  // frame. A new design or daypart still counts at once.
  const minute = createMemo(() => clock() - (clock() % minuteMs));
  // The layers are keyed by scene object. Equal scenes in new objects would remake their elements
  // and start their media over, so the former list is compared with the new one.
  const scenes = createMemo<VideoWallScene[]>((before) =>
    keepUnchanged(before, activeScenes(props.design, minute(), props.ctx.tz, props.ctx.daypart)),
  );
  // A screen whose cell lies outside the grid has no share of any scene.
  const current = createMemo(() => box() && sceneAt(scenes(), clock()));
  // Changes only with the scene itself, so the effect below does not report at every frame.
  const scene = createMemo(() => current()?.scene);
  const leaving = createMemo(() => ((current()?.progress ?? 1) < 1 ? current()?.prev : undefined));
  // The scene that leaves comes first, so the incoming one follows it in the document. The set
  // merges the two when one scene follows itself, and flatMap drops what is missing.
  const layers = () => [...new Set([leaving(), scene()])].flatMap((layer) => layer ?? []);

  createEffect(() => props.onScene?.(scene()?.id));
  onCleanup(() => props.onScene?.(undefined));

  /** The scene that leaves keeps its element and its start, so its media play on. */
  function layer(shown: VideoWallScene, now: () => CurrentScene, ownBox: () => ScreenBox) {
    // now().start belongs to the incoming scene. The one that leaves ended there, so its start is
    // its own length earlier: 10 000 less 4000 gives 6000, the value it had while it was current.
    const start = createMemo(() => now().start - (shown === now().scene ? 0 : sceneLength(shown)));
    const style = createMemo(() => {
      const { scene: incoming, prev, transition, progress } = now();
      // Only the incoming layer is animated, and only if there is a scene to take over from.
      if (shown !== incoming || !prev) return undefined;
      return wallTransitionStyle(transition.kind, progress, ownBox(), geometry().W);
    });
    return (
      <div class={styles.layer} style={style()} data-scene={shown.id}>
        <WallScene
          scene={shown}
          start={start()}
          elapsed={clock() - start()}
          geometry={geometry()}
          box={ownBox()}
          position={geometry().positions.indexOf(props.screen)}
          fit={props.design.fit}
          ctx={props.ctx}
        />
      </div>
    );
  }

  // Show hands its child an accessor and runs it again only when the value goes missing or comes
  // back. The layers therefore outlive the new current value of each frame.
  return (
    <div class={styles.window}>
      <div class={styles.area} style={placementStyle(letterboxRect(windowSize(), geometry().aspect))}>
        <Show when={box()} fallback={<BrandName name={props.ctx.brand} />}>
          {(ownBox) => (
            <Show when={current()} fallback={<BrandName name={props.ctx.brand} />}>
              {(now) => <For each={layers()}>{(shown) => layer(shown, now, ownBox)}</For>}
            </Show>
          )}
        </Show>
      </div>
    </div>
  );
}

function createFrameClock(): () => number {
  const [time, setTime] = createSignal(syncedNow());
  let frame = requestAnimationFrame(function advance() {
    // The next frame is asked for before the signal is set, so an error while drawing does not
    // stop the clock. It also keeps frame at the pending request, the one to cancel.
    frame = requestAnimationFrame(advance);
    setTime(syncedNow());
  });
  onCleanup(() => cancelAnimationFrame(frame));
  return time;
}
