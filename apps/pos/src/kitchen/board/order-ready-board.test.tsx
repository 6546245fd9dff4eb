/*
 * Drives a real shop's state through the mirror into a mounted board, then counts ready tiles,
 * fresh tiles and tones. The steps build on one another: each expected count includes the orders
 * of the steps before it.
 */
import { createSignal } from "solid-js";
import { expect, test, vi } from "vitest";
import { render } from "vitest-browser-solid";
import type { ReadyBoardSettings } from "#core";
import { till } from "#core/testing";
import { agentMirror } from "#frame/agent/mirrors.ts";
import "#ui/styles.css";
import { OrderReadyBoard } from "./order-ready-board.tsx";

const shop = till();
const tones = vi.spyOn(OscillatorNode.prototype, "start");
const count = (selector: string) => document.querySelectorAll(selector).length;

/**
 * The state is published once, after the loop, so all the orders reach the board together.
 */
function cook(orders: number, minutesAgo = 0): void {
  for (let made = 0; made < orders; made++) {
    shop.now = Date.now() - minutesAgo * 60_000;
    const order_id = shop.open({ channel: "counter" }, "CHIPS");
    shop.run("sendOrder", { order_id });
    shop.run("markOrderReady", { order_id });
  }
  agentMirror.replaceState(shop.state);
}

test("only numbers that become ready while the board is shown are called, and a slide is silent", async () => {
  const [opts, setOpts] = createSignal<ReadyBoardSettings>({ chime: true });
  const [slide, setSlide] = createSignal(false);
  render(() => (
    <div style={{ height: "100vh" }}>
      <OrderReadyBoard opts={opts()} slide={slide()} />
    </div>
  ));
  const called = () => [count(".or-tile.ready"), count(".fresh"), tones.mock.calls.length];

  // These became ready ten minutes ago; the longer show time brings them onto the board, but not
  // as news.
  cook(2, 10);
  setOpts({ chime: true, ready_s: 3600 });
  await expect.poll(called).toEqual([2, 0, 0]);
  cook(2);
  // Two orders in one update ring one chime, which is two tones.
  expect(called()).toEqual([4, 2, 2]);
  setSlide(true);
  cook(1);
  // A slide still marks the new number as fresh; only the sound is left out.
  expect(called()).toEqual([5, 3, 2]);
  expect(count(".or-head")).toBe(0);

  const promised_at = shop.now + 5 * 3_600_000;
  const order_id = shop.open({ channel: "counter", promised_at }, "CHIPS");
  shop.run("sendOrder", { order_id });
  agentMirror.replaceState(shop.state);
  // The order is marked ready by a clock 20 minutes back, and must still count as fresh.
  shop.now -= 20 * 60_000;
  shop.run("markOrderReady", { order_id });
  agentMirror.replaceState(shop.state);
  // The kitchen's clock is behind.
  await expect.poll(called).toEqual([6, 4, 2]);

  // The 6 from before and these 45 make 51. Until a tile with the remaining count exists, the sum
  // is not a number and polling goes on.
  cook(45);
  await expect
    .poll(() => Number(document.querySelector(".or-more")?.textContent) + count(".or-tile.ready"))
    .toBe(51);
});
