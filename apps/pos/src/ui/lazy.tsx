// Code that the first paint does without. Whatever is declared here is fetched as soon as the page is idle,
// because the page's server may be gone by the time somebody wants it.
import { type Component, createResource, Show } from "solid-js";
import { failureText, type ScreenKind } from "#core";

/** Code did not arrive. The browser remembers that until the page is loaded again. */
export class LoadFailure extends Error {}

/**
 * The screens that may need it; without this, the till alone. Having loaded the declaring file says nothing:
 * every screen loads the rooms' indexes, and "/" shows the till until the agent has named this device's role.
 */
type NeededOn = readonly ScreenKind[];

export const everyScreen: NeededOn = ["till", "kds", "board"];

const idleTimeoutMs = 1000;
const retryMs = 30_000;

let waiting = new Map<() => Promise<unknown>, NeededOn>();
let shownScreen: ScreenKind | undefined;
let fetching = false;

/** For what is no module, and has a loader of its own. */
export function fetchAhead(load: () => Promise<unknown>, neededOn: NeededOn = ["till"]): void {
  waiting.set(load, neededOn);
  void fetchWaiting();
}

/** `const loadMaps = lazyModule(() => import("./maps.ts"))`, at the top of a file. */
export function lazyModule<T>(load: () => Promise<T>, neededOn?: NeededOn): () => Promise<T> {
  const fetchCode = () => load().catch((failure) => Promise.reject(new LoadFailure(failureText(failure))));
  fetchAhead(fetchCode, neededOn);
  return fetchCode;
}

/** `const Clock = lazyView(async () => (await import("./clock.tsx")).Clock)`, at the top of a file. */
export function lazyView<P extends object>(
  load: () => Promise<Component<P>>,
  neededOn?: NeededOn,
): Component<P> {
  let loaded: Component<P> | undefined;
  const fetchView = lazyModule(async () => (loaded = await load()), neededOn);
  return (props) => {
    const [view] = createResource(() => loaded ?? fetchView());
    return (
      <Show when={view()} keyed>
        {(View) => <View {...props} />}
      </Show>
    );
  };
}

/** A lazy view that a sale cannot do without: a till fetches it ahead of those declared before it. */
export function urgentView<P extends object>(load: () => Promise<Component<P>>): Component<P> {
  const others = [...waiting];
  waiting = new Map();
  const view = lazyView(load);
  waiting = new Map([...waiting, ...others]);
  return view;
}

/** From now on, fetches all that this screen may need, and whatever that declares in turn. */
export function startFetchingAhead(screen: ScreenKind): void {
  shownScreen = screen;
  void fetchWaiting();
}

function nextWaiting(): (() => Promise<unknown>) | undefined {
  return [...waiting].find(([, neededOn]) => shownScreen && neededOn.includes(shownScreen))?.[0];
}

/** One at a time, so that no tap waits behind more than one file being compiled. */
async function fetchWaiting(): Promise<void> {
  if (fetching) return;
  fetching = true;
  for (let load = nextWaiting(); load; load = nextWaiting()) {
    const neededOn = waiting.get(load);
    waiting.delete(load);
    await idle();
    await load().catch((failure) => {
      console.warn("Code could not be fetched ahead", failure);
      // The line may have been down for a moment, and be gone for the evening when a sheet is wanted.
      setTimeout(fetchAhead, retryMs, load, neededOn);
    });
  }
  fetching = false;
}

function idle(): Promise<unknown> {
  return new Promise((resolve) => {
    // Safari has no idle callbacks.
    if (typeof requestIdleCallback === "function") requestIdleCallback(resolve, { timeout: idleTimeoutMs });
    else setTimeout(resolve, 100);
  });
}
