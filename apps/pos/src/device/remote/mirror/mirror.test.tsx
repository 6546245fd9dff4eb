/*
 * Runs the mirror on pages rendered in a browser. Each frame it sends is recorded and shown in a
 * rebuilt copy inside an iframe, so tests can check both what was sent and what the viewer sees.
 * Remote input goes the other way: an element is looked up in the copy, and its id is replayed
 * onto the page. The clock is fake unless a test turns that off, so a test changes the page first
 * and then moves time on before it expects a frame.
 */
import fc from "fast-check";
import type { JSX } from "solid-js";
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from "vitest";
import { render } from "vitest-browser-solid";
import type { MirrorFrame, RemoteInput } from "#core";
import { Button } from "#ui/button.tsx";
import { LargeCode, QrCode } from "#ui/codes.tsx";
import { Keypad } from "#ui/keypad.tsx";
import { onScannerInput } from "#ui/scan/scanner-input.ts";
import { restMoved } from "#ui/stray-taps.ts";
import { RebuiltPage } from "../../../../../../demo/head-office/viewer/rebuilt-page.ts";
import { startMirror } from "./start-mirror.ts";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const pass = (ms = 650) => vi.advanceTimersByTimeAsync(ms);

/**
 * The copy's iframe sits in the same document as the page, but iframes are among the elements the
 * masks leave out, so the mirror does not send its own copy.
 */
function view(content: () => JSX.Element) {
  render(() => <main>{content()}</main>);
  const screen = document.body.appendChild(document.createElement("iframe"));
  const rebuilt = new RebuiltPage(screen);
  const frames: MirrorFrame[] = [];
  const mirror = startMirror((frame) => {
    frames.push(frame);
    rebuilt.show(frame);
  });
  onTestFinished(() => {
    mirror.stop();
    screen.remove();
  });

  function find<T extends HTMLElement = HTMLInputElement>(
    selector: string,
    page: Document | null = document,
  ) {
    const found = page?.querySelector<T>(selector);
    if (!found) throw new Error(`There is no ${selector}`);
    return found;
  }
  const copyOf = (selector: string) => find(selector, screen.contentDocument);
  const idOf = (selector: string) => rebuilt.idOf(copyOf(selector)) ?? 0;
  // The id is looked up when the tap is made, so the copy must already hold the element by then.
  // An element it does not know gets id 0.
  const tap = (selector: string, hold?: number): RemoteInput => ({
    k: "tap",
    i: idOf(selector),
    fx: 0.5,
    fy: 0.5,
    hold,
  });
  return { mirror, frames, find, copyOf, idOf, tap };
}

const keys = (...names: string[]) => names.map((key): RemoteInput => ({ k: "key", key }));

test("whatever is done to the page, in whatever rhythm, the viewer's copy equals it", async () => {
  const { find, copyOf } = view(() => null);
  const main = find<HTMLElement>("main");
  // Moves are listed twice to be drawn twice as often, since changes of place are where the order
  // within a delta matters.
  const steps = ["move", "move", "remove", "text", "mark", "tick", "frame"] as const;
  // The first number picks one of the six boxes. The second goes up to 6, one past the last box,
  // and then stands for main.
  const script = fc.array(fc.tuple(fc.constantFrom(...steps), fc.nat(5), fc.nat(6)), { size: "large" });

  // The microtask lets pending mutation records arrive before the clock moves.
  const nextFrame = () => Promise.resolve().then(() => vi.advanceTimersByTime(150));

  const property = fc.asyncProperty(script, async (moves) => {
    const boxes = Array.from({ length: 6 }, () => document.createElement("div"));
    const texts = boxes.map((box) => box.appendChild(new Text("new")));
    // Two boxes start outside the page, so a move may bring in a node that has not been sent, or
    // put a box into one that is not on the page.
    main.replaceChildren(...boxes.slice(0, 4));
    for (const [count, [step, first, second]] of moves.entries()) {
      const [box = main, other = main] = [boxes[first], boxes[second]];
      // A box contains itself too, so this also skips a move into itself; the DOM would throw on
      // either. Going in before the last child keeps a box's text at its end.
      if (step === "move" && !box.contains(other)) other.insertBefore(box, other.lastChild);
      if (step === "remove") box.remove();
      if (step === "text") texts[first]?.replaceData(0, 9, `text ${count}`);
      if (step === "mark") box.toggleAttribute("hidden");
      // Delivers the records so far without a frame, so one frame may cover several batches of
      // them.
      if (step === "tick") await Promise.resolve();
      if (step === "frame") await nextFrame();
    }
    await nextFrame();
    expect(copyOf("main").outerHTML).toBe(main.outerHTML);
  });
  await fc.assert(property, { numRuns: 200 });
});

