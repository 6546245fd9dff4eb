// Selling by barcode in the built app: with a scanner that types, and with a camera that films a real code.
import { mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterAll, expect, test } from "vitest";
import type { StandInAgent } from "../../demo/store-agent.ts";
import { key, openTill, press, scan, sees } from "./cashier.ts";
import { useApp } from "./harness.ts";

/**
 * Barcodes reach the till as typed keys or through Chromium's fake camera, and the tests compare
 * the SKUs in the agent's orders with what was scanned. The film is drawn and written while the
 * module loads, because its path is part of the browser's arguments. Commands can also be run on
 * the agent directly, which the last test uses to put a ticket in the kitchen.
 */
const [can, bottle, water] = ["6009990000018", "6009990000025", "6009990000032"];

/** The can's code as EAN-13, a 1 for each dark module. */
const barsOfCan =
  "10100011010100111001011100101110001011000110101010111001011100101110010111001011001101001000101";

/** One still frame, in the raw video format that Chromium's fake camera plays. */
function filmOf(bars: string): Buffer {
  // The picture is 160 modules wide. The 95 of the code start after 32 light ones, at pixel 128,
  // and end at pixel 508, which leaves 33 light ones on the right. Positions outside the string
  // read as undefined and so come out light.
  const [width, height, module, margin] = [640, 480, 4, 32];
  const row = Array.from({ length: width }, (_, x) =>
    bars[Math.floor(x / module) - margin] === "1" ? 20 : 230,
  );
  // Brightness comes first: alloc repeats the one row down the picture, which makes upright bars.
  // The two colour planes follow, each a quarter of the size, with 128 for no colour.
  return Buffer.concat([
    Buffer.from(`YUV4MPEG2 W${width} H${height} F10:1 Ip A1:1 C420jpeg\nFRAME\n`),
    Buffer.alloc(width * height, Buffer.from(row)),
    Buffer.alloc((width * height) / 2, 128),
  ]);
}

const folder = mkdtempSync(join(tmpdir(), "korvu-camera-"));
const film = join(folder, "can.y4m");
// Written synchronously, so the file is complete before a browser is started with its path.
writeFileSync(film, filmOf(barsOfCan));
afterAll(() => rmSync(folder, { recursive: true }));

const app = useApp({
  browserArgs: [
    "--use-fake-ui-for-media-stream",
    "--use-fake-device-for-media-stream",
    `--use-file-for-fake-video-capture=${film}`,
  ],
});

const skusByOrder = (agent: StandInAgent) =>
  Object.values(agent.store.state().orders).map(({ lines }) => lines.map(({ item }) => item.sku));

test("scans in quick succession make one order, in their order; none counts under a sheet", async () => {
  const { agent, page } = await openTill(app);
  // All keys at once: a test machine that stalls between two of them would not be a scanner.
  await press(page, /^Margherita/);
  // This water must be refused, not kept for later: the order expected below has a single one,
  // from the last scan.
  await scan(page, water);
  await sees(page, "Save or close what is open first.");
  await press(page.getByRole("dialog"), "Close");

  // Slow answers make the next codes arrive while earlier ones are still under way. The unknown
  // 999 among them must neither stop nor reorder the rest.
  agent.delayMs = 300;
  for (const code of [bottle, "999", can, can, water]) await scan(page, code);
  await page.getByText("No menu item has barcode 999").waitFor();
  await expect
    .poll(() => skusByOrder(agent))
    .toEqual([["DR-COKE2L", "DR-COKE330", "DR-COKE330", "DR-WATER"]]);
});

test("the camera reads with the library, which is refused when altered and tried again next time", async () => {
  const device = await app.device({ touch: true });
  // A till that was never idle has not fetched the library ahead.
  await device.addInitScript("window.requestIdleCallback = () => 0");
  const { agent, page } = await openTill(app, {}, device);
  await key(page, "Scan").waitFor();
  // Without the browser's own detector the page has to load the library.
  await page.evaluate(() => Reflect.deleteProperty(window, "BarcodeDetector"));
  // The replacement is served once only, so the second attempt gets the real file.
  await page.route("**/index.min-*.js", (route) => route.fulfill({ body: "window.ZXing = {}" }), {
    times: 1,
  });

  await press(page, "Scan");
  await page.getByText("The camera scanner needs the internet the first time.").waitFor();
  await press(page, "Done");

  await press(page, "Scan");
  await page.getByText("Coke 330ml added").waitFor();
  // The stream is held from here on, as the video element may be gone once the sheet is closed. An
  // inactive stream at the end shows that the camera was released.
  const camera = await page.locator("video").evaluateHandle((video: HTMLVideoElement) => video.srcObject);
  await press(page.getByRole("dialog"), "Done");
  // Only the first line is checked; how often the still picture is read stays open.
  expect(skusByOrder(agent)[0]?.[0]).toBe("DR-COKE330");
  expect(await camera.evaluate((stream) => stream instanceof MediaStream && stream.active)).toBe(false);
});

test("a removed device takes neither a scan nor the bump bar", async () => {
  const { agent, page: till } = await openTill(app);
  const kitchen = await app.open(`/kds?agent=${agent.port}`);
  await key(till, /^Margherita/).waitFor();
  await scan(till, bottle);
  // The order exists only once the scanned line has arrived, and its id is needed next.
  await expect.poll(() => skusByOrder(agent)[0]).toHaveLength(1);
  const [order_id = ""] = Object.keys(agent.store.state().orders);
  await agent.run("addLine", { order_id, line: { sku: "SD-CHIPS" } });
  await agent.run("sendOrder", { order_id });
  await kitchen.locator(".kds-ticket").first().waitFor();

  agent.setStatus({ removed: true });
  // Both screens must show the block before any input is tried, or a scan could still count
  // rightfully.
  for (const page of [till, kitchen]) await page.getByRole("alertdialog").waitFor();
  await scan(till, water);
  for (const name of ["ArrowDown", "Enter"]) await kitchen.keyboard.press(name);

  agent.setStatus({ removed: undefined });
  await till.getByRole("alertdialog").waitFor({ state: "detached" });
  await scan(till, can);
  // The can proves that scanning works again, and the missing water that its scan was dropped and
  // not merely delayed.
  await expect.poll(() => skusByOrder(agent)[0]).toEqual(["DR-COKE2L", "SD-CHIPS", "DR-COKE330"]);
  expect(agent.commands("bumpTicket")).toEqual([]);
});
