// A person's training, over the whole window: their path, one course, or one lesson of it.
import { createMemo, Index, Match, Show, Switch } from "solid-js";
import { type CourseStatus, type TrainingCard, translate } from "#core";
import { Button } from "#ui/button.tsx";
import { Modal } from "#ui/modal.tsx";
import { ProgressBar } from "#ui/progress.tsx";
import type { Operator } from "../operator.ts";
import {
  cardLine,
  courseStatusLabels,
  lessonLine,
  lessonsDone,
  lessonTitle,
  resumeLabel,
} from "./course-words.ts";
import { LessonPlayer } from "./lessons/lesson-player.tsx";
import { closeTraining } from "./open-training.ts";
import { startPractice } from "./practice/start-practice.ts";
import { RealTillWaiting } from "./real-till-waiting.tsx";
import styles from "./training.module.css";
import { trainingCardsFor } from "./training-progress.ts";
import { setTrainingView, trainingView } from "./training-state.ts";

/**
 * A status without an entry here gets a plain badge, since CourseCard falls back to an empty
 * class.
 */
const statusTones: Partial<Record<CourseStatus["status"], string>> = {
  passed: "ok",
  overdue: "bad",
  expired: "warn",
};

/**
 * Without a lesson id this opens the course's list of lessons, with one it opens that lesson. The
 * view holds only ids, and the panel looks up the objects itself.
 */
function showCourse({ course }: TrainingCard, lesson?: string): void {
  setTrainingView({ k: "course", family: course.family, lesson });
}

/**
 * Narrows the view to its course form. On the path page, or with the panel closed, it gives
 * undefined, so the lookups by family and lesson find nothing.
 */
function courseView() {
  const view = trainingView();
  return view?.k === "course" ? view : undefined;
}

/**
 * The view's ids are looked up among the person's current cards, and what is found decides the
 * page: a lesson gives the player, a course alone its list, and neither gives the path. An id that
 * has left the catalogue therefore falls back to the next wider page instead of failing.
 */
export function TrainingPanel(props: { person: Operator }) {
  const cards = createMemo(() => trainingCardsFor(props.person));
  // Looked up again whenever the cards change, so a lesson just passed shows in the open course
  // without any step here.
  const card = createMemo(() => cards().find(({ course }) => course.family === courseView()?.family));
  const lesson = () => card()?.course.lessons.find(({ id }) => id === courseView()?.lesson);
  // By name, not by object: a new catalogue must not start a quiz over.
  const page = createMemo(() =>
    JSON.stringify([card()?.course.family, card()?.course.version, lesson()?.id]),
  );

  // Goes up one level: from a lesson to its course, from a course to the path. It asks for the
  // lesson that was found, not the id in the view: if that lesson is gone, the course list is
  // already on screen, and back must lead to the path.
  function back(): void {
    const shown = card();
    if (shown && lesson()) showCourse(shown);
    else setTrainingView({ k: "path" });
  }

  // Built anew whenever the page string changes. That string is never empty, as missing ids are
  // written as null, so the keyed Show around it always has a page to draw, the path included.
  function Page() {
    // Read once for each build of the page, so a lesson under way keeps the course and lesson it
    // began with, even when a new catalogue brings equal ids in new objects. The list and the path
    // read their cards live instead, and follow every change.
    const [course, opened] = [card()?.course, lesson()];
    return (
      <div class="sheet-body">
        <div class={`stack stack-loose ${styles.page}`}>
          <Switch fallback={<TrainingPath cards={cards()} />}>
            <Match when={course && opened && { course, lesson: opened }}>
              {(shown) => <LessonPlayer course={shown().course} lesson={shown().lesson} />}
            </Match>
            <Match when={card()}>{(shown) => <CourseView card={shown()} />}</Match>
          </Switch>
        </div>
      </div>
    );
  }

  // The header stands outside the keyed page, so its title and buttons update in place while the
  // body is built anew.
  return (
    <Modal
      layer="training"
      label={translate("Training")}
      class={styles.panel}
      scrimClass={styles.wholeWindow}
      onEscape={closeTraining}
      holdsWork
    >
      <header>
        <Show when={courseView()}>
          <Button tone="ghost" size="small" onPress={back}>
            {translate("← Back")}
          </Button>
        </Show>
        <div class={styles.heading}>
          <h2>
            <bdi>{card()?.course.title ?? translate("Your training")}</bdi>
          </h2>
          <p class="aside">
            <RealTillWaiting otherwise={<bdi>{props.person.name}</bdi>} />
          </p>
        </div>
        <Button tone="ghost" size="small" onPress={closeTraining}>
          {translate("Close")}
        </Button>
      </header>
      <Show when={page()} keyed>
        <Page />
      </Show>
    </Modal>
  );
}

