// How the rows of screens.ts are used. Nothing is loaded before it is drawn or called.
import { type Component, lazy } from "solid-js";
import { failureText, translate } from "#core";
import { type Services, services, type ViewProps, views } from "./screens.ts";
import "./root/page-notice.css";

/** A view's code did not arrive. The browser remembers that until the page is loaded again. */
export class LoadFailure extends Error {}

/** False when this build lacks it, so that its key need not be shown. */
export function isOffered(name: keyof ViewProps | keyof Services): boolean {
  return name in views || name in services;
}

/** `const TimeClock = offeredView("TimeClock")`, at the top of a file. Without a row it draws nothing. */
export function offeredView<N extends keyof ViewProps>(
  name: N,
  absent: Component<ViewProps[N]> = () => null,
): Component<ViewProps[N]> {
  const load = views[name];
  if (!load) return absent;
  return lazy<Component<ViewProps[N]>>(async () => {
    const offers = await load().catch((failure) => Promise.reject(new LoadFailure(failureText(failure))));
    return { default: offers[name] };
  });
}

/** A view that fills the page, so its absence is said in words. */
export function offeredScreen<N extends keyof ViewProps>(name: N): Component<ViewProps[N]> {
  return offeredView(name, () => (
    <main class="page-notice">
      <p>{translate("This screen is not part of this app.")}</p>
    </main>
  ));
}

export async function offeredService<N extends keyof Services>(name: N): Promise<Services[N] | undefined> {
  const load = services[name];
  return load && (await load())[name];
}
