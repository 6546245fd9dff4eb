// What the guests look at: the menu over the counter ("board1"), an upright screen in the window, the pickup
// point, and a wall of two screens. A board is one of them by `/board?screen=<id>`.
import {
  addDays,
  type BoardLayout,
  type Catalog,
  type MediaSource,
  type SceneCell,
  type SignageConfig,
  type TrainingTip,
  type WallDesign,
  zonedTimeToEpoch,
} from "#core";

/**
 * Joins the path for everything the boards show, so moving the media folder is a change to this
 * one line.
 */
const hosted = (file: string) => `/media/${file}`;

/**
 * `name` comes without its extension: `picture("poster", 1920, 1080)` gives the file `poster.webp`
 * at `/media/poster.webp`. The width and height are passed on as given and not read from the
 * picture, so a new picture needs its real size here.
 */
function picture(name: string, w: number, h: number): MediaSource {
  return { file: `${name}.webp`, url: hosted(`${name}.webp`), mime: "image/webp", w, h };
}

const poster = picture("poster", 1920, 1080);
/**
 * Shared by the counter board and the wall's "oven" scene. The clip runs 4000 ms and that scene
 * 8000 ms, so the scene lasts two lengths of it.
 */
const ovenVideo = {
  file: "oven.webm",
  url: hosted("oven.webm"),
  mime: "video/webm",
  w: 1280,
  h: 720,
  duration_ms: 4000,
};

export const trainingTips: TrainingTip[] = [{ url: hosted("slicing.webm"), title: "Eight even slices" }];

/** By sku or deal id. There are more pizzas than pictures. */
const pictureNames: Record<string, string> = {
  "PZ-MARG": "margherita",
  "PZ-REG": "regina",
  "PZ-HAW": "avo",
  "PZ-PEP": "pepperoni",
  "PZ-BBQ": "biltong",
  "PZ-VEG": "garden",
  "PZ-MEX": "garden",
  "PZ-4CH": "margherita",
  "PZ-MEAT": "pepperoni",
  "PZ-CHM": "regina",
  "PZ-BAF": "avo",
  "PZ-TIK": "biltong",
  "D-FAMILY": "feast",
};

/**
 * Returns copies and leaves the catalog it was given untouched. A catalog without deals comes back
 * with an empty list of them. `storeCatalog` spreads the result after the mock's menu, so these
 * two lists replace the plain ones.
 */
export function illustrated({ products, deals = [] }: Catalog): Pick<Catalog, "products" | "deals"> {
  // An id without a picture gives an empty object, not `image: undefined`, so the spread leaves
  // whatever image the product already had. "PZ-MEX" gives `/media/garden.webp`, the same picture
  // as "PZ-VEG".
  const image = (id: string) => (pictureNames[id] ? { image: hosted(`${pictureNames[id]}.webp`) } : {});
  return {
    products: products.map((product) => ({ ...product, ...image(product.sku) })),
    deals: deals.map((deal) => ({ ...deal, ...image(deal.id) })),
  };
}

/**
 * Used twice by `boardSettings`: as it stands, and with one more region in front for the feast
 * week, so an edit here shows in both.
 */
const counter: BoardLayout = {
  id: "counter",
  name: "Over the counter",
  template: "menu",
  rotate_s: 8,
  regions: [
    { id: "pizzas", kind: "category", ref: "pizzas", dwell_s: 10 },
    { id: "family", kind: "deal", ref: "D-FAMILY" },
    { id: "two-large", kind: "deal", ref: "D-2L199" },
    { id: "lunch", kind: "deal", ref: "D-LUNCH" },
    { id: "sides", kind: "category", ref: "sides" },
    { id: "drinks", kind: "category", ref: "drinks" },
    { id: "desserts", kind: "category", ref: "desserts", schedule: { from: "11:00", to: "23:00" } },
    { id: "poster", kind: "image", src: poster },
    { id: "oven", kind: "video", src: ovenVideo, loop: true },
    { id: "orders", kind: "orders" },
    { id: "tips", kind: "tips" },
    { id: "promotions", kind: "promo" },
    { id: "notice", kind: "text", text: "We deliver until ten" },
  ],
};

