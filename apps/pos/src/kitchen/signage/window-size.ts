/*
 * Gives the window's inner size as a signal, measured at creation and again when the window is
 * resized.
 */
import { type Accessor, createSignal } from "solid-js";
import { listenToWindow } from "#ui/listen.ts";

export function createWindowSize(): Accessor<{ w: number; h: number }> {
  const measure = () => ({ w: window.innerWidth, h: window.innerHeight });
  const [size, setSize] = createSignal(measure());
  listenToWindow("resize", () => setSize(measure()));
  return size;
}
