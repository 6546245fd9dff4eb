// A quiz, one question at a time, each marked before the next. Every finished attempt is reported.
import { batch, createSignal, For, type JSX, Match, Show, Switch } from "solid-js";
import { passMark, type QuizAnswers, type QuizQuestion, quizPassed, quizScore, translate } from "#core";
import { Button } from "#ui/button.tsx";
import type { LessonOfCourse } from "../course-words.ts";
import styles from "./lessons.module.css";

interface QuizLessonProps extends Pick<LessonOfCourse<"quiz">, "lesson"> {
  /**
   * Runs at the end of each attempt, failed ones included, so one mounted lesson can call it
   * several times.
   */
  onDone: (score: number) => void;
  /** The button that is offered after a pass. */
  goOn: JSX.Element;
}

export function QuizLesson(props: QuizLessonProps) {
  // Read once, when the component is set up: a later change of `props.lesson` would alter the pass
  // mark but not the questions. A lesson without questions counts as an empty quiz, for which
  // nothing is drawn.
  const { questions = [] } = props.lesson;
  // Runs from 0 to `questions.length`. The last value lies past the final question and means that
  // the score is showing.
  const [index, setIndex] = createSignal(0);
  // Keyed by question id. "Try again" resets only the index, so old answers stay until they are
  // overwritten one by one. By the time the score shows again, each question has been answered
  // anew.
  const [answers, setAnswers] = createSignal<QuizAnswers>({});
  const result = () => quizScore(questions, answers());
  const passed = () => quizPassed(props.lesson, result().score);

  // Stores the answer and moves on in one batch, so the score screen never appears without the
  // last answer. With three questions, the third answer takes the index from 2 to 3, which equals
  // the length, and the score is reported. The check comes after the batch and so reads the new
  // index.
  function answer({ id }: QuizQuestion, chosen: readonly string[]): void {
    batch(() => {
      setAnswers({ ...answers(), [id]: chosen });
      setIndex(index() + 1);
    });
    if (index() === questions.length) props.onDone(result().score);
  }

  // The first match wins: a question while the index points at one, then the score. `keyed` builds
  // a new Question for each question object, which is what empties the choice and hides the
  // marking between questions.
  return (
    <Switch>
      <Match when={questions[index()]} keyed>
        {(question) => (
          <Question
            question={question}
            i={index() + 1}
            n={questions.length}
            onAnswer={(chosen) => answer(question, chosen)}
          />
        )}
      </Match>
      <Match when={questions.length > 0}>
        <div class={`well stack ${passed() ? styles.right : styles.wrong}`} role="status">
          <p class="figure">{result().score}%</p>
          <b>
            {passed()
              ? translate("Passed. Well done.")
              : translate("Not this time: you need {pct}% to pass.", { pct: passMark(props.lesson) })}
          </b>
          <p>{translate("{right} of {n} right", { right: result().right.length, n: questions.length })}</p>
        </div>
        <div class="columns">
          <Button onPress={() => setIndex(0)}>{translate("Try again")}</Button>
          <Show when={passed()}>{props.goOn}</Show>
        </div>
      </Match>
    </Switch>
  );
}

interface QuestionProps {
  question: QuizQuestion;
  i: number;
  n: number;
  onAnswer: (chosen: readonly string[]) => void;
}

/**
 * Holds the state of one question through two stages: choosing, then revealed. The same button
 * serves both, first showing the marking and then handing the choice to `onAnswer`. Since
 * `question` is read only once, the component must be built anew for each question.
 */
function Question(props: QuestionProps) {
  const { question } = props;
  const multi = question.kind === "multi";
  const [chosen, setChosen] = createSignal<readonly string[]>([]);
  const [revealed, setRevealed] = createSignal(false);
  // Marks this question as a quiz of one, so it is right only at a full 100 and follows the same
  // rule as the final score.
  const isRight = () => quizScore([question], { [question.id]: chosen() }).score === 100;

  function choose(id: string): void {
    // The choice is frozen once it is marked, so what is handed on is exactly what was shown as
    // right or wrong.
    if (revealed()) return;
    // A single choice replaces the last one. A multiple choice toggles: with a and b chosen,
    // pressing a leaves b, and pressing c gives a, b, c.
    if (!multi) setChosen([id]);
    else setChosen((ids) => (ids.includes(id) ? ids.filter((each) => each !== id) : [...ids, id]));
  }

  // After the reveal, each correct option is marked right even if it was not picked, and a picked
  // wrong one is marked wrong. A wrong option that was left alone stays plain.
  function marking({ id, correct }: QuizQuestion["options"][number]): string | undefined {
    if (!revealed()) return undefined;
    if (correct) return styles.right;
    return chosen().includes(id) ? styles.wrong : undefined;
  }

  function buttonLabel(): string {
    if (!revealed()) return translate("Check");
    return props.i < props.n ? translate("Next question") : translate("See my score");
  }

  return (
    <div class="stack">
      <p class="aside">
        {translate("Question {i} of {n}", { i: props.i, n: props.n })}
        {multi && translate(" · pick all that apply")}
      </p>
      <p class="lead" dir="auto">
        {question.text}
      </p>
      {/* biome-ignore lint/a11y/useAriaPropsSupportedByRole: both roles take a name */}
      <div class="options" role={multi ? "group" : "radiogroup"} aria-label={question.text}>
        <For each={question.options}>
          {(option) => (
            <Button
              kind="rapid"
              role={multi ? "checkbox" : "radio"}
              aria-checked={chosen().includes(option.id)}
              class={marking(option)}
              onPress={() => choose(option.id)}
            >
              <bdi>{option.label}</bdi>
            </Button>
          )}
        </For>
      </div>
      <Show when={revealed()}>
        <p class={`well ${isRight() ? styles.right : styles.wrong}`} role="status">
          <b>{isRight() ? translate("Right") : translate("Not quite")}</b>
          <Show when={question.explain}>
            <br />
            <bdi>{question.explain}</bdi>
          </Show>
        </p>
      </Show>
      <Button
        nextStep
        size="large"
        disabled={chosen().length === 0}
        onPress={() => (revealed() ? props.onAnswer(chosen()) : setRevealed(true))}
      >
        {buttonLabel()}
      </Button>
    </div>
  );
}
