// Typed text as the words that names and addresses are compared by, in whatever script it was typed.
import { withPlainDigits } from "../formats/digits.ts";

const word = /[\p{L}\p{M}\p{N}]+/gu;
/** Latin accents, Arabic vowel signs and hamzas. Devanagari's marks are its vowels, so they stay. */
const optionalMarks = /[\u0300-\u036f]|[\u064b-\u065f]|\u0670|\u0640/g;

function wordsOf(text: string): string[] {
  return withPlainDigits(text).toLowerCase().match(word) ?? [];
}

/** Accents are kept, for they tell streets apart. Address ids are made of this key. */
export function addressKey(text: string): string {
  return wordsOf(text.normalize("NFC")).join(" ");
}

/** Without accents: "Zoë" finds Zoe. */
export function nameWords(text: string): string[] {
  return wordsOf(text.normalize("NFD").replace(optionalMarks, ""));
}
