// Setting up by a till on the same network: as its screen, or as a further till of its store.
// The order-ready build has no other step.
import type { AgentCandidate } from "../candidates.ts";
import {
  actions,
  button,
  type Content,
  choice,
  element,
  fill,
  heading,
  labelled,
  messageLine,
  onEnter,
  textField,
} from "../elements.ts";
import { becomeJoiningTill, becomeScreen } from "./outcomes.ts";
import type { Setup } from "./setup.ts";
import { tillAddress } from "./setup-input.ts";

const redrawEveryMs = 1000;

/**
 * Two ways to become a screen, by a found till or a typed address, and one to join as a till. The
 * order-ready build draws neither that one nor Back.
 */
export function networkStep(setup: Setup): Content[] {
  const { orderReady, plugins } = setup.shell;
  const field = textField({ placeholder: "192.168.1.10:7101", inputMode: "url" });
  const message = messageLine();
  const next = button("Connect", connect, "btn-primary");

  function connect(): void {
    const address = tillAddress(field.value);
    // becomeScreen saves the address with a blank store, and candidates then ranks it alone until
    // the store is known.
    if (address) void becomeScreen(setup, { agents: [address] });
    else
      message.textContent =
        "Type the till's address, e.g. 192.168.1.10:7101. It is on the other till: device name (bottom right).";
  }

  onEnter(field, next);

  return [
    orderReady ? heading("Order ready screen", "h1") : heading("Connect to a till on this network"),
    element(
      "p",
      "muted",
      orderReady
        ? "Pick your store's till. Then allow this screen on the till (a manager taps Allow). This TV and the till must be on the same network."
        : "This device and the till must be on the same Wi-Fi.",
    ),
    tillList(setup),
    !orderReady && plugins.KorvuAgent && joinChoice(setup),
    labelled("Till address (only if the till isn't found)", field),
    message,
    actions(!orderReady && button("Back", () => setup.show({ name: "home" })), next),
  ];
}

/**
 * Links to no store yet: the device restarts as a till, whose screen asks for the code.
 * networkStep offers it only where the app has an agent of its own.
 */
function joinChoice(setup: Setup): HTMLElement {
  return choice(
    "Join the store with a code from that till",
    "Recommended for another till: this device keeps a copy of the store's sales and keeps trading if the other till is off. On the other till, tap its device name (bottom right), then Add a device, and scan its QR code or type the code.",
    () => becomeJoiningTill(setup),
    "shell-main",
  );
}

function tillList(setup: Setup): HTMLElement {
  const { found, plugins } = setup.shell;
  const list = element("div", "stack");
  const noneText = plugins.KorvuNsd
    ? "Looking for Korvu tills on this network…"
    : "This device cannot look for tills by itself. Type the till's address below.";
  // Undefined at first, so the first redraw draws even an empty list, whose text would be "[]".
  let drawn: string | undefined;

  function redraw(): void {
    // An agent without a store is left out: choosing it would save neither store nor address, and
    // candidates would then let no found agent in.
    const tills = [...found.values()].filter((agent) => agent.store);
    // Sorted, as each new announcement moves its agent to the end of found, and that alone must
    // not redraw the buttons.
    const listed = JSON.stringify(tills.map(({ hp, store }) => [hp, store]).sort());
    if (listed === drawn) return;
    drawn = listed;
    const keys = tills.map((till) => tillChoice(setup, till));
    // Read before fill, which removes the focused button. The text holds the address, so it finds
    // the same till again.
    const focused = list.querySelector(":focus")?.textContent;
    fill(list, ...keys, keys.length === 0 && element("p", "well", noneText));
    // A TV's remote can only press what has the focus.
    keys.find((key) => key.textContent === focused)?.focus();
  }

  redraw();
  const timer = setInterval(redraw, redrawEveryMs);
  // Leaving the step only replaces the card's content, which does not stop a timer.
  setup.leaving().addEventListener("abort", () => clearInterval(timer));
  return list;
}

/**
 * Hands over the whole till, not just its store, as becomeScreen may keep its device name as the
 * home till.
 */
function tillChoice(setup: Setup, till: AgentCandidate): HTMLElement {
  const { hp, device, store } = till;
  return choice(
    `${device || "Till"} · store ${store}`,
    `Use this device as a screen of this till (${hp})`,
    () => becomeScreen(setup, till),
  );
}
