/*
 * Runs the receiving screen in a browser, against a test store whose server answers are scripted.
 * Each test calls open() for a new store and screen, picks a source by pressing its button, fills
 * in the form and then looks at the page, the stock on hand or the commands the store recorded.
 * Answers can be held back, refused or lost, so the order of steps matters: a hold or refusal is
 * set before the press that sends the command.
 */
import { expect, test, vi } from "vitest";
import { page, userEvent } from "vitest/browser";
import type { CommandArgs, CommandName } from "#core";
import { bakeryScan as scan, suppliedCatalog, testStaff } from "#core/testing";
import { introduceAgent } from "#frame/agent/mirrors.ts";
import { press, testStore } from "#test-store";
import { chooseFiles, scanBarcode } from "../../../../../tests/component/scanner.ts";
import { runWithApproval } from "../forms/office-run.ts";
import { createReceiving } from "./create-receiving.ts";
import { ReceiveStockScreen } from "./receive-stock-screen.tsx";

/**
 * The attachFile handler answers with this id, and the photo test expects it back as the
 * attachment of the receiveStock command.
 */
const fileId = "fedcba9876543210.pdf";
/**
 * An exact string keeps "Receive" from also matching longer button names that contain it; a RegExp
 * matches by its own anchors.
 */
const button = (name: string | RegExp) => page.getByRole("button", { name, exact: true });
/**
 * A function, so that each call makes a new File and Array.from can use it as its mapper to make
 * twelve.
 */
const pdf = () => new File(["%PDF"], "invoice.pdf", { type: "application/pdf" });

function open() {
  const store = testStore({
    catalog: suppliedCatalog,
    staff: testStaff,
    operator: "sam",
    handlers: {
      invoiceCaptures: () => [scan],
      // The page comes back as HTML instead of an image or a PDF, for the test that expects it to
      // get no link.
      invoicePage: () => ({ data: "data:text/html;base64,PHNjcmlwdD4=" }),
      // In cents per unit. The scan test sees "Bun up 50%" against these 200, which makes the
      // scanned price 300.
      invoiceRefs: () => ({ refs: { BUN: { prev_unit: 200 } } }),
      attachFile: () => ({ id: fileId }),
      discardInvoiceScan: () => {},
    },
  });
  const done = vi.fn();
  store.render(() => (
    <ReceiveStockScreen receiving={createReceiving()} run={runWithApproval()} done={done} />
  ));
  // Reads the till's own stock state. It gives undefined while the item has no row, so tests that
  // wait for a booking poll it.
  const onHand = (item: string) => store.till.state.stock?.rows.find(({ code }) => code === item)?.on_hand;
  return { store, done, onHand };
}

test("an invoice that differs needs a manager; the form outlasts Escape, a stray scan and a lost answer", async () => {
  const { store, done, onHand } = open();
  await press(/^Bakery PO-1 · 2 items/);
  scanBarcode("7012");
  await page.getByLabelText("Invoice total ex VAT (R)").fill("150");
  await expect.element(page.getByText(/^The invoice differs by R12.00/)).toBeVisible();

  await press("Receive");
  await expect.element(page.getByRole("dialog", { name: "Manager approval" })).toBeVisible();
  // The approval dialog is open now, so this scan must not reach the form behind it. The total
  // shows that: the lines came to R138.00 when R150.00 differed by R12.00, and 138 still matches
  // after this scan.
  scanBarcode("7012");
  await userEvent.keyboard("{Escape}");
  await page.getByLabelText("Invoice total ex VAT (R)").fill("138");
  await expect.element(page.getByText("Matches the invoice.")).toBeVisible();

  // The command is booked but its answer goes missing. The form must still finish once, and the
  // stock must not be booked twice.
  store.loseNextAnswer("receiveStock");
  await press("Receive");
  await expect.poll(() => done).toHaveBeenCalledOnce();
  // The order alone brings 24 buns, as the last test shows. The scan before the dialog added a
  // case of 12, which makes 36.
  expect([onHand("BUN"), onHand("PATTY")]).toEqual([36, 10]);
});

