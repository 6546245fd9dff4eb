// Ids that any device can make alone and that sort by time: ten base-32 digits of milliseconds, then
// sixteen random ones, which count upwards while the time stays the same.
import { clamp } from "../values/numbers.ts";

const alphabet = "0123456789ABCDEFGHJKMNPQRSTVWXYZ";
const timeLength = 10;
const randomLength = 16;
const highestDigit = 31;

// A hashed id has the same length and alphabet, but begins with "H".
const ulidPattern = /^[0-7][0-9A-HJKMNP-TV-Z]{25}$/;

let lastTime = -1;
let lastDigits: readonly number[] = [];

// Drawn ahead: a call of the generator costs far more than the values in it.
let drawnAhead: number[] = [];

/** A fraction in [0, 1) from the platform's cryptographic generator, where there is one. */
function randomFraction(): number {
  if (typeof crypto === "undefined") return Math.random();
  if (drawnAhead.length === 0) drawnAhead = [...crypto.getRandomValues(new Uint32Array(1024))];
  return (drawnAhead.pop() ?? 0) / 2 ** 32;
}

export function ulid(time: number = Date.now(), random: () => number = randomFraction): string {
  if (!Number.isFinite(time) || time < 0) throw new Error("ulid: bad time");
  lastDigits = time === lastTime ? plusOne(lastDigits) : drawDigits(random);
  lastTime = time;
  return timeText(time) + lastDigits.map((digit) => alphabet.charAt(digit)).join("");
}

export function isUlid(id: string): boolean {
  return ulidPattern.test(id);
}

/** The last time that an id can carry. */
export const latestUlidTime = 2 ** 48 - 1;

/** When the id was made; undefined for an id that carries no time, such as a hashed one. */
export function ulidTime(id: string): number | undefined {
  if (!isUlid(id)) return undefined;
  let time = 0;
  for (const character of id.slice(0, timeLength)) time = time * 32 + alphabet.indexOf(character);
  return time;
}

function drawDigits(random: () => number): number[] {
  return Array.from({ length: randomLength }, () => clamp(Math.floor(random() * 32), 0, highestDigit));
}

function plusOne(digits: readonly number[]): number[] {
  let growing = randomLength - 1;
  while (digits[growing] === highestDigit) growing--;
  if (growing < 0) throw new Error("ulid: random overflow");
  return digits.map((digit, place) => (place < growing ? digit : place === growing ? digit + 1 : 0));
}

function timeText(time: number): string {
  let text = "";
  // Division, because bit shifts stop at 32 bits.
  for (let rest = Math.floor(time); text.length < timeLength; rest = Math.floor(rest / 32)) {
    text = alphabet.charAt(rest % 32) + text;
  }
  return text;
}
