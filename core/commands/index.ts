export { CommandError } from "./command-error.ts";
export * from "./context.ts";
export { tableOrder as openTableOrder } from "./order-rules.ts";
export * from "./page-agent.ts";
export { recordDrafts } from "./record-drafts.ts";
export { type CommandRequest, type CommandResult, runCommand } from "./run-command.ts";
export { type CommandName, isCommandName, type TillCommands, tillCommands } from "./till-commands.ts";
