/*
 * Runs training in a real browser page against a test store, from the selling gate through the
 * lesson kinds to practice and the coach. Most cases call setUp with one lesson, which becomes the
 * only course of a store where Sam is signed in. They then press what a person would press, and
 * check both the words on the screen and the commands that reached the store. Signals such as the
 * open view and the saved progress belong to modules and outlive a test, so they are cleared after
 * each one.
 */
import { createSignal, Show } from "solid-js";
import { afterEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { setLanguage, type TrainingLesson } from "#core";
import { testStaff } from "#core/testing";
import { key, press, testStore } from "#test-store";
import { Button } from "#ui/button.tsx";
import { createFold } from "#ui/fold.tsx";
import { closeAllSheets } from "#ui/layers.ts";
import { TimeClock } from "../clock/time-clock.tsx";
import { currentOperator, isManager, setOperator, tillPermission } from "../operator.ts";
import { findCoachTarget } from "./coach/find-coach-target.ts";
import { videoEmbedUrl } from "./lessons/lesson-sources.ts";
import { closeTraining, openTraining } from "./open-training.ts";
import { coachRun, leavePractice } from "./practice/practice-mode.ts";
import { startPractice } from "./practice/start-practice.ts";
import { TrainingLayers } from "./training-layers.tsx";
import { saveTrainingProgress } from "./training-progress.ts";

const sam = { id: "sam", name: "Sam", role: "supervisor" };
const sees = (text: string | RegExp) => expect.element(page.getByText(text)).toBeVisible();

/**
 * The course gates selling and launched long ago, so Sam meets the gate as soon as the layers are
 * drawn. The caller gets open() to go straight to the lesson, past the path and the course list.
 */
function setUp(lesson: TrainingLesson) {
  const course = {
    family: "c",
    title: "Basics",
    version: 1,
    step: 1,
    gate: true,
    launch: "2020-01-01",
    lessons: [lesson],
  };
  // The address under "gone" is a video without any data, so a lesson that names it has a source
  // that cannot play.
  const training = {
    settings: { gate_selling: true },
    courses: [{ ...course, media_urls: { gone: "data:video/webm," } }],
  };
  const store = testStore({ staff: testStaff, operator: "sam", catalog: { hq: { training } } });
  const pressed = vi.fn();
  // The box has room for one button of this size, so "Orders…" is folded away while "Orders of
  // today" stays in sight. The practice and coach cases rely on this.
  store.render(() => (
    <>
      <div ref={createFold().ref} style={{ width: "120px", "max-height": "50px" }}>
        <Button style={{ width: "120px" }}>Orders of today</Button>
        <Button onPress={pressed}>Orders…</Button>
      </div>
      <TrainingLayers orderEntry={{ refusal() {}, lend() {}, giveBack() {} }} />
    </>
  ));
  return { store, pressed, open: () => openTraining(sam, { k: "course", family: "c", lesson: lesson.id }) };
}

// Real timers come back first, so that a case which failed with faked ones does not stall the
// next. Saving empty progress clears both the signal and the device's storage.
afterEach(() => {
  vi.useRealTimers();
  setLanguage("en");
  closeTraining();
  saveTrainingProgress({});
});

test("a manager lets somebody past the gate for one sign-in, and head office hears of it", async () => {
  const { store } = setUp({ id: "l", kind: "read" });
  await press("Manager lets me sell");
  await store.approve("9999");
  await sees("Max let Sam sell for this sign-in");
  await expect.element(key("Start training")).not.toBeInTheDocument();
  // The override travels as a training record of its own: not passed, and with the approving
  // manager's name.
  expect(store.commands("recordTraining")).toMatchObject([
    { trainee: "sam", lesson: "gate-override", passed: false, by: "Max" },
  ]);
  // The approval holds for one sign-in, so signing the same person in again must bring back the
  // gate.
  setOperator(null);
  setOperator(sam);
  await sees("Finish your training first");
});

// The trainee's own PIN must not count as the manager's, and the refused sign-off must leave no
// record behind.
test("nobody signs themselves off", async () => {
  const { store, open } = setUp({ id: "l", kind: "signoff", checklist: ["Smiles"] });
  open();
  await page.getByRole("checkbox").click();
  await press("Manager signs off");
  await store.approve("2222");
  await sees("That PIN cannot approve this");
  expect(store.commands("recordTraining")).toEqual([]);
});

// With a single question the score is either 0 or 100, on either side of the 80% needed. Both
// attempts are sent, in order, so the later pass does not replace the failure.
test("a failed quiz is recorded and can be tried again", async () => {
  const options = [
    { id: "y", label: "Yes", correct: true },
    { id: "n", label: "No" },
  ];
  const { store, open } = setUp({ id: "l", kind: "quiz", questions: [{ id: "q", text: "Well?", options }] });
  open();
  await page.getByRole("radio", { name: "No" }).click();
  for (const name of ["Check", "See my score"]) await press(name);
  await sees("Not this time: you need 80% to pass.");
  await press("Try again");
  await page.getByRole("radio", { name: "Yes" }).click();
  for (const name of ["Check", "See my score"]) await press(name);
  await sees("Passed. Well done.");
  expect(store.commands("recordTraining")).toMatchObject([
    { passed: false, score: 0 },
    { passed: true, score: 100 },
  ]);
});

// The sign-out comes while the lesson is open. The panel follows trainingPerson and not the
// signed-in operator, so the lesson stays and can still be finished.
test("neither a video that will not play nor the till's idle sign-out stops a lesson", async () => {
  setUp({ id: "l", kind: "video", media: "gone" }).open();
  closeAllSheets();
  setOperator(null);
  await press("Watch to the end to carry on");
  await sees("Lesson done");
});

// The faked answer has status 200, so only its content type shows that this is a web page and not
// the document's text. The lesson must then say so and keep its button disabled, as nobody can
// have read it.
test("a server's start page is not taken for the document", async () => {
  const served = vi
    .spyOn(window, "fetch")
    .mockResolvedValue(new Response("<html>", { headers: { "content-type": "text/html" } }));
  setUp({ id: "l", kind: "read", sop: "a/b" }).open();
  await sees(/could not be opened/);
  await expect.element(key("I've read it")).toBeDisabled();
  // The slash in the id is encoded, which keeps "a/b" a single part of the path.
  expect(served.mock.lastCall?.[0]).toBe("/hq/sops/a%2Fb/text");
  served.mockRestore();
});

// The video's id is found even behind other query parameters. An address without https, or with
// too short a number, gives undefined, so no player address is built from it.
test.each([
  ["https://youtu.be/abcdefghijk", "https://www.youtube-nocookie.com/embed/abcdefghijk?rel=0"],
  [
    "https://www.youtube.com/watch?t=1&v=abcdefghijk",
    "https://www.youtube-nocookie.com/embed/abcdefghijk?rel=0",
  ],
  ["https://vimeo.com/video/1234567", "https://player.vimeo.com/video/1234567"],
  ["http://youtu.be/abcdefghijk", undefined],
  ["https://vimeo.com/1234", undefined],
])("the player for %s", (address, player) => expect(videoEmbedUrl(address)).toBe(player));

// Practice presses its start button after a delay. The first half leaves practice at once and runs
// 450 ms of faked time to show that the waiting press was called off; the second half lets it
// happen, once, on the folded button.
test("the start button is pressed though it is folded away, but never after practice has ended", async () => {
  const { pressed, open } = setUp({ id: "l", kind: "read" });
  open();
  await expect.element(page.getByText("Orders…")).toHaveAttribute("data-folded");
  // Only the timeouts are faked; everything else in the page keeps its real clock.
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  startPractice("orders");
  leavePractice();
  setOperator(null);
  vi.advanceTimersByTime(450);
  expect(pressed).not.toHaveBeenCalled();
  vi.useRealTimers();
  startPractice("orders");
  await expect.poll(() => pressed).toHaveBeenCalledOnce();
});

// Sam's real rights are read first: a supervisor needs approval for no_sale and is no manager. In
// practice the same two calls say "yes" and true.
test("who practises may do everything, and a practised clock-in leaves the real sign-in alone", async () => {
  const { store } = setUp({ id: "l", kind: "read" });
  const onClose = vi.fn();
  const rights = () => [tillPermission("no_sale"), isManager()];
  expect(rights()).toEqual(["approve", false]);
  startPractice("counter");
  expect(rights()).toEqual(["yes", true]);
  store.render(() => <TimeClock person={{ id: "ann", name: "Ann", role: "cashier" }} onClose={onClose} />);
  await press("Clock in");
  await expect.poll(() => onClose).toHaveBeenCalled();
  // Ann's clock-in closes its window as a real one would, yet Sam is still signed in and the store
  // received no clockIn command.
  expect([currentOperator()?.id, store.commands("clockIn")]).toEqual(["sam", []]);
});

// Step 1 moves on by a tap on its target, so it has no Next button, and the double tap must not
// carry over into step 2. Step 2 has wait "next", so tapping its target leaves it in place until
// Next is pressed.
test("the coach moves one step for two taps, waits where it is told to, and saves once", async () => {
  const target = { text: "orders of today" };
  const steps = [
    { say: "1", target },
    { say: "2", target, wait: "next" },
    { say: "3", target: { selector: "((", text: "Nowhere" } },
  ];
  const { store, open } = setUp({ id: "l", kind: "walkthrough", steps });
  open();
  await press("Start on the till");
  await sees("Step 1 of 3");
  await expect.element(key("Next")).not.toBeInTheDocument();
  await key("Orders of today").dblClick();
  await sees("Step 2 of 3");
  await press("Orders of today");
  await press("Next");
  await sees("Look for “Nowhere” on the screen.");
  await press("Next");
  await press("Do it again");
  // The run starts over at its first step, while the list of records still holds just the one from
  // the first time through.
  expect(coachRun()).toMatchObject({ i: 0 });
  expect(store.commands("recordTraining")).toMatchObject([{ kind: "walkthrough", passed: true }]);
});

// Pay is not on the page until "View order" has been pressed, so practice has to press that first
// and then find the new button.
test("on a phone, practice that starts on the pay screen opens the order first", async () => {
  const [orderOpen, setOrderOpen] = createSignal(false);
  const pay = vi.fn();
  testStore().render(() => (
    <>
      <div class="order-bar">
        <Button onPress={() => setOrderOpen(true)}>View order</Button>
      </div>
      <Show when={orderOpen()}>
        <Button onPress={pay}>Pay R57.00</Button>
      </Show>
    </>
  ));
  startPractice("pay");
  await expect.poll(() => pay).toHaveBeenCalledOnce();
});

// A course may name a button in the store's language or in English. Both names must lead to the
// same button, the English one by way of the dictionary given to setLanguage.
test.each(["Bestellungen", "Orders"])(
  "in a German store the coach finds the button that a course calls %s",
  (text) => {
    setLanguage("de", { Orders: "Bestellungen" });
    testStore().render(() => <Button>Bestellungen</Button>);
    expect(findCoachTarget({ text })?.textContent).toBe("Bestellungen");
  },
);
