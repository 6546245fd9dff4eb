// What the receiving screen shows: where the goods come from, the form, and the scans. It lasts as long as the back
// office, so that a form which was left is found again as it was.
import { batch, createEffect, createMemo, createSignal, on } from "solid-js";
import {
  type Catalog,
  type ExpectedOrder,
  expectedOrders,
  type IncomingTransfer,
  type InvoiceScanResult,
  localDay,
  omitAbsent,
  ownEntry,
  type PriceReference,
  translate,
} from "#core";
import { agentNow } from "#frame/agent/agent-clock.ts";
import { agentCommand } from "#frame/agent/agent-command.ts";
import { agentStore, requireCatalog } from "#frame/agent/agent-store.ts";
import { run } from "#frame/commands/run.ts";
import { createLatest } from "#ui/latest.ts";
import { knownLocation } from "../forms/locations.ts";
import { type Delivery, newDelivery } from "./delivery.ts";
import { isToCome } from "./receipt.ts";
import { applyScan, withoutScan } from "./scan/scanned-delivery.ts";

const today = () => localDay(agentNow());

/** Whose prices the references are. */
const pairOf = (supplier = "", orderId = "") => `${supplier}|${orderId}`;

/** Waiting scans, pages and references only help: goods can be received without any of them. */
const doWithout = () => undefined;

async function fetchPages(files: readonly string[], wanted: () => boolean): Promise<string[]> {
  const pages: string[] = [];
  for (const id of files) {
    const page = await agentCommand("invoicePage", { id }, 30_000).catch(doWithout);
    if (!wanted()) break;
    if (page) pages.push(page.data);
  }
  return pages;
}

function askReferences(capture: string, { supplier, lines, order, invoice }: Delivery) {
  const args = omitAbsent({
    supplier: supplier || undefined,
    codes: lines.map(({ code }) => code),
    po_id: order?.id,
    invoice: invoice.trim() || undefined,
    capture,
  });
  return agentCommand("invoiceRefs", args, 15_000).catch(doWithout);
}

export type Receiving = ReturnType<typeof createReceiving>;

export function createReceiving() {
  const [source, setSource] = createSignal<"delivery" | IncomingTransfer>();
  const [delivery, setDelivery] = createSignal(newDelivery(requireCatalog(), undefined, today()));
  /** The forms that were left, each by the order or the scan that it came of. */
  const left = new Map<string, Delivery>();
  const leftTransfers = new Map<string, IncomingTransfer>();
  /** Where the goods go, by receipt or transfer. */
  const [locations, setLocations] = createSignal<Readonly<Record<string, string>>>({});
  const [waiting, setWaiting] = createSignal<readonly InvoiceScanResult[]>([]);
  /** By scan. */
  const [pages, setPages] = createSignal<Readonly<Record<string, readonly string[]>>>({});
  const [references, setReferences] = createSignal<Record<string, PriceReference>>({});
  const scan = createMemo(() => delivery().scan);
  const latestPages = createLatest();
  const latestReferences = createLatest();
  let referencesOf = "";

  createEffect(
    on(delivery, async (form) => {
      const pair = pairOf(form.supplier, form.order?.id);
      if (!form.scan || pair === referencesOf) return;
      referencesOf = pair;
      const isLatest = latestReferences.begin();
      const answer = await askReferences(form.scan.id, form);
      if (answer && isLatest()) setReferences(answer.refs);
    }),
  );

  function recordId(): string {
    const from = source();
    return typeof from === "object" ? from.id : delivery().receipt_id;
  }

  function change(edit: (catalog: Catalog, form: Delivery) => Delivery): void {
    setDelivery((form) => edit(requireCatalog(), form));
  }

  /** With the choice of a source, whatever was left open. */
  function start(): void {
    setSource(undefined);
    agentCommand("invoiceCaptures", {}, 15_000).then((scans) => setWaiting(scans ?? []), doWithout);
  }

  function open(order?: ExpectedOrder, scan = ""): void {
    const catalog = requireCatalog();
    const last = delivery();
    left.set(last.order?.id ?? last.scan?.id ?? "", last);
    const earlier = left.get(order?.id ?? scan);
    const goesOn = earlier && isToCome(catalog, earlier, agentStore.state?.stock);
    batch(() => {
      setDelivery(goesOn ? earlier : newDelivery(catalog, order, today()));
      setSource("delivery");
    });
  }

  function takeScan(taken: InvoiceScanResult, itsPages: readonly string[]): void {
    latestPages.cancel();
    latestReferences.cancel();
    referencesOf = pairOf(taken.supplier, taken.po_id);
    const expected = expectedOrders(requireCatalog(), agentStore.state?.stock);
    const named = expected.find(({ id }) => id === taken.po_id);
    batch(() => {
      if (!source()) open(named, taken.id);
      // Goods that were booked without the order that their invoice names would still be expected.
      change((catalog, form) =>
        form.scan?.id === taken.id
          ? form
          : applyScan(catalog, { ...form, order: form.order ?? named }, taken, today()),
      );
      setPages((all) => ({ ...all, [taken.id]: itsPages }));
      setReferences(taken.refs ?? {});
      // From now on it waits on the agent, should another delivery be opened first.
      setWaiting((scans) => (scans.includes(taken) ? scans : [...scans, taken]));
    });
  }

  async function takeWaitingScan(taken: InvoiceScanResult): Promise<void> {
    takeScan(taken, []);
    const isLatest = latestPages.begin();
    const fetched = await fetchPages(taken.files, isLatest);
    if (isLatest()) setPages((all) => ({ ...all, [taken.id]: fetched }));
  }

  async function discardScan({ id }: InvoiceScanResult): Promise<void> {
    const options = { okText: translate("Scan removed"), timeoutMs: 10_000 };
    if (!(await run("discardInvoiceScan", { id }, options))) return;
    setWaiting((scans) => scans.filter((each) => each.id !== id));
    setDelivery((form) => (form.scan?.id === id ? withoutScan(form) : form));
  }

  return {
    /** Nothing while it is being picked. */
    source,
    delivery,
    location: () => knownLocation(ownEntry(locations(), recordId())) ?? "",
    /** Another till may have received one since they were asked for. */
    waiting: () => {
      const arrivals = agentStore.state?.stock?.arrivals ?? [];
      return waiting().filter(({ id }) => !arrivals.some(({ capture }) => capture === id));
    },
    scan,
    references,
    pages: () => ownEntry(pages(), scan()?.id ?? "") ?? [],
    start,
    open,
    openTransfer: (transfer: IncomingTransfer) => setSource(leftTransfers.get(transfer.id) ?? transfer),
    /** With the quantities that were entered. */
    leaveTransfer: (transfer: IncomingTransfer) => leftTransfers.set(transfer.id, transfer),
    back: () => setSource(undefined),
    change,
    fill: (fields: Partial<Delivery>) => setDelivery((form) => ({ ...form, ...fields })),
    setLocation: (location: string) => setLocations((all) => ({ ...all, [recordId()]: location })),
    takeScan,
    takeWaitingScan,
    discardScan,
  };
}
