// The address on a map, with a pin to drag to the door. Without a map, a link stands in its place.
import { createEffect, createSignal, onCleanup, Show } from "solid-js";
import { translate } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { createLatest } from "#ui/latest.ts";
import {
  createMap,
  latLngOf,
  loadGoogleMaps,
  type Maps,
  type MapView,
  type Marker,
  mapsSearchLink,
  onMapsKeyRefused,
  type Position,
} from "./google-maps.ts";

/**
 * One effect follows `at`: the first run that has a position loads Google Maps and draws, and
 * later runs only move the marker and view kept in `drawn`. A click or a drag goes out through
 * `onMove`, and the new place comes back as `at`. A failed load, a refused key or a till that is
 * offline at mount sets `failed`, which nothing here resets, so the link then stays until the next
 * mount.
 */
const streetZoom = 16;

export function MapPin(props: { at: Position | undefined; onMove: (to: Position) => void }) {
  const [failed, setFailed] = createSignal(!navigator.onLine);
  const latest = createLatest();
  let element: HTMLDivElement | undefined;
  let drawn: { map: MapView; marker: Marker } | undefined;
  onCleanup(onMapsKeyRefused(() => setFailed(true)));
  onCleanup(() => drawn?.marker.setMap(null));

  function draw(maps: Maps, within: HTMLElement, position: Position): void {
    const map = createMap(maps, within, position, streetZoom);
    map.addListener("click", ({ latLng }) => latLng && props.onMove(latLngOf(latLng)));
    const marker = new maps.Marker({ map, position, draggable: true });
    marker.addListener("dragend", () => props.onMove(latLngOf(marker.getPosition())));
    drawn = { map, marker };
  }

  createEffect(() => {
    const { at } = props;
    // Begun before the early return, so a run without a position also outdates a load under way.
    // If the address changes from A to B during loading, only B's run may draw.
    const isLatest = latest.begin();
    if (!at || failed()) return;
    if (!drawn) {
      // An error thrown while drawing reaches the same `catch` as a failed load, so it brings up
      // the link too.
      loadGoogleMaps(agentStore.status?.maps_key, 6000)
        .then((maps) => isLatest() && element && draw(maps, element, at))
        .catch(() => setFailed(true));
      return;
    }
    drawn.marker.setPosition(at);
    drawn.map.setCenter(at);
    // Only ever zooms in: a view at 12 goes to 16, while one that the cashier brought to 19 stays
    // there.
    if ((drawn.map.getZoom() ?? 0) < streetZoom) drawn.map.setZoom(streetZoom);
  });

  return (
    <>
      <div class="customer-wide" hidden={!props.at || failed()}>
        <div
          ref={element}
          class="customer-map"
          role="application"
          aria-label={translate("Map: drag the pin to the exact spot")}
        />
        <p class="aside">{translate("Drag the pin to the exact gate or door if needed.")}</p>
      </div>
      <Show when={props.at && failed()}>
        <p class="aside customer-wide">
          {translate("Pin set from the address.")}{" "}
          <a href={mapsSearchLink(props.at)} target="_blank" rel="noopener noreferrer">
            {translate("Check it in Google Maps")}
          </a>
        </p>
      </Show>
    </>
  );
}
