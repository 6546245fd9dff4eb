// Marking a quiz. A question is right with every correct option chosen, and no other.
import type { QuizQuestion } from "../catalog/training.ts";

/** The chosen option ids, by question id. */
export type QuizAnswers = Readonly<Record<string, readonly string[]>>;

function isRight({ options }: QuizQuestion, chosen: readonly string[] = []): boolean {
  const correct = options.filter((option) => option.correct);
  return new Set(chosen).size === correct.length && correct.every(({ id }) => chosen.includes(id));
}

export function quizScore(
  questions: readonly QuizQuestion[],
  answers: QuizAnswers,
): { score: number; right: string[] } {
  const right = questions.filter((question) => isRight(question, answers[question.id])).map(({ id }) => id);
  return { score: questions.length === 0 ? 100 : Math.round((right.length * 100) / questions.length), right };
}

export function passMark(lesson: { pass_pct?: number }): number {
  return lesson.pass_pct ?? 80;
}

export function quizPassed(lesson: { pass_pct?: number }, score: number): boolean {
  return score >= passMark(lesson);
}
