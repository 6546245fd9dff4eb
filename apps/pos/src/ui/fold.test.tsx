/*
 * Runs `createFold` against real layout, with inline styles that fix the sizes, so that arithmetic
 * alone decides which parts fold. `Row` folds buttons by width, and the second test folds blocks
 * by height. A changed list reaches the fold through its observers and is measured in the next
 * animation frame, which is why the results are polled.
 */
import { createSignal, For } from "solid-js";
import { expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { render } from "vitest-browser-solid";
import { Button } from "./button.tsx";
import { createFold, FoldButton, unfoldTo } from "./fold.tsx";
import "./styles.css";

/** Has room for three buttons, "More" being one of them. */
function Row(props: { names: string[]; onPress: (name: string) => void }) {
  const fold = createFold();
  return (
    <div class="row">
      <style>{`.row, .row > div { display: flex } .row { width: 300px } .row .btn { flex: none; width: 100px }
        .row > div { flex: 1; flex-wrap: wrap; overflow: hidden } .row > :not(.unfolded) { height: 48px }`}</style>
      <div ref={fold.ref}>
        <For each={props.names}>
          {(name) => (
            <Button kind="rapid" onPress={() => props.onPress(name)}>
              {name}
            </Button>
          )}
        </For>
      </div>
      <FoldButton fold={fold}>More</FoldButton>
    </div>
  );
}

test("what does not fit can still be found and pressed, and comes back once there is room", async () => {
  const [names, setNames] = createSignal(["A", "B", "C", "D"]);
  const onPress = vi.fn();
  render(() => <Row names={names()} onPress={onPress} />);
  const shown = () =>
    page
      .getByRole("button")
      .elements()
      .map((button) => button.textContent)
      .join(" ");
  // Four buttons need 400px of 300px, so D wraps and folds. That brings up More, which leaves
  // 200px, and the second measuring folds C as well.
  await expect.poll(shown).toBe("A B More");

  unfoldTo(page.getByText("D", { exact: true }).element());
  await page.getByRole("button", { name: "D" }).click();
  expect(onPress.mock.calls).toEqual([["D"]]);
  // D is no choice, so its press closed the fold again.
  await expect.poll(shown).toBe("A B More");

  // Three buttons fill the 300px exactly. They fit only because the fold measures once without
  // More, beside which C would stay folded.
  setNames(["A", "B", "C"]);
  await expect.poll(shown).toBe("A B C");
});

test("what is folded away can be named, and stays open while something is chosen there", async () => {
  render(() => {
    const fold = createFold();
    return (
      <>
        <style>
          {".fold:not(.unfolded) { height: 50px; overflow: hidden } .fold > div { height: 50px }"}
        </style>
        <div ref={fold.ref}>
          <div class="seat">
            <Button chosen>2</Button>
          </div>
          <div class="course">
            <Button chosen={false}>Mains</Button>
          </div>
        </div>
        <FoldButton fold={fold}>{["seat", "course"].filter(fold.isFolded).join(", ")}</FoldButton>
      </>
    );
  });
  // The place is 50px high, so the second block ends at 100px and only its class gives the button
  // a name.
  const more = page.getByRole("button", { name: "course" });
  await more.click();
  await page.getByRole("button", { name: "Mains" }).click();
  expect(more.element().getAttribute("aria-expanded")).toBe("true");
});
