// Names that every device works out alike: customer ids, platform order ids, voucher codes. They are
// compared across devices for years, so the hash must never change. It is not cryptographic: keep it
// away from PINs, tokens and signatures.

const digestSeeds = [1, 2, 3];

/** A whole number from 0 to 2^53 - 1. */
export function seededHash(text: string, seed: number): number {
  let low = scatter(seed ^ 0x243f6a88);
  let high = scatter(seed ^ 0x13198a2e);
  for (let index = 0; index < text.length; index++) {
    low = scatter(low ^ text.charCodeAt(index)) + high;
    high = scatter(high + low);
  }
  low = scatter(low ^ text.length ^ high);
  high = scatter(high + low);
  return (high >>> 11) * 2 ** 32 + (low >>> 0);
}

/** 42 lower-case hexadecimal characters. */
export function hexDigest(text: string): string {
  return digestSeeds.map((seed) => seededHash(text, seed).toString(16).padStart(14, "0")).join("");
}

/** As long as a ULID, and sorts after every one of them. */
export function hashedId(...parts: readonly (string | number | undefined)[]): string {
  return `H${hexDigest(parts.join("\0")).slice(0, 25).toUpperCase()}`;
}

/** A one-to-one mix of 32 bits in which every bit of the input reaches every bit of the output. */
function scatter(bits: number): number {
  const once = Math.imul(bits ^ (bits >>> 16), 0x85ebca6b);
  const twice = Math.imul(once ^ (once >>> 13), 0xc2b2ae35);
  return twice ^ (twice >>> 16);
}
