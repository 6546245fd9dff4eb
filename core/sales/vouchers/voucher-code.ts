// A voucher's code: 12 digits, the last a Luhn check digit. How it is read when typed or scanned,
// how it is shown, and how a till makes one while head office is out of reach.
import { seededHash } from "../../events/digest.ts";
import { digitsOf, withPlainDigits } from "../../formats/digits.ts";
import { sumBy } from "../../values/numbers.ts";

const twelveDigits = /^\d{12}$/;
const tillCodeSeed = 7;

export function luhnCheckDigit(digits: string): number {
  const sum = sumBy([...digits].reverse().entries(), ([position, digit]) => {
    const value = Number(digit) * (position % 2 === 0 ? 2 : 1);
    return value > 9 ? value - 9 : value;
  });
  return (10 - (sum % 10)) % 10;
}

export function isValidVoucherCode(text: string): boolean {
  return twelveDigits.test(text) && luhnCheckDigit(text.slice(0, 11)) === Number(text[11]);
}

/** The code as it is stored. A scan may hold it inside a longer text: a receipt line, a link. */
export function normaliseVoucherCode(text: string): string {
  if (/^[\d\s-]*$/.test(withPlainDigits(text))) return digitsOf(text);
  const embedded = text.match(/\d{12}(?!\d)/g)?.pop();
  return (
    embedded ??
    text
      .replace(/[^A-Za-z0-9]/g, "")
      .toUpperCase()
      .slice(0, 40)
  );
}

export function formatVoucherCode(code: string): string {
  return code.replace(/^(\d{4})(\d{4})(\d{4})$/, "$1 $2 $3");
}

/** The same device and line always give the same code. */
export function tillMadeVoucherCode(device: string, lineId: string): string {
  const body = `9${String(seededHash(`${device}|${lineId}`, tillCodeSeed) % 1e10).padStart(10, "0")}`;
  return `${body}${luhnCheckDigit(body)}`;
}
