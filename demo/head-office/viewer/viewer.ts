// The script of head office's viewer: shows the frames that it is sent, and sends back what is done to them.
import type { RemoteInput } from "#core";
import type { FromViewer, ToViewer } from "../support-desk.ts";
import { RebuiltPage } from "./rebuilt-page.ts";

/**
 * Draws each frame that arrives over the WebSocket into the iframe by `RebuiltPage`, and sends
 * pointer, key and wheel events on that page back as input. Such input names nodes by the ids that
 * the frames gave them. What an event leads to shows here only once a later frame brings it.
 */
const screen = document.querySelector("iframe");
const state = document.querySelector("output");
const page = screen?.contentDocument;
if (!screen || !state || !page) throw new Error("The viewer's page is incomplete");

const rebuilt = new RebuiltPage(screen);
const link = new WebSocket(`ws://${location.host}${location.pathname}`);
const send = (message: FromViewer) => link.send(JSON.stringify(message));
const play = (input: RemoteInput) => send({ input: [input] });

link.onclose = () => {
  state.value = "Head office has gone. Load this page again.";
};
link.onmessage = ({ data }) => {
  const message: ToViewer = JSON.parse(data);
  screen.hidden = !("frame" in message || message.viewing);
  if ("state" in message) {
    state.value = message.state;
    return;
  }
  try {
    rebuilt.show(message.frame);
  } catch (failure) {
    console.error(failure);
    // A full frame that fails asks for nothing, since its replacement could fail the same way,
    // without end.
    if (message.frame.f === "delta") send({ resync: true });
  }
};

const pointedAt = ({ clientX, clientY }: MouseEvent) => {
  const element = page.elementFromPoint(clientX, clientY) ?? page.body;
  const { left, top, width, height } = element.getBoundingClientRect();
  // A press 30 pixels into an element 120 wide gives an `fx` of 0.25, whatever the size on the
  // till. An element without an id is sent as 0.
  return { i: rebuilt.idOf(element) ?? 0, fx: (clientX - left) / width, fy: (clientY - top) / height };
};

let pressedAt = 0;
// Listeners sit on the document because a full frame replaces its root element.
page.addEventListener("pointerdown", ({ timeStamp }) => {
  pressedAt = timeStamp;
});
page.addEventListener("pointerup", (event) => {
  play({ k: "tap", ...pointedAt(event), hold: Math.round(event.timeStamp - pressedAt) });
});
page.addEventListener("keydown", ({ key }) => play({ k: "key", key }));
page.addEventListener("wheel", (event) => {
  play({ k: "wheel", i: pointedAt(event).i, dx: event.deltaX, dy: event.deltaY });
});
// The copy changes only by frames.
for (const type of ["click", "keydown", "wheel"]) {
  // Browsers may treat a document's wheel listener as passive, and then ignore `preventDefault`.
  page.addEventListener(type, (event) => event.preventDefault(), { passive: false });
}