// Both kinds of source go through the same steps. The command in each row is what another till
// would send to record that same order or transfer.
test.each<[string, RegExp, CommandName, CommandArgs]>([
  ["an order", /^Bakery PO-1/, "receiveStock", { po_id: "po-1" }],
  [
    "a transfer",
    /^From Melville/,
    "transferStock",
    { direction: "in", transfer_id: "tr-1", other_store: "s2", operator_id: "max" },
  ],
])("%s that head office changes can be received, until another till has", async (_, source, name, args) => {
  const { store } = open();
  const { device, catalog } = store.till.agent;
  await press(source);
  // Head office no longer lists the order or the transfer, but that does not prove that it was
  // received. The form therefore warns and leaves Receive enabled.
  const inventory = { ...catalog.inventory, open_pos: [], incoming: [] };
  introduceAgent({ device, role: "till", catalog: { ...catalog, inventory } });
  await expect.element(page.getByText(/^Somebody may have recorded this already/)).toBeVisible();
  await expect.element(button("Receive")).toBeEnabled();
  // Now there is a record under the same po_id or transfer_id, so receiving again would book the
  // goods twice and the button has to close.
  store.till.run(name, { ...args, lines: [{ code: "BUN", qty: 24 }] });
  await expect.element(page.getByText(/^This order was received or changed meanwhile/)).toBeVisible();
  await expect.element(button("Receive")).toBeDisabled();
});

test("after a short delivery the whole order can come, and a form says what a count has put right", async () => {
  const { store, onHand } = open();
  store.till.run("receiveStock", { po_id: "po-1", lines: [{ code: "BUN", qty: 12 }] });
  const count = (qty: number, reason?: string) =>
    store.till.run("submitCount", { kind: "full", lines: [{ code: "BUN", qty, reason }] });
  // The first count agrees with the 12 buns received. The second finds 20 and gives a delivery as
  // the reason for the extra 8, which is what the note on the form refers to.
  count(12);
  count(20, "Delivery not recorded or wrong");
  await press(/^Bakery PO-1/);
  const cases = page.getByLabelText("Case");
  const note = page.getByText(/^The count of .* has already put this right: Bun\./);
  await expect.element(note).toBeVisible();
  // With no cases to book there is nothing the count could have put right already, so the note
  // goes away.
  await cases.fill("0");
  await expect.element(note).not.toBeInTheDocument();
  await cases.fill("2");
  await press("Receive");
  // The count left 20, and two cases of 12 come on top: 20 + 24 = 44. The note informs; it takes
  // nothing off the delivery.
  await expect.poll(() => onHand("BUN")).toBe(44);
});

test("a delivery waits for its photo, and only photos and PDFs are taken", async () => {
  const { store } = open();
  await press(/^Bakery PO-1/);
  await chooseFiles(new File(["MZ"], "setup.exe"));
  await expect.element(page.getByText("Not a photo")).toBeVisible();
  // Held before the file is chosen, so that the form can be seen while the upload is still under
  // way.
  const release = store.hold("attachFile");
  await chooseFiles(pdf());
  await expect.element(button("Receive")).toBeDisabled();
  release();
  await press("Receive");
  await expect.poll(() => store.commands("receiveStock")).toMatchObject([{ attachment: fileId }]);
});

test("a transfer is booked with the quantities that came", async () => {
  const { store, onHand } = open();
  await press(/^From Melville/);
  await page.getByLabelText("each").fill("0");
  // A transfer on which nothing came cannot be booked.
  await expect.element(button("Receive")).toBeDisabled();
  await page.getByLabelText("each").fill("5");
  await press("Receive");
  await expect.poll(() => onHand("COLA")).toBe(5);
  expect(store.commands("transferStock")).toMatchObject([{ transfer_id: "tr-1", other_store: "s2" }]);
});

