// What a cashier types, as an international number. In a country without a row only numbers that begin
// with "+" or "00" are understood.
import { ownEntry } from "../values/records.ts";
import { digitsOf } from "./digits.ts";
import { currentCountry } from "./region.ts";

interface PhoneCountry {
  /** The calling code. */
  cc: string;
  /** National numbers begin with a 0 that the international form drops. */
  trunk: boolean;
  /** The valid lengths without calling code and trunk 0. */
  len: readonly number[];
  /** A national number is also taken without its trunk 0. */
  bare: boolean;
}

export const phoneCountries: Readonly<Record<string, PhoneCountry>> = {
  ZA: { cc: "27", trunk: true, len: [9], bare: false },
  LS: { cc: "266", trunk: false, len: [8], bare: false },
  BW: { cc: "267", trunk: false, len: [7, 8], bare: false },
  NA: { cc: "264", trunk: true, len: [8, 9], bare: false },
  ZM: { cc: "260", trunk: true, len: [9], bare: false },
  MZ: { cc: "258", trunk: false, len: [8, 9], bare: false },
  GH: { cc: "233", trunk: true, len: [9], bare: false },
  NG: { cc: "234", trunk: true, len: [8, 10], bare: false },
  SD: { cc: "249", trunk: true, len: [9], bare: false },
  MU: { cc: "230", trunk: false, len: [7, 8], bare: false },
  AE: { cc: "971", trunk: true, len: [8, 9], bare: false },
  OM: { cc: "968", trunk: false, len: [8], bare: false },
  JO: { cc: "962", trunk: true, len: [8, 9], bare: false },
  QA: { cc: "974", trunk: false, len: [8], bare: false },
  GB: { cc: "44", trunk: true, len: [10], bare: false },
  CH: { cc: "41", trunk: true, len: [9], bare: false },
  CA: { cc: "1", trunk: false, len: [10], bare: false },
  US: { cc: "1", trunk: false, len: [10], bare: false },
  SG: { cc: "65", trunk: false, len: [8], bare: false },
  IN: { cc: "91", trunk: true, len: [10], bare: true },
  BR: { cc: "55", trunk: true, len: [10, 11], bare: true },
};

const trunkPlans = Object.values(phoneCountries).filter(({ trunk }) => trunk);

/** The digits of the international number, without "+"; null when the text is no plausible number. */
export function e164Digits(text: string | undefined, country: string = currentCountry()): string | null {
  const typed = text?.trim() ?? "";
  const digits = digitsOf(typed);
  if (!digits) return null;
  if (typed.startsWith("+")) return withoutTrunkZero(digits);
  if (digits.startsWith("00")) return withoutTrunkZero(digits.slice(2));
  const plan = ownEntry(phoneCountries, country);
  return plan ? fromNational(digits, plan) : null;
}

function fromNational(digits: string, plan: PhoneCountry): string | null {
  if (digits.startsWith("0"))
    return plan.trunk && fits(digits.slice(1), plan) ? plan.cc + digits.slice(1) : null;
  if ((!plan.trunk || plan.bare) && fits(digits, plan)) return plan.cc + digits;
  return digits.startsWith(plan.cc) && fits(digits.slice(plan.cc.length), plan) ? digits : null;
}

/** "+27 (0)82 555 0199" is a common spelling, and must name the same customer as "082 555 0199". */
function withoutTrunkZero(digits: string): string {
  const plan = trunkPlans.find(({ cc }) => digits[cc.length] === "0" && digits.startsWith(cc));
  return (plan && fromNational(digits.slice(plan.cc.length), plan)) ?? digits;
}

function fits(number: string, plan: PhoneCountry): boolean {
  // No North American area code begins with 0 or 1.
  return plan.len.includes(number.length) && !(plan.cc === "1" && /^[01]/.test(number));
}
