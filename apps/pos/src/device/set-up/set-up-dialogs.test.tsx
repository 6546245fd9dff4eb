import { createSignal, Show } from "solid-js";
import { expect, test, vi } from "vitest";
import { page, userEvent } from "vitest/browser";
import { testStaff } from "#core/testing";
import { key, press, testStore } from "#test-store";
import { PrintersDialog } from "../printers/printers-dialog.tsx";
import { CardTerminalDialog } from "../terminal/card-terminal-dialog.tsx";

const sees = (text: string) => expect.element(page.getByText(text, { exact: true })).toBeVisible();
const counter = { id: "Counter", kind: "network", host: "10.0.0.7", port: 9101, receipt: true };

function showPrinters(printers = [counter]) {
  const onClose = vi.fn();
  const store = testStore({
    staff: testStaff,
    status: { printers: [{ id: "Counter", online: true }] },
    handlers: { printerSetup: () => ({ printers, kinds: ["network"] }), savePrinters: () => ({}) },
  });
  store.render(() => <PrintersDialog approver="Sam" onClose={onClose} />);
  return { store, onClose };
}

test.each([
  ["printerSetup", PrintersDialog],
  ["terminalSetup", CardTerminalDialog],
] as const)(
  "a dialog whose %s fails says so and closes, so that it can be opened again",
  async (name, Dialog) => {
    const store = testStore({ staff: testStaff });
    const onClose = vi.fn();
    store.refuse(name, `${name} is busy`);
    store.render(() => <Dialog onClose={onClose} />);
    await store.approve("9999");
    await sees(`${name} is busy`);
    await expect.poll(() => onClose).toHaveBeenCalledOnce();
  },
);

test("edits outlast a cancelled approval and Escape, and the manager who approves stays the approver", async () => {
  const { store, onClose } = showPrinters();
  await sees("Ready");
  await userEvent.fill(page.getByLabelText("Port"), "");
  await sees("Not saved");
  store.handle("testDrawer", ({ approval }) => approval ?? Promise.reject(new Error("Manager approval")));
  await press("Open drawer");
  await sees("Opening the cash drawer needs a manager.");
  await userEvent.keyboard("{Escape}");
  await sees("Not approved");
  await userEvent.keyboard("{Escape}");
  await sees("Leave without saving?");
  await userEvent.keyboard("{Escape}");
  await expect.element(key("Keep editing")).not.toBeInTheDocument();

  await press("Open drawer");
  await store.approve("9999");
  await sees("Drawer kick sent");
  const release = store.hold("savePrinters");
  store.refuse("printerSetup", "The agent is busy");
  await press("Save");
  await expect.element(page.getByLabelText("Printer name")).toBeDisabled();
  release();
  await sees("Printers saved");
  expect(page.getByText("Not saved").query()).toBeNull();
  const { port, ...withoutPort } = counter;
  expect(store.commands("savePrinters")).toEqual([
    { printers: [withoutPort], approved_by: "Max", approval: expect.any(String) },
  ]);
  expect(onClose).not.toHaveBeenCalled();
});

test("what the port field marks is neither saved nor tried as another port", async () => {
  const { store } = showPrinters();
  await userEvent.fill(page.getByLabelText("Port"), "91000");
  await sees("Not saved yet");
  for (const name of ["Save", "Test print", "Open drawer"]) await expect.element(key(name)).toBeDisabled();
  await userEvent.fill(page.getByLabelText("Port"), "9102");
  await press("Save");
  await expect.poll(() => store.commands("savePrinters")).toMatchObject([{ printers: [{ port: 9102 }] }]);
});

test("the button that removed a printer is not the next one's, which a second tap would remove too", async () => {
  showPrinters([counter, { ...counter, id: "Bar" }]);
  const remove = key("Remove").first();
  await expect.element(remove).toBeEnabled();
  const pressed = remove.element();
  await remove.click();
  await expect.poll(() => page.getByLabelText("Printer name").elements()).toHaveLength(1);
  expect(pressed.isConnected).toBe(false);
});

test("a terminal's serial number shows only beside the address that was tested", async () => {
  const terminalSetup = () => ({ device_ip: "10.0.0.8", device_port: 0, key_set: true, other: false });
  const store = testStore({
    handlers: { terminalSetup, testTerminal: () => ({ serial: "S1" }), saveTerminal: () => ({}) },
  });
  store.render(() => <CardTerminalDialog approver="Max" onClose={vi.fn()} />);
  const release = store.hold("testTerminal");
  await press("Test connection");
  await userEvent.fill(page.getByLabelText("Terminal IP address"), " 10.0.0.9 ");
  release();
  await expect.element(key("Test connection")).toBeEnabled();
  expect(page.getByText("S1").query()).toBeNull();
  await press("Test connection");
  await sees("Terminal S1");
  expect(store.commands("testTerminal").at(-1)).toEqual({ device_ip: "10.0.0.9", device_port: 6565 });

  await userEvent.fill(page.getByLabelText("Port"), "70000");
  for (const name of ["Save", "Test connection"]) await expect.element(key(name)).toBeDisabled();

  await press("Remove");
  await sees("Card terminal removed");
  expect(store.commands("saveTerminal")).toEqual([{ enabled: false, approved_by: "Max" }]);
});

test("a card batch that fails to settle is heard of after the dialog was closed", async () => {
  const terminalSetup = () => ({ device_ip: "10.0.0.8", key_set: true, other: false });
  const store = testStore({ handlers: { terminalSetup } });
  const [open, setOpen] = createSignal(true);
  store.render(() => (
    <Show when={open()}>
      <CardTerminalDialog approver="Max" onClose={() => setOpen(false)} />
    </Show>
  ));
  store.refuse("settleTerminal", "The bank did not answer");
  const release = store.hold("settleTerminal");
  await press("Settle the day (card batch)");
  await userEvent.keyboard("{Escape}");
  await expect.element(page.getByRole("dialog")).not.toBeInTheDocument();
  release();
  await sees("The bank did not answer");
});
