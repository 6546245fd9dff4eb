export * from "./agent-status.ts";
