// What one order's change costs a screen that holds a year of orders, and how much of the screen it wakes.
import { bundledScreen } from "./bundled-screen.ts";
import { type Benchmark, compare, repeated } from "./measure.ts";

const mirror: Benchmark = async function* () {
  const { screenHolding } = await bundledScreen();
  const busy = screenHolding(10_000);
  const quoting = (screen: typeof busy) => () => {
    screen.receivePatch();
    return screen.quote();
  };
  yield await compare(
    repeated("a patch of one order and its ticket, 10,000 held", busy.receivePatch),
    repeated("100 held", screenHolding(100).receivePatch),
    { atMost: 1.5 },
  );
  yield await compare(
    repeated("that patch and a promise quote after it, 10,000 held", quoting(busy)),
    repeated("100 held", quoting(screenHolding(100))),
    { atMost: 1.5 },
  );
  // One for the order and one for its ticket; fewer would mean that nothing is listening.
  for (const [name, receive] of [
    ["that patch", busy.receivePatch],
    ["a whole state with that change", busy.receiveState],
  ] as const) {
    const value = busy.redrawsOf(receive);
    if (value < 2) throw new Error(`The screen missed ${name}`);
    yield { name: `redrawn by ${name}`, value, unit: "rows", atMost: 2 };
  }
};

export default mirror;
