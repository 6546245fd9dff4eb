// Which scene a wall plays at an instant. There is no coordinator: every screen counts the cycle from the same
// epoch, so screens that share a clock are in the same scene.
import {
  clamp,
  inDaypart,
  matchesSchedule,
  type SceneTransition,
  sumBy,
  type VideoWallScene,
  type WallDesign,
} from "#core";

const minSceneMs = 1000;
const defaultTransition: SceneTransition = { kind: "crossfade", ms: 600 };

export interface CurrentScene {
  index: number;
  scene: VideoWallScene;
  /** Since the scene began. */
  offset: number;
  start: number;
  cycle: number;
  /** Absent in a cycle of one scene. */
  prev?: VideoWallScene;
  transition: SceneTransition;
  /** Of the transition, from 0 to 1. */
  progress: number;
}

const plays = ({ duration_ms = 0 }: VideoWallScene) => duration_ms > 0;

export function sceneLength({ duration_ms = 0 }: VideoWallScene): number {
  return Math.max(minSceneMs, Math.round(duration_ms));
}

export function activeScenes(
  design: WallDesign,
  instant: number,
  zone: string | undefined,
  daypart: string | undefined,
): VideoWallScene[] {
  return (design.scenes ?? []).filter(
    (scene) => plays(scene) && matchesSchedule(scene.schedule, instant, zone) && inDaypart(scene, daypart),
  );
}

export function sceneAt(scenes: readonly VideoWallScene[], instant: number): CurrentScene | undefined {
  const playing = scenes.filter(plays);
  const cycle = sumBy(playing, sceneLength);
  let offset = ((instant % cycle) + cycle) % cycle;
  for (const [index, scene] of playing.entries()) {
    const length = sceneLength(scene);
    if (offset >= length) {
      offset -= length;
      continue;
    }
    const prev = playing.length > 1 ? playing[(index || playing.length) - 1] : undefined;
    const transition = scene.transition ?? defaultTransition;
    const transitionMs = transition.kind === "cut" ? 0 : clamp(transition.ms, 0, length / 2);
    const progress = transitionMs > 0 ? Math.min(1, offset / transitionMs) : 1;
    return { index, scene, offset, start: instant - offset, cycle, prev, transition, progress };
  }
  return undefined;
}

/** Of a sequence: the item at one position, and how long it has been there. */
export function stepStart(scene: VideoWallScene, position: number, elapsed: number) {
  const local = elapsed - position * (scene.step_ms ?? 0);
  return { item: scene.items?.[position] ?? undefined, local, started: local >= 0 };
}
