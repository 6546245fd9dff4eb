// Leads through a walkthrough on the practice till: a spotlight on the step's control, and a bubble beside it.
// The till knows nothing of it, so it looks for the control again and again.
import { batch, createEffect, createMemo, createSignal, Index, type JSX, on, Show, untrack } from "solid-js";
import { translate } from "#core";
import { Button } from "#ui/button.tsx";
import { onLayer } from "#ui/layers.ts";
import { listenToWindow } from "#ui/listen.ts";
import { createTimer } from "#ui/timer.ts";
import { lessonView, wayOn } from "../course-words.ts";
import { saveLessonResult } from "../lesson-results.ts";
import { type CoachRun, coachRun, leavePractice, setCoachRun } from "../practice/practice-mode.ts";
import { startWalkthrough } from "../practice/start-practice.ts";
import styles from "./coach.module.css";
import { findCoachTarget } from "./find-coach-target.ts";
import { type Box, hasMoved, holeAround, panelsAround, placeBubble, type Size } from "./spotlight.ts";

/**
 * The control is sought five times a second, as scrolling and sheets move it without telling the
 * coach.
 */
const measureEveryMs = 200;
const advanceDelayMs = 380;
/**
 * Height kept free at the foot of the window when the bubble is placed by a hole. The dimming and
 * a centred bubble use the full height.
 */
const bannerPx = 52;

/**
 * Reads the run afresh, since a delayed call may come after practice has ended or the walkthrough
 * is finished, and then it does nothing. With three steps, i goes 0, 1, 2, and the next call
 * finishes the run and leaves i at 2.
 */
function advanceCoach(): void {
  const run = coachRun();
  if (!run || run.finished) return;
  if (run.lesson.steps?.[run.i + 1]) {
    setCoachRun({ ...run, i: run.i + 1 });
    return;
  }
  // Marked as finished before the save, which is not awaited, so a second call returns early and
  // the result is saved once.
  setCoachRun({ ...run, finished: true });
  void saveLessonResult(run.course, run.lesson, { passed: true, secs: (Date.now() - run.started) / 1000 });
}

/**
 * Has no step once the run is finished. The search then finds no target, the hole closes, the
 * whole window is dimmed and the bubble moves to the middle.
 */
function stepOf({ lesson, i, finished }: CoachRun) {
  return finished ? undefined : lesson.steps?.[i];
}

/**
 * Compared by its numbers, because each measurement makes a new object, and without this
 * everything that reads the size would run again every time.
 */
function createSize(initial: Size) {
  return createSignal(initial, { equals: (a, b) => a.w === b.w && a.h === b.h });
}

function at({ top, left, width, height }: Box): JSX.CSSProperties {
  return { top: `${top}px`, left: `${left}px`, width: `${width}px`, height: `${height}px` };
}

