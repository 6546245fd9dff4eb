// The courses that head office publishes, and its record of who has passed what. Days are "YYYY-MM-DD".

export interface TrainingSettings {
  courses?: TrainingCourse[];
  done?: TrainingDone;
  /** With `gate_selling`, a person sells only once their gate courses are passed. */
  settings?: { gate_selling?: boolean };
  tips?: TrainingTip[];
}

export interface TrainingTip {
  /** A video file, or a YouTube or Vimeo link. */
  url: string;
  title: string;
}

export interface TrainingCourse {
  /** The course's identity across versions. */
  family: string;
  version: number;
  title: string;
  about?: string;
  /** It opens once every course of a lower step is passed. */
  step: number;
  /** Role ids. None: everyone. */
  roles?: string[];
  gate?: boolean;
  /** Without this day the course never shows and never gates. */
  launch?: string;
  mandatory?: boolean;
  due_days?: number;
  /** 0 or absent: never due again. */
  renew_months?: number;
  show?: { till?: boolean };
  /** The addresses of its own videos and documents, by id. */
  media_urls?: Record<string, string>;
  lessons: TrainingLesson[];
}

export type TrainingLesson = { id: string; title?: string; minutes?: number } & (
  | { kind: "video"; media?: string; url?: string; body?: string }
  | { kind: "read"; body?: string; sop?: string }
  | { kind: "quiz"; questions?: QuizQuestion[]; pass_pct?: number }
  | { kind: "walkthrough"; start?: PracticeStart; steps?: WalkthroughStep[] }
  | { kind: "signoff"; checklist?: string[] }
);

export type LessonKind = TrainingLesson["kind"];
export type PracticeStart = "counter" | "pay" | "orders" | "cash";

export interface QuizQuestion {
  id: string;
  /** "multi" picks all that apply; anything else has one answer. */
  kind?: string;
  text: string;
  options: { id: string; label: string; correct?: boolean }[];
  explain?: string;
}

export interface WalkthroughStep {
  say: string;
  target?: { selector?: string; text?: string };
  /** "next" waits for the Next button. */
  wait?: string;
}

export interface CourseRecord {
  /** The ids of the lessons passed. */
  lessons?: string[];
  /** Milliseconds since the epoch, or an ISO 8601 text. */
  passed_at?: number | string;
  due?: string;
}

/** By person, then by course family. */
export type TrainingDone = Record<string, Record<string, CourseRecord>>;
