// One order on the board: waiting, ready, or the latest to become ready.
import { Show } from "solid-js";
import { dotted, elapsedText, type ReadyBoardEntry, type ReadyBoardSettings, translate } from "#core";
import { orderChannelLabels } from "#frame/display/channel-labels.ts";
import { syncedSecond } from "../signage/synced-clock.ts";
import { channelColours, waitedShare } from "./board-look.ts";
import "./tiles.css";

interface TileProps {
  entry: ReadyBoardEntry;
  opts: ReadyBoardSettings;
}

/**
 * The bar and its text show unless `waited` is exactly false, so a setting that was left out shows
 * them.
 */
export function PreparingTile(props: TileProps & { averageMs: number | undefined }) {
  // A function, since a Solid component runs once: a plain constant would freeze the wait at its
  // first value.
  const elapsed = () => syncedSecond() - props.entry.sent;
  return (
    <li class="or-tile">
      <NumberAndTags {...props} />
      <Show when={props.opts.waited !== false}>
        <div class="or-wait">
          <span class="or-bar">
            <i style={{ width: `${waitedShare(elapsed(), props.averageMs) * 100}%` }} />
          </span>
          {elapsedText(elapsed())}
        </div>
      </Show>
    </li>
  );
}

export function ReadyTile(props: TileProps & { fresh: boolean }) {
  return (
    <li class="or-tile ready" classList={{ fresh: props.fresh }}>
      <NumberAndTags {...props} />
    </li>
  );
}

/**
 * A div and not a list item, as it stands by itself. Its status role lets a screen reader announce
 * the order when the content changes.
 */
export function HeroTile(props: TileProps & { fresh: boolean }) {
  return (
    <div class="or-tile ready or-hero" classList={{ fresh: props.fresh }} role="status">
      <p class="or-call">✓ {translate("Ready")}</p>
      <NumberAndTags {...props} />
    </div>
  );
}

/**
 * A plain function and not a component: the count is a value, so the caller must call it again, in
 * a tracked expression, for a new count to show.
 */
export function moreTile(count: number) {
  return (
    <li class="or-tile or-more">
      <b class="or-number num">+{count}</b>
    </li>
  );
}

function NumberAndTags(props: TileProps) {
  // Undefined when the setting is exactly false or the channel has no colour. The channel's label
  // sits inside the same Show, so it goes along with the colour.
  const colour = () => (props.opts.channel === false ? undefined : channelColours[props.entry.channel]);
  // An empty string means nobody to name: Show takes it as false, and the `named` class stays off.
  const whose = () => dotted(props.entry.ref, props.entry.name);
  return (
    <>
      <b class="or-number">{props.entry.number}</b>
      <Show when={colour() || whose()}>
        <p class="or-tags" classList={{ named: whose() !== "" }}>
          <Show when={colour()}>
            {(background) => (
              <span class="or-channel whole-lines">
                <i style={{ background: background() }} />
                <span>{orderChannelLabels()[props.entry.channel]}</span>
              </span>
            )}
          </Show>
          <Show when={whose()}>
            <b class="one-line">{whose()}</b>
          </Show>
        </p>
      </Show>
    </>
  );
}