test("a delta holds only what changed, a burst costs one, and an unchanged page none", async () => {
  const { mirror, frames, find, copyOf, idOf } = view(() => [<ul innerHTML="<li>a</li>" />, <input />]);
  await pass(5000);
  expect(frames).toHaveLength(1);

  const row = find("ul").appendChild(document.createElement("li"));
  row.id = "b";
  const style = document.head.appendChild(document.createElement("style"));
  style.textContent = "#b { color: red }";
  // Setting the property changes no attribute and fires no event, so the mirror has to find it by
  // comparing values.
  find("input").value = "set by a script";
  await pass();
  // In the list of children, the row the viewer already has is a bare id and the new one is
  // written out. Its id attribute travels inside it, not as a change of its own.
  expect(frames.slice(1)).toEqual([
    {
      f: "delta",
      ch: [
        { o: "css", css: expect.stringContaining("#b") },
        { o: "kids", i: idOf("ul"), c: [idOf("li"), { i: idOf("#b"), n: "li", a: { id: "b" } }] },
        { o: "val", i: idOf("input"), v: "set by a script" },
      ],
    },
  ]);

  const newest = idOf("#b");
  mirror.resync();
  // A full frame numbers the nodes anew, above the ids used before, so an old id does not come to
  // mean another node.
  expect(idOf("html")).toBeGreaterThan(newest);
  expect(copyOf("input").value).toBe("set by a script");
  mirror.stop();
  row.remove();
  mirror.resync();
  await pass();
  // The first full frame, the delta and the resync; after stop, neither the removed row nor
  // another resync adds one.
  expect(frames).toHaveLength(3);
});

test("no frame holds a secret, or anything that could run or load in the viewer", async () => {
  // The long picture is 6 × 40,000 = 240,000 characters, over the limit of 200,000, so its address
  // must be left out.
  const { mirror, frames, find, copyOf } = view(() => [
    <div
      innerHTML={`
        <input type="password" value="ab SECRET"> <input autocomplete="CC-number" value="SECRET">
        <textarea autocomplete="one-time-code">SECRET</textarea> <input id="plain" value="shown">
        <div data-remote-mask title="SECRET"><input placeholder="SECRET" aria-label="SECRET"><b>SECRET</b>
          <select><option value="SECRET">SECRET</option></select><img alt="SECRET" src="data:image/SECRET"></div>
        <a onclick="SECRET" href="javascript:SECRET"></a> <img srcset="data:,SECRET" src="http://127.0.0.1:1/SECRET">
        <img src="data:image/${"SECRET".repeat(40_000)}"> <template>SECRET</template> <!-- SECRET -->
        <svg><foreignObject>SECRET</foreignObject></svg>`}
    />,
    <LargeCode code="SECRET" />,
    <QrCode text="SECRET" label="SECRET" />,
  ]);
  // The code is drawn some time after rendering. Without this wait, the check for a path could
  // pass because there was none yet.
  await expect.poll(() => document.querySelector(".qr-code path")).not.toBeNull();
  // Secrets must stay hidden on each way out: the first frame, later values, replaced text, and
  // the full frame after a resync.
  for (const field of document.querySelectorAll<HTMLInputElement>("input:not(#plain), textarea")) {
    field.value += " SECRET";
  }
  find("b").firstChild?.replaceWith("other SECRET");
  await pass();
  mirror.resync();

  expect(JSON.stringify(frames)).not.toMatch(/SECRET|"path"/);
  // The value is now ab SECRET SECRET: masking keeps the lengths 2, 6 and 6 and the spaces
  // between.
  expect(copyOf("[type=password]").value).toBe("•• •••••• ••••••");
  expect(copyOf("#plain").value).toBe("shown");
});

