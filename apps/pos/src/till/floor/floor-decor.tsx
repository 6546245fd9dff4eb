// What stands in a room besides its tables.
import { Show } from "solid-js";
import { type FloorFeature, featureHeight, featureWidth, floorFeatures, translate } from "#core";
import { Icon } from "#ui/icon.tsx";
import { gridArea } from "./floor-layout.ts";

/**
 * Draws one feature of a room in its grid cells, hidden from screen readers. A counter 1 wide and
 * 3 high gets the class `vert` and, as it covers 3 cells, the word "Bar"; at 1 by 1 it gets
 * neither.
 */
export function FloorDecor(props: { feature: FloorFeature }) {
  const width = () => featureWidth(props.feature);
  const height = () => featureHeight(props.feature);
  return (
    <div
      class={`deco deco-${props.feature.kind}${height() > width() ? " vert" : ""}`}
      style={{ "--place": gridArea(props.feature, width(), height()) }}
      aria-hidden="true"
    >
      <Show when={floorFeatures[props.feature.kind].icon}>{(path) => <Icon path={path()} />}</Show>
      <Show when={props.feature.kind === "counter" && width() * height() > 1}>{translate("Bar")}</Show>
    </div>
  );
}
