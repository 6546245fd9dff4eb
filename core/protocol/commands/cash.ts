// The drawer and the trading day. Without `drawer`, a command means this device's own.
import type { CloseDayChecks } from "../../day-end/close-day-checks.ts";
import type { DayFlash } from "../../day-end/day-flash.ts";
import type { cashMoveKinds } from "../../events/vocabulary.ts";
import type { Answers, NoArgs, PrintResult, Records } from "./command.ts";

/** A given `flash` is taken as it is; otherwise it is worked out for the day, by default the open one. */
type FlashChoice = { business_day?: string; flash?: DayFlash };

export interface CashCommands {
  /** `new_day` trades a closed date again under its next Z, where a manager would else reopen the last. */
  openDay: Records<{ business_day?: string; new_day?: boolean }>;
  closeDay: Records<{ clock_out_all?: boolean }>;

  openDrawer: Records<{ reason?: "no_sale" | "float" | "cash_up"; why?: string; note?: string }>;
  openShift: Records<{ drawer?: string; float?: number }>;
  cashMove: Records<{
    drawer?: string;
    move_id?: string;
    kind: (typeof cashMoveKinds)[number];
    amount: number;
    reason?: string;
    /** A pay-out's expense account, whether there is a slip for it, and a remark. */
    account?: string;
    slip?: boolean;
    note?: string;
  }>;
  countDrawer: Records<{
    drawer?: string;
    count_id?: string;
    /** "z" ends the shift. */
    kind?: "x" | "z";
    /** How many of each note and coin, by its cents. Without any, `total` counts. */
    denominations?: Record<string, number>;
    total?: number;
    variance_reason?: string;
    note?: string;
  }>;
}

export interface DayEndServices {
  closeDayCheck: Answers<NoArgs, CloseDayChecks>;
  dayFlash: Answers<FlashChoice, DayFlash>;
  printFlash: Answers<FlashChoice, PrintResult>;
}
