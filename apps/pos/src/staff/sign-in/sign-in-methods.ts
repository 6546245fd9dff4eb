// The readers that listen beside a PIN pad, and the loop that keeps each of them listening.
import { createEffect, onCleanup, untrack } from "solid-js";
import { failureText, type IdentifyAnswer, translate } from "#core";
import { pause } from "#native/pause.ts";
import type { Operator } from "../operator.ts";

/** "gave_up": nobody came, so the reader is asked again without a word. Null ends the listening. */
export type SignInOutcome<Person> =
  { ok: Person } | { why: NonNullable<IdentifyAnswer["why"]> | "gave_up"; message?: string } | null;

export interface SignInMethod {
  id: string;
  label(): string;
  hint(): string;
  /** The path of the icon beside its hint. */
  icon?: string;
  ready(): boolean;
  /** How many people it knows. When that changes, it is asked afresh. */
  enrolled?(): number;
  signIn?(): Promise<SignInOutcome<Operator>>;
  approve?(): Promise<SignInOutcome<{ name: string }>>;
  cancel?(): void;
}

type MethodThatCan<Use extends "signIn" | "approve"> = SignInMethod & Required<Pick<SignInMethod, Use>>;

const registry = new Map<string, SignInMethod>();

/** Replaces one of the same id, in its place. */
export function registerSignInMethod(method: SignInMethod): void {
  registry.set(method.id, method);
}

function readyFor<Use extends "signIn" | "approve">(use: Use): MethodThatCan<Use>[] {
  return [...registry.values()].filter(
    (method): method is MethodThatCan<Use> => method[use] !== undefined && method.ready(),
  );
}

export const readySignInMethods = () => readyFor("signIn");
export const readyApproveMethods = () => readyFor("approve");

export function waitBeforeAskingAgain(): Promise<void> {
  return pause(5000);
}

function refusalText({ why, message }: { why: string; message?: string }): string | undefined {
  if (why === "no_match") return translate("Not recognised: try again or enter your PIN");
  if (why === "not_manager") return message || translate("Not a manager: a manager must approve");
  return why === "retry" ? message || translate("Try again") : undefined;
}

/** Whom a reader's answer lets in, or what to say before it is asked again; nothing once it has stopped listening. */
function decide<Person>(
  outcome: SignInOutcome<Person>,
  gate?: () => string | null,
): { person: Person } | { text?: string } | undefined {
  if (!outcome) return undefined;
  if (!("ok" in outcome)) return outcome.why === "cancelled" ? undefined : { text: refusalText(outcome) };
  const text = gate?.();
  return text ? { text } : { person: outcome.ok };
}

/**
 * All of `methods` listen for as long as the calling component lives, and start afresh when that list
 * changes. `gate` says why nobody can be accepted yet.
 */
export function runSignInMethods<Method extends SignInMethod, Person>(
  methods: () => readonly Method[],
  run: (method: Method) => Promise<SignInOutcome<Person>>,
  onOk: (person: Person) => void,
  onError: (text: string) => void,
  gate?: () => string | null,
): void {
  async function ask(method: Method, alive: () => boolean): Promise<SignInOutcome<Person>> {
    try {
      return await run(method);
    } catch (failure) {
      if (alive()) onError(failureText(failure));
      await waitBeforeAskingAgain();
      return { why: "gave_up" };
    }
  }

  async function listen(method: Method, alive: () => boolean): Promise<void> {
    while (alive()) {
      const outcome = await ask(method, alive);
      const next = alive() ? decide(outcome, gate) : undefined;
      if (!next) return;
      if ("person" in next) return onOk(next.person);
      if (next.text) onError(next.text);
    }
  }

  createEffect(() => {
    const listening = methods();
    let alive = true;
    onCleanup(() => {
      alive = false;
      for (const method of listening) method.cancel?.();
    });
    for (const method of listening) void untrack(() => listen(method, () => alive));
  });
}
