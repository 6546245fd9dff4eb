// The name of a payment method in the books: its id, which is not translated.
import { capitalised } from "#core";

export function tenderLabel(method: string): string {
  return method === "qr" ? "QR" : capitalised(method);
}
