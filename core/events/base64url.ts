// The text form of keys and signatures: RFC 4648 section 5, without padding.

const alphabet = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789-_";

export function base64urlEncode(bytes: Uint8Array): string {
  let text = "";
  let pending = 0;
  let bits = 0;
  for (const byte of bytes) {
    pending = (pending << 8) | byte;
    // At most 4 bits wait from earlier bytes, so older ones may overflow out of pending unharmed.
    for (bits += 8; bits >= 6; bits -= 6) text += alphabet.charAt((pending >> (bits - 6)) & 63);
  }
  // Leftover bits are filled up with zeros: the single byte 255 gives "_w".
  return bits > 0 ? text + alphabet.charAt((pending << (6 - bits)) & 63) : text;
}

export function base64urlDecode(text: string): Uint8Array<ArrayBuffer> {
  // One character left over holds 6 bits, too few for a byte. The pattern also guarantees that
  // indexOf finds every character below.
  if (text.length % 4 === 1 || /[^\w-]/.test(text)) throw new Error("base64url: bad text");
  const bytes: number[] = [];
  let pending = 0;
  let bits = 0;
  for (const character of text) {
    pending = (pending << 6) | alphabet.indexOf(character);
    for (bits += 6; bits >= 8; bits -= 8) bytes.push((pending >> (bits - 8)) & 255);
  }
  return Uint8Array.from(bytes);
}