/**
 * Practice is offered below the courses even when there are none for this role. Index ties each
 * row to its position, so a changed card updates its row and does not replace the button under
 * somebody's finger.
 */
function TrainingPath(props: { cards: TrainingCard[] }) {
  return (
    <>
      <div class="stack">
        <p class="muted">
          {props.cards.length > 0
            ? translate("Your courses, in order. Each one opens when the one before it is passed.")
            : translate("No training for your role yet.")}
        </p>
        <Index each={props.cards}>{(card) => <CourseCard card={card()} />}</Index>
      </div>
      <section class="well stack">
        <h3>{translate("Practise on the till")}</h3>
        <p>
          {translate(
            "Training mode: ring up orders and take payments on a copy of the menu. Nothing is a real sale, prints or opens the drawer.",
          )}
        </p>
        <Button onPress={() => startPractice("counter")}>{translate("Start practising")}</Button>
      </section>
    </>
  );
}

/**
 * A locked course can be seen but not opened, which is what keeps the courses in order.
 */
function CourseCard(props: { card: TrainingCard }) {
  // A function, not a constant, because Index puts new cards into the same row; a constant would
  // go on showing the first one.
  const course = () => props.card.course;
  return (
    <Button class={styles.row} disabled={props.card.locked} onPress={() => showCourse(props.card)}>
      <span class={styles.mark}>{course().step}</span>
      <span class={styles.words}>
        <b>
          <bdi>{course().title}</bdi>
        </b>
        <Show when={course().about}>
          <small>
            <bdi>{course().about}</bdi>
          </small>
        </Show>
        <ProgressBar label={course().title} done={lessonsDone(props.card)} of={course().lessons.length} />
        <small>{cardLine(props.card)}</small>
      </span>
      <span class={`badge ${statusTones[props.card.status] ?? ""}`}>
        {courseStatusLabels()[props.card.status]}
      </span>
    </Button>
  );
}

/**
 * Lessons have no lock of their own: any of them can be opened, in any order, done or not. Only
 * the large button suggests where to go on. It takes the card's next lesson or, when there is
 * none, the first of the course, so a finished course can be gone through again. A course without
 * lessons gets no button.
 */
function CourseView(props: { card: TrainingCard }) {
  const course = () => props.card.course;
  const isDone = (id: string) => props.card.done.includes(id);
  return (
    <>
      <Show when={course().about}>
        <p class="lead" dir="auto">
          {course().about}
        </p>
      </Show>
      <div class="stack">
        <Index each={course().lessons}>
          {(lesson) => (
            <Button class={styles.row} onPress={() => showCourse(props.card, lesson().id)}>
              <span class={`${styles.mark} ${isDone(lesson().id) ? styles.done : ""}`}>
                {isDone(lesson().id) ? "✓" : ""}
              </span>
              <span class={styles.words}>
                <b>
                  <bdi>{lessonTitle(lesson())}</bdi>
                </b>
                <small>{lessonLine(lesson())}</small>
              </span>
            </Button>
          )}
        </Index>
      </div>
      <Show when={props.card.next ?? course().lessons[0]?.id}>
        {(next) => (
          <Button nextStep size="large" onPress={() => showCourse(props.card, next())}>
            {resumeLabel(props.card)}
          </Button>
        )}
      </Show>
    </>
  );
}