test("a waiting scan's prices follow the supplier, and it can be removed without its lines", async () => {
  const { store } = open();
  await press(/^Bakery Invoice B-7 · 3 lines/);
  // A web page among the pages gets no link.
  await expect.element(page.getByLabelText("Invoice pages")).toHaveProperty("childElementCount", 0);
  // Pressing a finding opens the line it is about, which shows in the button to remove that line.
  await press(/^Bun: check the qty/);
  await expect.element(button("Remove the line")).toBeVisible();

  await page.getByLabelText("Supplier", { exact: true }).selectOptions("Depot");
  await page.getByLabelText("Invoice number").fill("B-8");
  await expect.element(button(/^Bun up 50%/).first()).toBeVisible();
  // toMatchObject also compares the length of the array, so exactly one request went out: for the
  // supplier just picked, with none for the changed invoice number.
  expect(store.commands("invoiceRefs")).toMatchObject([
    { supplier: "depot", po_id: "po-1", capture: scan.id },
  ]);

  await press(/remove the scan$/);
  await expect.element(button("Scan invoice")).toBeVisible();
  // The three lines read from the invoice stay on the form as ordinary lines after the scan itself
  // is gone.
  expect(page.getByRole("rowheader").elements()).toHaveLength(3);
  await press("Back");
  // The invoiceCaptures handler would still list this scan, so the screen itself has to leave out
  // one that was removed.
  await expect.element(page.getByText("Scanned invoices to receive")).not.toBeInTheDocument();
});

test("at most ten pages are read, and they are kept when the reading fails", async () => {
  const { store } = open();
  await press(/^Scan the invoice/);
  // Two more than the limit: the first press reads ten pages, and the camera button is closed
  // because no page can be added.
  await chooseFiles(...Array.from({ length: 12 }, pdf));
  await expect.element(button("Read 10 pages")).toBeEnabled();
  await expect.element(button("Take photos")).toBeDisabled();
  store.refuse("scanInvoice", "Head office is away");
  await press("Read 10 pages");
  await expect.element(page.getByText("Head office is away")).toBeVisible();

  store.handle("scanInvoice", () => scan);
  // No files are chosen again. The second reading works on the pages kept from the failed one, and
  // the link to page 10 shows that they all reach the form.
  await press("Read 10 pages");
  await expect.element(page.getByLabelText("Invoice number")).toHaveValue("B-7");
  await expect.element(page.getByRole("link", { name: "Open the PDF (page 10)" })).toBeVisible();
});

test("goods that came in by the invoice of an order are no longer expected", async () => {
  const { store, done } = open();
  await press(/^Delivery without an order/);
  await press("Scan invoice");
  await chooseFiles(pdf());
  // The reading has the id of the waiting scan and belongs to order po-1, although the delivery
  // was started without an order.
  store.handle("scanInvoice", () => ({ ...scan, totals: undefined }));
  await press("Read the invoice");
  await press("Receive");
  await expect.poll(() => done).toHaveBeenCalledOnce();
  await press("Back");
  // The order listed two items before. The one that came in by this invoice is no longer expected,
  // so one remains.
  await expect.element(button("Bakery PO-1 · 1 items")).toBeVisible();
  await expect.element(page.getByText("Scanned invoices to receive")).not.toBeInTheDocument();
});

test("a reading that arrives after Cancel is discarded, as its delivery is entered by hand", async () => {
  const { store } = open();
  await press(/^Bakery PO-1/);
  await press("Scan invoice");
  await chooseFiles(pdf());
  // An id of its own tells this late reading from the scan that is already waiting.
  store.handle("scanInvoice", () => ({ ...scan, id: "scan-late" }));
  const release = store.hold("scanInvoice");
  await press("Read the invoice");
  await press("Cancel");
  // The answer arrives after Cancel. It must be discarded at head office and leave the form as it
  // was, so the invoice number stays blank.
  release();
  await expect.poll(() => store.commands("discardInvoiceScan")).toMatchObject([{ id: "scan-late" }]);
  await expect.element(page.getByLabelText("Invoice number")).toHaveValue("");
});

test("a location that head office deletes meanwhile does not hold up the delivery", async () => {
  const { store, onHand } = open();
  const { device, catalog } = store.till.agent;
  const inventory = { ...catalog.inventory, locations: [{ id: "bar", name: "Bar" }] };
  introduceAgent({ device, role: "till", catalog: { ...catalog, inventory } });
  await press(/^Bakery PO-1/);
  await page.getByLabelText("Put it in").selectOptions("Bar");
  // The first catalog has no Bar, so the chosen location disappears while the form is open. The
  // goods are still booked, 24 buns as ordered.
  introduceAgent({ device, role: "till", catalog });
  await press("Receive");
  await expect.poll(() => onHand("BUN")).toBe(24);
});
