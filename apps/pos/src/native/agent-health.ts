// Whether an agent is there at all: it says so to anybody, also to a screen that it has yet to allow.
import { within } from "./within.ts";

/** Any answer will do: it comes from another origin, and cannot be read. */
export function isAgentThere(hostAndPort: string, withinMs: number): Promise<boolean> {
  return within(withinMs, (signal) =>
    fetch(`http://${hostAndPort}/health`, { mode: "no-cors", cache: "no-store", signal }),
  ).then(
    () => true,
    () => false,
  );
}