export function CoachOverlay(props: { run: CoachRun }) {
  const step = createMemo(() => stepOf(props.run));
  // Keeps the old box while its four numbers differ by no more than 1 px in sum. The comparison is
  // with the box last kept, so a slow drift still shows once it adds up.
  const [box, setBox] = createSignal<Box | undefined>(undefined, {
    equals: (a, b) => (a && b ? !hasMoved(a, b) : a === b),
  });
  // A first guess, used until the bubble is on the page and can be measured.
  const [bubbleSize, setBubbleSize] = createSize({ w: 340, h: 140 });
  const [windowSize, setWindowSize] = createSize({ w: innerWidth, h: innerHeight });
  const hole = createMemo(() => {
    const found = box();
    return found && holeAround(found);
  });
  const advance = createTimer();
  let advancing = false;
  let target: Element | undefined;
  let bubble: HTMLDivElement | undefined;

  // Runs on a timer and on each change of the run. It keeps the target for noticeUse, and the
  // boxes that the drawing depends on.
  function measure(): void {
    // The press has just closed the fold or opened a sheet; looking now would undo the one or flash the other.
    if (advancing) return;
    target = findCoachTarget(untrack(step)?.target);
    // Set together, so that the panels are not worked out from a new hole and an old window size.
    batch(() => {
      setBox(target?.getBoundingClientRect());
      setWindowSize({ w: innerWidth, h: innerHeight });
    });
    if (bubble) setBubbleSize({ w: bubble.offsetWidth, h: bubble.offsetHeight });
  }

  // Moves on when the control itself is used. A step that waits for "next" ignores this, and so
  // does a second press while the first is still waiting out its delay.
  function noticeUse(event: Event): void {
    if (advancing || step()?.wait === "next") return;
    // A press often lands on an icon or text inside the control, hence contains and not equality.
    // The target is the one from the last measurement.
    if (!(event.target instanceof Node && target?.contains(event.target))) return;
    // A resting button did nothing, so the step is still to do.
    if (target.getAttribute("aria-disabled") === "true") return;
    // Holds off measuring and further presses until the effect below sees the new run and clears
    // it.
    advancing = true;
    advance.after(advanceDelayMs, advanceCoach);
  }

  createTimer().every(measureEveryMs, measure);
  // Also runs at the start, so the first step is measured at once and not after the first 200 ms.
  createEffect(
    on(
      () => props.run,
      () => {
        // "Next" may have overtaken it, and it would skip a step.
        advance.stop();
        advancing = false;
        measure();
      },
    ),
  );
  // In the capture phase the window hears the press before the control does, even if the control's
  // own handler stops the event.
  listenToWindow("pointerup", noticeUse, { capture: true });
  listenToWindow("keydown", (event) => ["Enter", " "].includes(event.key) && noticeUse(event), {
    capture: true,
  });

  // Without a hole there are two cases. A step whose control is not found leaves the screen clear,
  // so that it can be looked for, and a step without a target dims everything.
  function dimmed(): Box[] {
    const [lit, size] = [hole(), windowSize()];
    if (lit) return panelsAround(lit, size);
    return step()?.target ? [] : [{ top: 0, left: 0, width: size.w, height: size.h }];
  }

  // Without a hole the bubble is centred: 340 by 140 in a window of 1000 by 700 stands at top 280,
  // left 330.
  function bubblePlace(): JSX.CSSProperties {
    const [lit, { w, h }, size] = [hole(), windowSize(), bubbleSize()];
    const { top, left } = lit
      ? placeBubble(lit, { w, h: h - bannerPx }, size)
      : { top: (h - size.h) / 2, left: (w - size.w) / 2 };
    return { top: `${top}px`, left: `${left}px` };
  }

  // The class train-ui on both parts keeps them out of the search in findCoachTarget, which would
  // otherwise take the bubble's own buttons for the till's, or the dimming for a cover.
  return (
    <>
      <div class={`train-ui ${styles.dimming}`} style={onLayer("coachDimming")}>
        <Index each={dimmed()}>{(panel) => <div class={styles.dim} style={at(panel())} />}</Index>
        <Show when={hole()}>{(lit) => <div class={styles.ring} style={at(lit())} />}</Show>
      </div>
      <div
        ref={bubble}
        class={`train-ui stack ${styles.bubble}`}
        style={{ ...onLayer("coachBubble"), ...bubblePlace() }}
        role="status"
        aria-live="polite"
      >
        <Show when={!props.run.finished} fallback={<WellDone run={props.run} />}>
          <Instruction run={props.run} found={box() !== undefined} />
        </Show>
      </div>
    </>
  );
}

/**
 * "Next" also appears when the control cannot be found, so that a walkthrough does not get stuck
 * on a missing button.
 */
function Instruction(props: { run: CoachRun; found: boolean }) {
  const step = () => stepOf(props.run);
  return (
    <>
      <p class="aside">
        {translate("Step {i} of {n}", { i: props.run.i + 1, n: props.run.lesson.steps?.length ?? 0 })}
      </p>
      <p class={styles.say} dir="auto">
        {step()?.say}
      </p>
      <Show when={step()?.target && !props.found}>
        <p class="muted">{translate("Look for “{x}” on the screen.", { x: step()?.target?.text ?? "" })}</p>
      </Show>
      <div class={styles.buttons}>
        <Button tone="ghost" size="small" onPress={() => leavePractice(lessonView(props.run))}>
          {translate("Stop")}
        </Button>
        <Show when={!props.found || step()?.wait === "next"}>
          <Button nextStep size="small" onPress={advanceCoach}>
            {translate("Next")}
          </Button>
        </Show>
      </div>
    </>
  );
}

function WellDone(props: { run: CoachRun }) {
  const title = () => props.run.lesson.title || translate("the walkthrough");
  return (
    <>
      <p class={styles.say}>{translate("Well done")}</p>
      <p>
        {translate("You finished “{title}”. Everything you rang up here is thrown away.", { title: title() })}
      </p>
      <div class={styles.buttons}>
        <Button tone="ghost" size="small" onPress={() => startWalkthrough(props.run)}>
          {translate("Do it again")}
        </Button>
        <Button nextStep size="small" onPress={() => leavePractice(wayOn(props.run).view)}>
          {wayOn(props.run).label}
        </Button>
      </div>
    </>
  );
}
