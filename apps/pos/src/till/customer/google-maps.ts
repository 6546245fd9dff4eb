// Loads the Google Maps script once per key. A refused key stays refused until the page reloads.
import { mapScriptUrl, mapSearchUrl } from "#native/build-settings.ts";

export interface Position {
  lat: number;
  lng: number;
}
interface MapPoint {
  lat(): number;
  lng(): number;
}

export interface MapView {
  addListener(event: "click", listener: (click: { latLng?: MapPoint }) => void): unknown;
  setCenter(at: Position): void;
  getZoom(): number | undefined;
  setZoom(zoom: number): void;
}

export interface Marker {
  addListener(event: "dragend", listener: () => void): unknown;
  getPosition(): MapPoint;
  setPosition(at: Position): void;
  setMap(map: MapView | null): void;
}

/**
 * Map and Marker can be missing until importLibrary has fetched their libraries, so loadGoogleMaps
 * checks for both before it takes window.google.maps as ready.
 */
export interface Maps {
  Map: new (element: HTMLElement, options: object) => MapView;
  Marker: new (options: { map: MapView; position: Position; draggable: boolean }) => Marker;
  importLibrary?(name: string): Promise<unknown>;
}

declare global {
  interface Window {
    google?: { maps?: Maps };
    gm_authFailure?: () => void;
  }
}

const refusal = "Google Maps refused this site's key";
const refusalListeners = new Set<() => void>();
/**
 * Nothing sets it back to false, so later loads fail at once without another script.
 */
let refused = false;
let pending: { key: string; load: Promise<Maps> } | undefined;

/**
 * Returns the function that removes the listener. A refusal from before the call is not reported
 * here; loadGoogleMaps rejects instead.
 */
export function onMapsKeyRefused(listener: () => void): () => void {
  refusalListeners.add(listener);
  return () => refusalListeners.delete(listener);
}

/**
 * Adds the script tag and settles once, by whichever comes first: the callback, a script error,
 * the timeout or a refusal. After that a refusal can no longer reject the promise, so onRefused is
 * what still gets the news out.
 */
function injectMapsScript(
  scope: Window,
  key: string,
  timeoutMs: number,
  callback: string,
  onRefused: () => void,
): Promise<Maps> {
  let timer: number;
  return new Promise<Maps>((resolve, reject) => {
    timer = scope.setTimeout(() => reject(new Error("The map took too long to load")), timeoutMs);
    // It stays in place: a key may be refused after the map has been drawn.
    scope.gm_authFailure = () => {
      onRefused();
      reject(new Error(refusal));
    };
    async function library(): Promise<Maps> {
      const maps = scope.google?.maps;
      if (!maps) throw new Error("The map could not load (offline?)");
      await Promise.all([maps.importLibrary?.("maps"), maps.importLibrary?.("marker")]);
      return maps;
    }
    // The script calls this global by name, so it has to exist before the tag is added.
    Object.assign(scope, { [callback]: () => library().then(resolve, reject) });
    const script = scope.document.createElement("script");
    script.async = true;
    script.src = `${mapScriptUrl}?key=${encodeURIComponent(key)}&v=weekly&loading=async&callback=${callback}`;
    script.onerror = () => reject(new Error("The map could not load (offline?)"));
    scope.document.head.append(script);
  }).finally(() => scope.clearTimeout(timer));
}

export async function loadGoogleMaps(key: string | undefined, timeoutMs = 12_000): Promise<Maps> {
  if (!key) throw new Error("No map key");
  // Checked before the objects on window, which are still there after a refusal.
  if (refused) throw new Error(refusal);
  const present = window.google?.maps;
  if (present?.Map && present.Marker) return present;
  // Callers with the same key share one load while it is running, and so one script tag.
  if (pending?.key === key) return pending.load;
  const load = injectMapsScript(window, key, timeoutMs, "__korvuMapsReady", () => {
    refused = true;
    for (const listener of refusalListeners) listener();
  });
  pending = { key, load };
  // A failed load is dropped so that the next call can try again. The comparison spares a newer
  // load for another key. Callers still get the rejection through load itself.
  load.catch(() => {
    if (pending?.load === load) pending = undefined;
  });
  return load;
}

export function createMap(
  maps: Maps,
  element: HTMLElement,
  center: Position,
  zoom: number,
  options: object = {},
): MapView {
  const bare = {
    streetViewControl: false,
    mapTypeControl: false,
    fullscreenControl: false,
    clickableIcons: false,
  };
  // The caller's options come last and so can override any default, even center and zoom.
  return new maps.Map(element, { center, zoom, ...bare, gestureHandling: "greedy", ...options });
}

/**
 * Rounds to six decimals and drops trailing zeros: 1.23456789 and 2.5 become "1.234568,2.5".
 * Without a position the query is empty.
 */
export function mapsSearchLink(at: Position | undefined): string {
  const query = at ? [at.lat, at.lng].map((degrees) => Number(degrees.toFixed(6))).join(",") : "";
  return `${mapSearchUrl}?api=1&query=${encodeURIComponent(query)}`;
}

export const latLngOf = (point: MapPoint): Position => ({ lat: point.lat(), lng: point.lng() });
