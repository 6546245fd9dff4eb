// The keys that texts are filed under for searching. They are small hashes, for a store's customers have
// millions of them; two texts that share one by chance only make a list a little longer.

/** A longer beginning shares the key of its first characters. */
const maxPrefix = 6;

function extended(key: number, text: string, index: number): number {
  return Math.imul(key + text.charCodeAt(index), 0x9e3779b1) >>> 14;
}

/** Adds a key for each beginning of the text. `kind` keeps texts of different kinds apart. */
export function addPrefixKeys(keys: number[], kind: number, text: string): number[] {
  let key = kind << 16;
  for (let index = 0; index < Math.min(text.length, maxPrefix); index++) {
    key = extended(key, text, index);
    keys.push(key);
  }
  return keys;
}

/** Adds a key for each run of three characters: a text holds another only if it holds all its runs. */
export function addRunKeys(keys: number[], text: string): number[] {
  for (let index = 0; index + 3 <= text.length; index++) {
    keys.push(extended(extended(extended(0, text, index), text, index + 1), text, index + 2));
  }
  return keys;
}
