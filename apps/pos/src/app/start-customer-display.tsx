// The second screen. The till's window feeds it, so it has no agent link, routes or overlays.
import { render } from "solid-js/web";
import { CustomerDisplay } from "../kitchen/index.ts";

export function start(root: HTMLElement): void {
  render(() => <CustomerDisplay />, root);
}
