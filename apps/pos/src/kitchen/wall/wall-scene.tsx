// One screen's share of one scene. All that moves follows from `elapsed`; only the media elements have state.
import { createMemo, Match, Show, Switch } from "solid-js";
import type { MediaFit, SceneCell, VideoWallScene } from "#core";
import { MediaView } from "../signage/media-view.tsx";
import { sceneLength, stepStart } from "./scene-clock.ts";
import styles from "./wall.module.css";
import { Priced, productOfCell, WallCell, type WallContext } from "./wall-cell.tsx";
import { placeMedia, placementStyle, type ScreenBox, type WallGeometry } from "./wall-geometry.ts";
import { placeFlyingItem } from "./wall-motion.ts";

/**
 * Both times are in milliseconds on the synced clock: start is when the scene began, elapsed is
 * the clock less start. The box and the position belong to this screen alone, the rest is the same
 * all over the wall.
 */
export interface WallSceneProps {
  scene: VideoWallScene;
  start: number;
  elapsed: number;
  geometry: WallGeometry;
  box: ScreenBox;
  /** This screen's place in reading order. */
  position: number;
  fit: MediaFit | undefined;
  ctx: WallContext;
}

/**
 * In an "each" scene the screen takes the cell at its own position, and a list that is too short
 * or has a null there gives an empty cell. A "fly" scene without its item matches nothing.
 */
export function WallScene(props: WallSceneProps) {
  return (
    <Switch>
      <Match when={props.scene.kind === "span"}>
        <Span {...props} />
      </Match>
      <Match when={props.scene.kind === "each"}>
        <WallCell
          cell={props.scene.cells?.[props.position] ?? undefined}
          ctx={props.ctx}
          fit={props.fit}
          startAt={props.start}
        />
      </Match>
      <Match when={props.scene.kind === "sequence"}>
        <Sequence {...props} />
      </Match>
      <Match when={props.scene.kind === "fly" && props.scene.fly}>
        {(cell) => <Fly {...props} cell={cell()} />}
      </Match>
    </Switch>
  );
}

/**
 * The scene is read once, untracked. That holds because WallScreen gives a layer one scene object
 * for its whole life and makes a new layer for another.
 */
function Span(props: WallSceneProps) {
  const { cell } = props.scene;
  const src = cell?.kind === "media" ? cell.src : undefined;
  // What is not media with a source cannot be spread, so each screen shows the same cell in full.
  if (!src) return <WallCell cell={cell} ctx={props.ctx} startAt={props.start} />;
  // Only the proportions count, so media of unknown size are placed as 16:9.
  const size = { w: src.w ?? 1920, h: src.h ?? 1080 };
  // The box already has the picture's proportions, cut or not, so MediaView below only has to fill
  // it. A second fit there would crop twice.
  const placed = () => placementStyle(placeMedia(props.geometry, props.box, size, cell?.fit ?? props.fit));
  return (
    <MediaView class={styles.spanned} style={placed()} src={src} fit="fill" loop startAt={props.start} />
  );
}

function Sequence(props: WallSceneProps) {
  // Works out the step at every frame, as elapsed moves. The item memo after it passes on only a
  // different cell, so the cell is not redrawn each time.
  const step = createMemo(() => stepStart(props.scene, props.position, props.elapsed));
  const item = createMemo(() => (step().started ? step().item : undefined));
  // Media count from this screen's own turn: at position 2 with steps of 400 ms, from start + 800.
  const startAt = () => props.start + props.position * (props.scene.step_ms ?? 0);
  return (
    <div class={styles.dark}>
      <Show when={item()}>
        <div class={styles.arriving}>
          <WallCell cell={item()} ctx={props.ctx} fit={props.fit} startAt={startAt()} />
        </div>
      </Show>
    </div>
  );
}

function Fly(props: WallSceneProps & { cell: SceneCell }) {
  // Only a media cell carries a name and price along with it.
  const product = () => (props.cell.kind === "media" ? productOfCell(props.cell, props.ctx) : undefined);
  const placed = createMemo(() =>
    placeFlyingItem(props.cell.src, props.elapsed, sceneLength(props.scene), props.box, props.geometry.W),
  );
  // Moved by a transform, which is measured in its own width: a television cannot lay out at every frame.
  const style = () => ({
    ...placementStyle({ ...placed(), left: 0 }),
    transform: `translateX(${(placed().left / placed().width) * 100}%)`,
  });
  // The item lies at left 0 and the transform carries it. With left 50 and width 25, both in
  // percent of the screen, it moves by 200% of itself, which is the same distance.
  return (
    <div class={styles.flying} style={style()}>
      <Show when={props.cell.src}>
        {(src) => <MediaView src={src()} fit="contain" loop startAt={props.start} />}
      </Show>
      <Show when={product()}>
        {(named) => <Priced name={named().name} product={named()} ctx={props.ctx} />}
      </Show>
    </div>
  );
}
