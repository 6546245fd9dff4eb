/*
 * Picks the singular for exactly 1, the plural otherwise, so ½ and 0 give "batches".
 */
import { translate } from "#core";

export function batchWord(batches: number): string {
  return batches === 1 ? translate("batch") : translate("batches");
}