/**
 * The id is what the "window" screen names as its layout in `boardSettings`; the two must change
 * together.
 */
const shopWindow: BoardLayout = {
  id: "window",
  name: "In the window",
  template: "promo",
  orientation: "portrait",
  regions: [
    { id: "promotions", kind: "promo" },
    { id: "pizzas", kind: "category", ref: "pizzas" },
    { id: "family", kind: "deal", ref: "D-FAMILY" },
  ],
};

const pickup: BoardLayout = {
  id: "pickup",
  name: "Pickup point",
  template: "pickup",
  pickup: { first_name: true, avg_wait: true, chime: true },
};

/**
 * A sku without an entry in `pictureNames` falls back to a file named after the sku itself. Both
 * pizzas on the wall have one: "PZ-PEP" becomes `pepperoni.webp`.
 */
const pizza = (sku: string): SceneCell => ({
  kind: "media",
  sku,
  src: picture(pictureNames[sku] ?? sku, 480, 480),
  fit: "contain",
});

/**
 * The wall in `boardSettings` finds this design by its id. The scene durations add up to 30
 * seconds, and the "menu" scene has two cells for a wall two screens wide.
 */
const diningRoom: WallDesign = {
  id: "dining-room",
  scenes: [
    { id: "oven", kind: "span", duration_ms: 8000, cell: { kind: "media", src: ovenVideo } },
    {
      id: "menu",
      kind: "each",
      duration_ms: 8000,
      transition: { kind: "wipe", ms: 1200 },
      cells: [{ kind: "category", category: "pizzas" }, pizza("PZ-PEP")],
    },
    {
      id: "offer",
      kind: "sequence",
      duration_ms: 6000,
      step_ms: 1200,
      transition: { kind: "slide", ms: 800 },
      items: [{ kind: "brand" }, { kind: "price", sku: "PZ-MARG" }],
    },
    {
      id: "fly",
      kind: "fly",
      duration_ms: 8000,
      transition: { kind: "zoom", ms: 600 },
      fly: pizza("PZ-REG"),
    },
  ],
};

export function boardSettings(today: string, timezone: string): SignageConfig {
  const store = "store-1";
  // Local midnight, counted in calendar days from today and negative for the past. Adding days to
  // the date before converting keeps it at midnight even where the clocks change in between, which
  // adding multiples of 24 hours would not.
  const dayStart = (days: number) => zonedTimeToEpoch(addDays(today, days), "00:00", timezone);
  // Wraps a menu with the other layouts and the wall, so scheduled content is as complete as the
  // standing one and differs from it in the menu alone.
  const content = (menu: BoardLayout) => ({ layouts: [menu, shopWindow, pickup], walls: [diningRoom] });
  // `as const` keeps `kind` as the literal "image"; widened to a plain string it would no longer
  // fit the type of a region.
  const feastFirst = { id: "feast", kind: "image", src: picture("feast", 1000, 964) } as const;
  // The feast week runs from tomorrow's midnight to the midnight seven days later, so today still
  // shows the standing content. The promotion began a week ago and has three weeks to go, so it is
  // running from the start.
  return {
    screens: [
      { store, screen: "board1", layout: "counter" },
      { store, screen: "window", layout: "window" },
      { store, screen: "pickup", layout: "pickup" },
    ],
    walls: [
      {
        id: "dining-room",
        cols: 2,
        rows: 1,
        gap: { x: 0.02 },
        design: "dining-room",
        cells: [
          { screen: "wall-left", col: 0, row: 0 },
          { screen: "wall-right", col: 1, row: 0 },
        ],
      },
    ],
    content: content(counter),
    release: { id: "standing" },
    scheduled: [
      {
        id: "feast-week",
        from: dayStart(1),
        to: dayStart(8),
        release: { id: "feast-week" },
        content: content({ ...counter, fit: "contain", regions: [feastFirst, ...(counter.regions ?? [])] }),
      },
    ],
    promos: [
      {
        id: "kids",
        title: "Kids eat free on Sundays",
        body: "One small pizza with every large, from noon until four.",
        from: dayStart(-7),
        to: dayStart(21),
      },
    ],
  };
}
