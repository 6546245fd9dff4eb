export * from "./course-path.ts";
export * from "./progress.ts";
export * from "./quiz.ts";
