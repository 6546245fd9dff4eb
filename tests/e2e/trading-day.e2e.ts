// One day in the demo restaurant, from the first sign-in to the printed flash and the next day's opening.
import { expect, test } from "vitest";
import { staff } from "../../demo/store/staff.ts";
import { approveAsManager, key, press, pressUnfolding, sees, signIn, typePin } from "./cashier.ts";
import { openDeviceMenu } from "./device-menu.ts";
import { useApp } from "./harness.ts";

const app = useApp();
const { casual: cashier, manager } = staff;

test("a cashier sells, a manager corrects and closes, and the flash says what was rung up", async () => {
  const { agent, store, printer } = await app.restaurant({ morning: false });
  const till = await app.open("/");
  const dialog = (name: string | RegExp) => till.getByRole("dialog", { name });
  const topBar = till.locator(".topbar");
  const recorded = (type: string) => store.log.filter((event) => event.type === type).map(({ data }) => data);

  async function sellBrownie(tender: "Cash" | "Card"): Promise<void> {
    const slips = printer.printed.length;
    await press(till, "Desserts");
    await press(till.locator(".till-main"), /^Chocolate Brownie/);
    await press(till, /^Pay.*39/);
    await press(till, tender);
    await press(till, /^(Take cash|Card) R39/);
    await expect.poll(() => printer.printed.length).toBe(slips + 1);
  }

  await press(till, "Open trading day");
  await press(dialog("Sign in to sell"), "Clock in");
  await typePin(dialog("Time clock"), cashier);
  await sees(till, "Not clocked in");
  await till.waitForTimeout(330);
  await press(dialog("Time clock"), "Clock in");
  await press(till, "Start shift");
  await sellBrownie("Cash");
  await till.reload();
  await sellBrownie("Card");
  await sellBrownie("Cash");
  expect(recorded("OrderOpened")).toMatchObject(Array(3).fill({ server: cashier.name }));

  await pressUnfolding(topBar, "Orders");
  await key(dialog("Orders"), "Tender").first().click();
  await approveAsManager(till, manager.pin);
  await press(till, "QR");
  await press(till, "Rang the wrong tender");
  await press(till, `Correct · approved by ${manager.name}`);
  await sees(till, "R39.00 corrected to qr");
  expect(recorded("TenderCorrected")).toMatchObject([{ by: cashier.name, approved_by: manager.name }]);

  await press(topBar, /Sign out$/);
  await signIn(till, manager);
  await pressUnfolding(topBar, "Close day");
  await press(till, "Cash up");
  await press(till, /^Cash drawer/);
  await press(till, /^Cash up/);
  await till.getByRole("textbox", { name: "R10", exact: true }).fill("53");
  await till.getByRole("textbox", { name: "100c", exact: true }).fill("9");
  await press(till, "Close the shift");
  await sees(till, "Drawer cashed up");
  await till.keyboard.press("Escape");
  await press(dialog(/^Stock/), "Close");
  await press(dialog("Opening float for this till"), "Close day");
  await press(till, "Clock them out now");
  await sees(till, "Everything is done");

  // The link goes as the agent closes the day, and takes the answer with it.
  agent.loseNextAnswer();
  await press(dialog(/^Close trading day/), "Close day");
  await expect.poll(() => recorded("DayClosed")).toMatchObject([{ closed_by: manager.name }]);
  agent.dropLinks();
  await sees(till, /^Trading day .* closed/);
  const card = till.getByRole("region", { name: /^Day .* closed/ });
  expect(await card.innerText()).toMatch(
    /R117.00\s+Orders\s+3\s.*Cash\s+R39.00\s+Card\s+R39.00\s+QR\s+R39.00/s,
  );
  await press(card, "Print again");
  await sees(till, "Flash printed");
  const [atClose, again] = printer.printed.slice(3);
  expect(atClose).toMatch(/Net sales +R117.00/);
  expect(again).toBe(atClose);

  await press(till, "New day");
  await press(till, "Start shift");
  await sellBrownie("Cash");
  expect(agent.commands("closeDay")).toHaveLength(1);
});

test("an enrolled face signs in, and a session that the agent has ended brings the gate back", async () => {
  const { agent, readers, store } = await app.restaurant();
  const till = await app.open("/");
  await signIn(till, manager);
  await press(await openDeviceMenu(till), "Staff faces…");
  await press(till.getByRole("listitem").filter({ hasText: cashier.name }), "Enrol");
  await till.getByRole("checkbox", { name: /agrees/ }).check();
  await press(till, "Start");
  for (const capture of [1, 2, 3]) {
    await sees(till, `Capture ${capture} of 3`);
    await press(till, "Simulate a capture");
  }
  await sees(till, `consent recorded by ${manager.name}`);
  expect(store.log.at(-1)).toMatchObject({
    type: "FaceConsent",
    data: { staff: cashier.id, action: "given" },
  });

  await till.reload();
  agent.model.sessions?.end?.(String(agent.commands("faceEnroll")[0]?.operator_session));
  await press(till, "Desserts");
  await press(till, /^Chocolate Brownie/);
  await sees(till, "Or look at the camera");
  readers.face.present(manager.id);
  await sees(till, "Not recognised");
  await press(till, cashier.name);
  await sees(till, `Selling as ${cashier.name}`);
});
