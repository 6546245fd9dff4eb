// Effects that belong to no component, and live as long as the page. An error that nobody catches in one would stop
// whatever else was to be updated in the same moment, for good: the page then looks well and answers no press.
import { catchError, createRoot } from "solid-js";

/** Reported like any uncaught error, but only once all other updates are through. */
export function throwLater(failure: unknown): void {
  setTimeout(() => {
    throw failure;
  });
}

export function createLasting(effects: () => void): void {
  createRoot(() => catchError(effects, throwLater));
}
