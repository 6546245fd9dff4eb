// The strip's search by phone or name. An answer only ever stands beside the text that asked for it.
import { createSignal } from "solid-js";
import {
  digitsOf,
  dotted,
  isFullPhone,
  isMaskedPhone,
  parseCustomerQuery,
  type ResultOf,
  translate,
} from "#core";
import { agentCommand } from "#frame/agent/agent-command.ts";
import { createLatest } from "#ui/latest.ts";
import { createTimer } from "#ui/timer.ts";
import { toast } from "#ui/toasts.tsx";
import { samePhone, setCurrentCustomer, unfinishedOrder } from "./current-customer.ts";
import { lastVisitText } from "./last-visit.ts";

type Found = ResultOf<"customerSearch">;
type Hit = Found["local"][number];

/**
 * With neither a last visit nor a favourite the joined text is empty, and the fallback takes its
 * place.
 */
export function hitFacts({ last_visit, favourite }: Hit): string {
  return (
    dotted(
      !!last_visit && translate("Last visit {when}", { when: lastVisitText(last_visit) }),
      favourite && translate("Usually {favourite}", { favourite }),
    ) || translate("No orders yet")
  );
}

/**
 * Typing clears the hits, waits and asks the agent; choosing a hit loads its full number if need
 * be, empties the field and sets the customer. Both begin a new run on the same guard, so either
 * one makes an answer still on its way count for nothing.
 */
export function createCustomerSearch() {
  const [text, setText] = createSignal("");
  const [found, setFound] = createSignal<Found>();
  const [timer, latest] = [createTimer(), createLatest()];
  /** The order that was in front as the typing began: behind a slow agent, it may have ended by the time of the answer. */
  let orderId: string | undefined;
  const hits = (): Hit[] => [...(found()?.local ?? []), ...(found()?.remote ?? [])];

  function type(q: string): void {
    // Begun before the early return below, so that even text too short to search outdates the
    // earlier request.
    const isLatest = latest.begin();
    // Going from "082" to "0821" keeps the order noted at the start. An empty field, a deletion or
    // a different text notes the order in front now.
    const isTypedOn = text() && q.startsWith(text());
    if (!isTypedOn) orderId = unfinishedOrder()?.id;
    timer.stop();
    setText(q);
    setFound(undefined);
    if (!parseCustomerQuery(q)) return;
    // Each keystroke stops the earlier timer, so only a pause in typing sends a search.
    timer.after(120, async () => {
      const answer = await agentCommand("customerSearch", { q }, 6000).catch(() => undefined);
      if (isLatest()) setFound(answer);
    });
  }

  async function choose(hit: Hit): Promise<void> {
    const isLatest = latest.begin();
    const { id, visits } = hit;
    // A masked number cannot go on an order, so the whole record is fetched by id first.
    const record = isMaskedPhone(hit.phone)
      ? (await agentCommand("customerHistory", { id }, 6000).catch(() => null))?.customer
      : hit;
    // Typing or another choice during the wait replaces this one.
    if (!isLatest()) return;
    if (!record) {
      toast(translate("This customer could not be loaded. Type the full number instead."), "err");
      return;
    }
    const name = hit.name || record.name || undefined;
    // Copied first, because emptying the field below notes the order anew and would lose the one
    // this customer was asked for.
    const servedOrderId = orderId;
    type("");
    await setCurrentCustomer({ id, phone: record.phone, name, visits }, servedOrderId);
  }

  // Silent before an answer, beside hits, and for a full number, which may simply be new.
  // Otherwise digits are cut to the last six, so 082111000 is shown as …111000, and text without
  // digits is taken for a name.
  function note(): string | undefined {
    if (!found() || hits().length > 0 || isFullPhone(text())) return undefined;
    const slice = digitsOf(text()).slice(-6);
    const none = slice
      ? translate("No customer with …{slice} yet. Keep typing the number.", { slice })
      : translate("No customer with that name.");
    return found()?.note === "offline" ? none + translate(" Offline: this till's customers only.") : none;
  }

  // Masked hits are passed over, since their hidden digits cannot be compared with what was typed.
  const isNewNumber = () =>
    isFullPhone(text()) && !hits().some((hit) => !isMaskedPhone(hit.phone) && samePhone(hit.phone, text()));

  return { text, orderId: () => orderId, hits, note, isNewNumber, type, choose };
}
