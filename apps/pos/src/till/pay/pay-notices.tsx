// What the cashier must know before taking money, and what to do about it. Unlike a toast, each notice
// stands for as long as it is true.
import { Index } from "solid-js";
import { payableAmount, translate } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { linkStatus } from "#frame/agent/link-state.ts";
import { mergedText } from "../entry/ended-order.ts";
import { payBackText } from "../entry/pay-back.ts";
import { unrecordedCardNotice } from "../money/cards.ts";
import type { PaySession } from "./pay-session.ts";

/**
 * The first match wins. A merged order is told as merged whatever its status, and a voided one is
 * never called paid.
 */
function orderNews({ order, paidElsewhere, paidBeforeCard }: PaySession): string | undefined {
  if (order().merged_into) return mergedText(order());
  const isPayable = payableAmount(order()) > 0;
  if (order().status === "voided") {
    return isPayable
      ? translate("This order was voided. Record only what its driver was paid for it.")
      : translate("This order was voided. Take no payment for it.");
  }
  // A closed order on which something can still be paid gets no notice here.
  return paidElsewhere() || paidBeforeCard() || (order().status === "closed" && !isPayable)
    ? translate("This order is paid. Take no more money for it.")
    : undefined;
}

/** Only a live link shows the order as it is, so without one nothing can be said of an unanswered payment. */
function doubt({ unanswered, terminal }: PaySession): string | undefined {
  if (linkStatus() !== "open") {
    return translate(
      "No connection to this till. Wait: what has been paid shows here as soon as it is back.",
    );
  }
  // One doubt shows at a time, and the machine's comes before that of a payment not yet on the
  // order.
  if (terminal.unanswered()) {
    return translate(
      "No answer from the card machine. Check whether it asks for the card before you try again.",
    );
  }
  return unanswered()
    ? translate("The last payment is not on the order yet. Press again to record it: it cannot count twice.")
    : undefined;
}

/**
 * Until the agent has sent a status nothing is said, since an unknown state is not "down".
 */
function offline(): string | undefined {
  return agentStore.status?.cloud === "down"
    ? translate(
        "Offline: cash, card and QR work as usual. A voucher needs a manager until the internet is back.",
      )
    : undefined;
}

export function PayNotices(props: { session: PaySession }) {
  // As a function it is worked out anew when the order, the link or the session changes; entries
  // without text drop out.
  const notices = () =>
    [
      { text: unrecordedCardNotice(props.session.order().id), grave: true },
      { text: doubt(props.session), grave: true },
      { text: orderNews(props.session), grave: false },
      { text: payBackText(props.session.order()), grave: true },
      { text: offline(), grave: false },
    ].filter(({ text }) => text);

  // The list holds new objects each time. Index keeps a paragraph by its position and changes only
  // its text, where For would replace every one, and a screen reader might announce standing
  // alerts again.
  return (
    <Index each={notices()}>
      {(notice) => (
        <p class={notice().grave ? "banner-lost" : "banner"} role={notice().grave ? "alert" : "status"}>
          {notice().text}
        </p>
      )}
    </Index>
  );
}
