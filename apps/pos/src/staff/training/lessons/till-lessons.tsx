// The lessons that are done at the till: led by the coach, or watched by a manager.
import { createSignal, For, Index } from "solid-js";
import { type PracticeStart, translate } from "#core";
import { askManager } from "#frame/commands/ask-manager.ts";
import { Button } from "#ui/button.tsx";
import { CheckBox, ErrorLine } from "#ui/fields.tsx";
import type { LessonOfCourse } from "../course-words.ts";
import type { Walkthrough } from "../practice/practice-mode.ts";
import { startWalkthrough } from "../practice/start-practice.ts";
import { trainingPerson } from "../training-state.ts";
import styles from "./lessons.module.css";

/**
 * A function, not a constant, so that the labels are translated when they are drawn and not when
 * the module loads.
 */
const practiceStartLabels = (): Record<PracticeStart, string> => ({
  counter: translate("an empty order on the counter"),
  pay: translate("the pay screen, with a sample order rung up"),
  orders: translate("the list of today's orders"),
  cash: translate("stock and cash"),
});

/**
 * Describes the walkthrough and hands its props on to start it. A lesson without a start is
 * described as the counter, the same default that `startWalkthrough` uses, and a start with no
 * label here also reads as the counter. Without steps the button stays disabled.
 */
export function WalkthroughLesson(props: Walkthrough) {
  const { start = "counter", steps = [] } = props.lesson;
  return (
    <>
      <p>
        {translate("This lesson is done on the till, in training mode. It starts on {start}.", {
          start: practiceStartLabels()[start] ?? practiceStartLabels().counter,
        })}
      </p>
      <div class={styles.prose} dir="auto">
        <ol>
          <For each={steps}>{({ say }) => <li>{say}</li>}</For>
        </ol>
      </div>
      <p class="muted">
        {translate("A marker shows you where to tap at each step. Nothing you ring up is a real sale.")}
      </p>
      <Button nextStep size="large" disabled={steps.length === 0} onPress={() => startWalkthrough(props)}>
        {translate("Start on the till")}
      </Button>
    </>
  );
}

/**
 * Goes from ticking to approval to report: the button opens only when each box is ticked, the
 * manager approves, and `onDone` gets the manager's name. After that the boxes and the button are
 * locked, so one mounted lesson reports once.
 */
export function SignoffLesson(
  props: Pick<LessonOfCourse<"signoff">, "lesson"> & { onDone: (manager: string) => void },
) {
  const { checklist = [] } = props.lesson;
  // One flag for each checklist entry, matched by position. An empty checklist gives an empty
  // list, which contains no `false`, so the button has to test the length separately.
  const [ticked, setTicked] = createSignal(checklist.map(() => false));
  const [signedOff, setSignedOff] = createSignal(false);
  const [error, setError] = createSignal<string>();

  async function signOff(): Promise<void> {
    const name = trainingPerson()?.name ?? "";
    // Waits for the manager. Without an approval nothing changes, and an error from an earlier try
    // stays on screen.
    const approval = await askManager(translate("You watched {name} do everything on this list.", { name }));
    if (!approval) return;
    // A supervisor cannot sign off their own lesson.
    setError(approval.name === name ? translate("That PIN cannot approve this") : undefined);
    // The signal already holds the new value here. A valid approval has just cleared any earlier
    // error, so only a refusal of this try stops the sign-off.
    if (error()) return;
    setSignedOff(true);
    props.onDone(approval.name);
  }

  return (
    <>
      <p>{translate("A manager watches you do each of these, ticks them, then signs off with their PIN.")}</p>
      <div class="stack stack-tight">
        <Index each={checklist}>
          {(text, index) => (
            <CheckBox
              checked={ticked()[index] === true}
              disabled={signedOff()}
              onChange={(checked) => setTicked((all) => all.map((was, at) => (at === index ? checked : was)))}
            >
              <bdi>{text()}</bdi>
            </CheckBox>
          )}
        </Index>
      </div>
      <ErrorLine text={error()} />
      <Button
        nextStep
        size="large"
        disabled={signedOff() || checklist.length === 0 || ticked().includes(false)}
        onPress={signOff}
      >
        {translate("Manager signs off")}
      </Button>
    </>
  );
}
