import { compareText } from "../values/text.ts";

/** The order in which projections choose between events, so that the order of arrival never matters. */
export function compareById(a: { readonly id: string }, b: { readonly id: string }): number {
  return compareText(a.id, b.id);
}
