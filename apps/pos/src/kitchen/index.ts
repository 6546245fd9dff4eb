// What the kitchen room offers. All of it is lazy: the customer display must load nothing that knows of agents.
import { lazyView } from "#ui/lazy.tsx";

export const KitchenDisplay = lazyView(
  async () => (await import("./display/kitchen-display.tsx")).KitchenDisplay,
  [],
);
export const MenuBoard = lazyView(async () => (await import("./menu-board/menu-board.tsx")).MenuBoard, []);
export const CustomerDisplay = lazyView(
  async () => (await import("./customer-display/page.tsx")).CustomerDisplay,
  [],
);
export const CustomerDisplayFeed = lazyView(
  async () => (await import("./customer-display/customer-display-feed.tsx")).CustomerDisplayFeed,
  ["till"],
);
export const CustomerDisplaySection = lazyView(
  async () => (await import("./customer-display/section.tsx")).CustomerDisplaySection,
  ["till"],
);
