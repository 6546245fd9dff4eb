// Plays one lesson, and saves its outcome. It is built afresh for each lesson, with the lesson as it was
// at that moment.
import { createSignal, type JSX, onMount, Show } from "solid-js";
import { dotted, quizPassed, translate } from "#core";
import { Button } from "#ui/button.tsx";
import { type LessonOfCourse, lessonKindLabels, lessonNumber, lessonTitle, wayOn } from "../course-words.ts";
import { type LessonOutcome, saveLessonResult } from "../lesson-results.ts";
import { setTrainingView } from "../training-state.ts";
import styles from "./lessons.module.css";
import { ReadLesson, VideoLesson } from "./media-lessons.tsx";
import { QuizLesson } from "./quiz-lesson.tsx";
import { SignoffLesson, WalkthroughLesson } from "./till-lessons.tsx";

/**
 * The props are read once, so another lesson needs a new player.
 */
export function LessonPlayer(props: LessonOfCourse) {
  const { course, lesson } = props;
  // The time spent counts from here, so it includes reading the page before a video or quiz is
  // begun.
  const openedAt = Date.now();
  const [saved, setSaved] = createSignal(false);
  const { label, view } = wayOn(props);
  const place = translate("Lesson {i} of {n}", { i: lessonNumber(props), n: course.lessons.length });

  // The save is not awaited, so the way on appears at once.
  function save(outcome: Omit<LessonOutcome, "secs">): void {
    setSaved(true);
    void saveLessonResult(course, lesson, { ...outcome, secs: (Date.now() - openedAt) / 1000 });
  }

  // The quiz places this button itself, through goOn, and the other kinds get it in the strip
  // below.
  function GoOn() {
    return (
      <Button nextStep onPress={() => setTrainingView(view)}>
        {label}
      </Button>
    );
  }

  // A walkthrough has no onDone, because its result is saved by the coach when the last step is
  // done, and this player's strip does not appear for it.
  function Body(): JSX.Element {
    switch (lesson.kind) {
      case "video":
        return <VideoLesson course={course} lesson={lesson} onDone={() => save({ passed: true })} />;
      case "read":
        return <ReadLesson course={course} lesson={lesson} onDone={() => save({ passed: true })} />;
      case "quiz":
        // A failed quiz is saved as well, with its score, and quizPassed decides which it is.
        return (
          <QuizLesson
            lesson={lesson}
            onDone={(score) => save({ passed: quizPassed(lesson, score), score })}
            goOn={<GoOn />}
          />
        );
      case "walkthrough":
        return <WalkthroughLesson course={course} lesson={lesson} />;
      case "signoff":
        return <SignoffLesson lesson={lesson} onDone={(by) => save({ passed: true, by })} />;
    }
  }

  // The strip is left out for a quiz, since saved is also set by a failed one, and "Lesson done"
  // would be untrue. It is scrolled into view once it is on the page, and only as far as needed,
  // because a long text may leave it below the edge.
  return (
    <>
      <div class="stack stack-tight">
        <p class="aside">{dotted(place, lessonKindLabels()[lesson.kind])}</p>
        <h3 class="title">
          <bdi>{lessonTitle(lesson)}</bdi>
        </h3>
      </div>
      <Body />
      <Show when={saved() && lesson.kind !== "quiz"}>
        <div
          ref={(strip) => onMount(() => strip.scrollIntoView({ block: "nearest" }))}
          class={`well spread ${styles.right}`}
          role="status"
        >
          <b>✓ {translate("Lesson done")}</b>
          <GoOn />
        </div>
      </Show>
    </>
  );
}
