// Digits as people type them: an Arabic or Hindi keyboard has its own.

/** The digits 0 to 9 in Arabic, Persian and Devanagari writing. */
const scriptDigits = "٠١٢٣٤٥٦٧٨٩۰۱۲۳۴۵۶۷۸۹०१२३४५६७८९";
const scriptDigit = new RegExp(`[${scriptDigits}]`, "g");

export function withPlainDigits(text: string): string {
  return text.replace(scriptDigit, (digit) => String(scriptDigits.indexOf(digit) % 10));
}

export function digitsOf(text: string): string {
  return withPlainDigits(text).replace(/\D/g, "");
}
