/*
 * Plays head office's side of a viewing against the rendered view, under fake time, and checks who
 * may look, who may type and when it stops. Requests go in over the line; what the till answers is
 * condensed by said(), and remote typing is tested on a real input field beside the view. The
 * tests lean on the distinction between a viewing that the staff were asked about and one that
 * began without a question.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import type { RemoteRequest } from "#core";
import { setLinkStatus } from "#frame/agent/link-state.ts";
import { headOfficeLine, pressNow, shownText } from "../../../../../tests/component/head-office-line.ts";
import { RemoteView } from "./remote-view.tsx";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const pass = (ms: number) => vi.advanceTimersByTimeAsync(ms);

function till() {
  const { store, sent, tell } = headOfficeLine();
  // The bare input gives the replayed keys a field to type into.
  store.render(() => [<input />, <RemoteView />]);
  const office = (request: RemoteRequest) => tell({ t: "remote", ...request });
  // Reduces the traffic to entries such as "allow a" or "full a 1". Delta frames are dropped, as
  // how many there are depends on timing.
  const said = () =>
    sent.flatMap((message) => {
      if (message.t !== "remote") return [];
      if (message.op !== "frame") return `${message.op} ${message.sid}`;
      return message.frame.f === "full" ? `full ${message.sid} ${message.seq}` : [];
    });

  async function start(sid: string, mode?: string) {
    office({ op: "start", sid, mode, name: "Thandi", by: "t@hq" });
    // The first frame does not come in the same turn as the request, so it is waited for. Its
    // sequence number is 1 for each viewing.
    await expect.poll(said).toContain(`full ${sid} 1`);
  }

  async function typesRemotely(sid: string): Promise<boolean> {
    const field = document.querySelector("input");
    // Replayed keys go to the focused element, and a press on a button may have moved the focus
    // since the last call.
    field?.focus();
    const before = field?.value;
    office({ op: "input", sid, input: [{ k: "key", key: "x" }] });
    // Leaves the queued key time to be played before the value is compared.
    await pass(200);
    return field?.value !== before;
  }
  return { office, said, sent, start, typesRemotely };
}

test("an allowed viewing types only while control is on, until the staff end it", async () => {
  const { office, said, start, typesRemotely } = till();
  office({ op: "ask", sid: "a", mode: "control" });
  expect(shownText()).toMatch(/wants to see and use this till\s+Head office\s[\s\S]*No answer in 60 s/);
  pressNow("Allow");
  await start("a", "control");
  expect(shownText()).toContain("Head office is viewing and can use this till · Thandi (t@hq)");
  // Being allowed to use the till is not enough: nothing is typed until head office switches
  // control on.
  expect(await typesRemotely("a")).toBe(false);

  // After 6 s the banner has shrunk to its small form, which the next press enlarges again.
  await pass(6000);
  pressNow("HQ · Head office is viewing this till: tap for more");
  pressNow("Make it small");
  // Comes while the banner is small and brings it back to full size; the text and the End button
  // checked below depend on that.
  office({ op: "control", sid: "a", on: true });
  // A request during a running viewing is left unanswered: the final list has no entry for b.
  office({ op: "ask", sid: "b" });
  expect(shownText()).toContain("Head office is using this till");
  expect([await typesRemotely("a"), await typesRemotely("b")]).toEqual([true, false]);

  pressNow("End");
  expect(shownText()).toContain("You ended head office’s view of this till.");
  expect(await typesRemotely("a")).toBe(false);
  expect(said()).toEqual(["allow a", "full a 1", "end a"]);
});

test("a viewing that was allowed to look cannot take control", async () => {
  const { office, start, typesRemotely } = till();
  office({ op: "ask", sid: "a" });
  pressNow("Allow");
  // The start claims control, but the staff were asked only about looking, and what they allowed
  // decides.
  await start("a", "control");
  office({ op: "control", sid: "a", on: true });
  expect(await typesRemotely("a")).toBe(false);
  expect(shownText()).toContain("Head office is viewing this till");
});

test("a viewing that nobody was asked about may take control, whatever it began as", async () => {
  const { office, start, typesRemotely } = till();
  await start("a");
  office({ op: "control", sid: "a", on: true });
  expect(await typesRemotely("a")).toBe(true);
  expect(shownText()).toContain("Head office is using this till");
});

test("a request that was denied or not answered cannot be started", async () => {
  const { office, said } = till();
  office({ op: "ask", sid: "a" });
  pressNow("Deny");
  // The request's own ms replaces the usual 60 s for an answer.
  office({ op: "ask", sid: "b", ms: 15_000 });
  await pass(15_000);
  office({ op: "start", sid: "a" });
  office({ op: "start", sid: "b" });
  // Neither start produced a full frame, which would be listed here.
  expect(said()).toEqual(["deny a", "end a", "end b"]);
  expect(shownText().trim()).toBe("");
});

test("a second start gets a full frame of its own; head office's end and a lost link stop the frames", async () => {
  const { office, sent, start } = till();
  await start("a");
  await start("b");
  // The end of the viewing that b has replaced must leave b running, as the resync then shows.
  office({ op: "end", sid: "a" });
  const before = sent.length;
  office({ op: "resync", sid: "b" });
  // Read without any waiting: the resync is answered at once, with exactly one frame.
  expect(sent.slice(before)).toMatchObject([{ sid: "b", frame: { f: "full" } }]);
  office({ op: "end", sid: "b", why: "All done." });
  expect(shownText()).toContain("Head office: All done.");
  await pass(5000);
  expect(shownText().trim()).toBe("");
  // The one extra message is the resync's frame; nothing was sent in the 5 s after the end.
  expect(sent).toHaveLength(before + 1);

  await start("c");
  setLinkStatus("closed");
  expect(shownText()).toContain("Head office is no longer viewing this till.");
  setLinkStatus("open");
  // Counted after the link is back, to show that its return does not revive the viewing.
  const atLoss = sent.length;
  await pass(6000);
  expect(sent).toHaveLength(atLoss);
});
