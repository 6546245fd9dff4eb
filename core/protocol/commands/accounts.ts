// House accounts and residents' meals. With its own `posting_id` or `booking_id`, a command may be sent twice.
import type { MealDaypart, MealOption, MealService, postingSources } from "../../events/vocabulary.ts";
import type { Records } from "./command.ts";

type Posting = {
  account_id: string;
  posting_id?: string;
  source?: (typeof postingSources)[number];
  /** The customer's order number, or who signed. */
  ref?: string;
};

export interface AccountCommands {
  chargeAccount: Records<Posting & { order_id: string; amount?: number; seat?: number }>;
  receiveOnAccount: Records<
    Posting & {
      amount: number;
      method: "cash" | "card";
      tendered?: number;
      terminal_ref?: string;
      drawer?: string;
    }
  >;
  bookMeal: Records<{
    booking_id?: string;
    /** The resident's number. */
    resident: string;
    date: string;
    daypart: MealDaypart;
    option: MealOption;
    service?: MealService;
  }>;
  cancelMealBooking: Records<{ booking_id: string; reason?: string }>;
  collectMeal: Records<{ booking_id: string }>;
  noShowMeal: Records<{ booking_id: string; by?: string }>;
}
