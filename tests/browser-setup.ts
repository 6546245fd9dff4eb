// A component under test stands without the app, so it gets nothing from the rooms above it.
import { beforeEach } from "vitest";
import { handDown } from "#frame/needs.ts";

const Nothing = () => null;

handDown({
  openWebTillLink: () => Promise.reject(new Error("There is no web till in a component test")),
  DeviceMenu: Nothing,
  UnlockedBanner: Nothing,
  openPrinters: () => undefined,
  WebTillMore: Nothing,
});

// The page rests after a press and ignores a finger that drums on, so one test's last press must be over
// before the next test's first. The timer is taken here, before any test fakes it.
const restMs = 330;
const startTimer = setTimeout.bind(window);
let pressed = false;
for (const type of ["pointerdown", "keydown"]) window.addEventListener(type, () => (pressed = true), true);

beforeEach(async () => {
  if (pressed) await new Promise((rested) => startTimer(rested, restMs));
  pressed = false;
});
