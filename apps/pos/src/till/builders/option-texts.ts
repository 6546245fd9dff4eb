// The small print of the option groups: what a group still wants, and what an option costs.
import {
  type CountedPick,
  checkModifierGroup,
  isHold,
  type ModifierGroup,
  type ModifierOption,
  optionPrice,
  translate,
} from "#core";
import { formatMoneyPlain } from "#frame/display/money.ts";

export interface Hint {
  text: string;
  /**
   * Absent for an empty group that owes nothing, and for one without a minimum whose picks fail
   * the check.
   */
  mark?: "wanting" | "done";
}

/**
 * What is still owed comes first, so an empty group with a minimum of 1 reads as required and not
 * as a bare hint. Two picks where three may be had read "2 of 3".
 */
export function groupStanding(group: ModifierGroup, picks: readonly CountedPick[]): Hint {
  const { total, ok, hint } = checkModifierGroup(group, picks);
  const { min, max } = group;
  if (min >= 1 && !ok)
    return { text: translate("Required · {x}", { x: hint.toLowerCase() }), mark: "wanting" };
  if (total === 0) return { text: hint };
  return {
    text: max > 1 ? translate("{total} of {max}", { total, max }) : hint,
    mark: ok ? "done" : undefined,
  };
}

export function surchargeText(cents = 0): string | undefined {
  return cents > 0 ? `+${formatMoneyPlain(cents)}` : undefined;
}

/**
 * A surcharge hides the other notes, even on a hold.
 */
export function optionNote(group: ModifierGroup, option: ModifierOption, size?: string): string | undefined {
  const surcharge = surchargeText(optionPrice(option, size));
  if (surcharge) return surcharge;
  if (isHold(option)) return translate("Hold");
  return group.max === 1 ? undefined : translate("No charge");
}
