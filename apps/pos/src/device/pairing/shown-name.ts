import { cutText } from "#core";
import { maxScreenNameLength } from "#frame/agent/screen-identity.ts";

/**
 * Another screen's name, which nobody has vouched for: it may be no text at all, and a long one could push the code
 * that tells the screens apart out of sight.
 */
export function shownName({ name }: { name?: unknown }): string {
  return typeof name === "string" ? cutText(name, maxScreenNameLength) : "";
}
