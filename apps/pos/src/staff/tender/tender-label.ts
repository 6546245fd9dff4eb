// The name of a payment method in the books.
import { capitalised } from "#core";
import { codeWord } from "#frame/display/code-words.ts";

export function tenderLabel(method: string): string {
  return method === "qr" ? "QR" : capitalised(codeWord(method));
}