test("neither a press of a keypad's key is told, nor its release, nor one that came too soon to count", async () => {
  const onKey = vi.fn();
  const { frames, find } = view(() => <Keypad onKey={onKey} />);
  const { left: clientX, top: clientY } = find("button").getBoundingClientRect();
  restMoved(find("button"));
  // The first press comes too soon to count and the second is taken. Time passes after each event,
  // so a change that was told would show up as a frame of its own.
  for (const type of ["pointerdown", "pointerdown", "pointerup"]) {
    const at = { clientX: clientX + 2, clientY: clientY + 2, bubbles: true };
    find("button").dispatchEvent(new PointerEvent(type, at));
    await pass();
  }
  expect(onKey).toHaveBeenCalledWith("1");
  expect(frames).toHaveLength(1);
});

test("a tap presses a button; once stopped, the one that is held lets go and no later input plays", async () => {
  const [onPress, onLongPress] = [vi.fn(), vi.fn()];
  const { mirror, find, tap } = view(() => [
    <Button
      kind="rapid"
      onPress={onPress}
      onLongPress={onLongPress}
      onPointerDown={(event) => event.currentTarget.setPointerCapture(event.pointerId)}
    >
      Pay
    </Button>,
    <input />,
  ]);
  // Read after the mirror has started, to be compared with what is there once it has stopped.
  const { setPointerCapture } = HTMLElement.prototype;
  // The first tap names no element and must not hold up the rest. The short one presses the
  // button, the long one is cut off by stop, and the x behind it must never reach the input.
  mirror.replay([{ k: "tap", i: -1, fx: 0, fy: 0 }, tap("button", 50), tap("button", 2000), ...keys("x")]);
  await pass(119);
  expect(onPress).not.toHaveBeenCalled();
  await pass(100);
  mirror.stop();
  find("input").focus();
  await pass(3000);
  expect(onPress).toHaveBeenCalledOnce();
  expect(onLongPress).not.toHaveBeenCalled();
  expect(find("input").value).toBe("");
  expect(HTMLElement.prototype.setPointerCapture).not.toBe(setPointerCapture);
});

// In the first row, a and c with b put between give abc. Backspace at the start does nothing,
// Delete takes the a, and the last Backspace removes the whole emoji, leaving bc. In the number
// field the arrow has no effect: 12, then 123, 12 and 124; a moved caret would have given 142.
test.each([
  ["<input>", ["a", "c", "ArrowLeft", "b", "Home", "Backspace", "Delete", "End", "😀", "Backspace"], "bc"],
  ['<input type="number">', ["1", "2", "Delete", "ArrowLeft", "3", "Backspace", "4"], "124"],
  ["<textarea></textarea>", ["a", "Enter", "Shift", "b"], "a\nb"],
  ['<input readonly value="kept">', ["a", "Backspace"], "kept"],
  ['<input onkeydown="return false">', ["a"], ""],
])("typing into %s", async (markup, typed, value) => {
  const { mirror, find, copyOf, tap } = view(() => <div innerHTML={markup} />);
  // The tap comes first because the keys go to the field that has the focus.
  mirror.replay([tap("div > :is(input, textarea)"), ...keys(...typed)]);
  await pass(2000);
  expect([find("input, textarea").value, copyOf("input, textarea").value]).toEqual([value, value]);
});

test("keys sent together are not taken for a scan, Enter submits, and a wheel turn scrolls the list", async () => {
  // The browser scrolls and reports it in its own time, so this test waits on the real clock.
  vi.useRealTimers();
  // Without preventDefault the submit would load a new page over the test.
  const [onScan, onSubmit] = [vi.fn(), vi.fn((event: Event) => event.preventDefault())];
  const { mirror, find, copyOf, idOf, tap } = view(() => {
    onScannerInput(onScan, () => true);
    return (
      <form onSubmit={onSubmit} style={{ height: "50px", "overflow-y": "auto" }}>
        <input />
        <p style={{ height: "500px" }} />
      </form>
    );
  });
  // The wheel turns over the paragraph, which cannot scroll itself; the form around it, 50px high
  // with 500px inside, has to move.
  mirror.replay([tap("input"), ...keys(..."1234", "Enter"), { k: "wheel", i: idOf("p"), dx: 0, dy: 70 }]);
  // The wheel turn is last in the script, so once the copy has scrolled, the keys before it have
  // been played and can be checked.
  await expect.poll(() => copyOf("form").scrollTop).toBe(70);
  expect(find("input").value).toBe("1234");
  expect(onSubmit).toHaveBeenCalledOnce();
  expect(onScan).not.toHaveBeenCalled();
});
