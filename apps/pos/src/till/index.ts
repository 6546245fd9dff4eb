// What the till offers the app. No room imports it.
import { lazyView } from "#ui/lazy.tsx";

export const TillScreen = lazyView(
  async () => (await import("./screen/till-screen.tsx")).TillScreen,
  ["till"],
);
