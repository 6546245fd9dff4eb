import type { CountScope } from "../count/count-list.ts";
import type { MovePreset } from "../movements/move-stock-form.tsx";
import type { BatchPreset } from "../prepare/make-batch-form.tsx";

/** What the back office shows, and what that view is opened with. */
export type BackOfficeView =
  | {
      key:
        | "home"
        | "plan"
        | "receive"
        | "waste"
        | "transfer"
        | "cash"
        | "out"
        | "portion"
        | "return"
        | "labels";
    }
  | { key: "count-essential" | "count-full"; preset?: CountScope["preset"] }
  | { key: "move"; preset?: MovePreset }
  | { key: "make"; preset?: BatchPreset };
