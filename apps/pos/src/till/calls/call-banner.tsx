// UNBUILT
// Tables that call for a waiter or the bill.
import type { JSX } from "solid-js";

export function CallBanner(): JSX.Element {
  return null;
}
