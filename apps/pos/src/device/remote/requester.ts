// Who at head office asks something of this till, and why they stopped.
import { translate } from "#core";

export interface Requester {
  /** Their account. */
  by: string;
  name: string;
}

export function requesterOf({ by, name }: { by?: string; name?: string }): Requester {
  return { by: by ?? "", name: name || by || translate("Head office") };
}

export function requesterLabel({ by, name }: Requester): string {
  return by && by !== name ? `${name} (${by})` : name;
}

/** For a sentence that brings its own. */
export function withoutFullStop(reason: string): string {
  return reason.replace(/\.$/, "");
}
