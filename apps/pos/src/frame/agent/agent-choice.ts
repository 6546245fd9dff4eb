// Which of a store's agents to ask next, where the native shell knows several. One that refuses this screen has
// failed it like one that died, so all others are asked before anybody is made to wait.
import { minuteMs, type PairingState } from "#core";

/**
 * "gone" had taken this screen, and ended; "removed" is no till of the store any more; "mute" answered the shell's
 * probe, but said nothing to this screen.
 */
export type AgentFailure = "gone" | PairingState["state"] | "removed" | "mute";

/** A person can still end a wait; a refusal has been decided. */
const bestFirst: readonly AgentFailure[] = [
  "gone",
  "waiting",
  "busy",
  "locked",
  "expired",
  "denied",
  "removed",
  "mute",
];
const endedByPeople: readonly AgentFailure[] = ["waiting", "expired", "denied"];
/** Head office may take a removal back. Each look costs that till its whole state. */
const removalRestMs = 5 * minuteMs;

type Resolver = (failedUrl?: string, failedUrls?: readonly string[]) => Promise<string>;

export class AgentChoice {
  /** Since an agent last took this screen. */
  private readonly failures = new Map<string, { failure: AgentFailure; at: number }>();

  private wanted: string | undefined;

  constructor(private readonly resolve: Resolver) {}

  failed(url: string, failure: AgentFailure): void {
    this.failures.set(url, { failure, at: performance.now() });
  }

  /** Has refused this screen, and was not asked since. */
  hasFailed = (url: string): boolean => this.failures.has(url);

  /** Is worth a look from a screen that another agent serves. */
  mayTake(url: string): boolean {
    const { failure, at = 0 } = this.failures.get(url) ?? {};
    return !failure || (failure === "removed" && performance.now() - at > removalRestMs);
  }

  /** The next one, whatever the resolver would say. */
  want(url: string): void {
    this.wanted = url;
  }

  /** A new round: whoever refused may be asked again, and nobody is wanted any more. */
  startOver(): void {
    this.failures.clear();
    this.wanted = undefined;
  }

  /** An agent that has not failed, else the one that failed least. Between equals, this screen stays. */
  async next(current = ""): Promise<string> {
    const { wanted } = this;
    this.wanted = undefined;
    if (wanted) return wanted;
    return this.resolve(
      current,
      this.failedSorted((url, failure) => bestFirst.indexOf(failure) + (url === current ? 0 : 0.5)),
    );
  }

  /**
   * While this screen waits at `current`: another agent that may take it by now, without anybody's doing. That of its
   * own till is asked in turn with the resolver's choice, for which it may be too slow.
   */
  async recovered(current: string, home?: string): Promise<string | undefined> {
    const isHopeless = (url: string) => {
      const failure = this.failures.get(url)?.failure;
      return url === current || (failure !== undefined && endedByPeople.includes(failure));
    };
    const ranked = this.failedSorted((url) => Number(isHopeless(url)));
    const answering = await this.resolve(current, ranked).catch(() => "");
    const askedAt = (url: string) => this.failures.get(url)?.at ?? 0;
    const [next] = [answering, home]
      .flatMap((url) => (url && !isHopeless(url) ? url : []))
      .sort((a, b) => askedAt(a) - askedAt(b));
    return next;
  }

  /** Of equal rank, the one that failed longest ago comes first. */
  private failedSorted(rank: (url: string, failure: AgentFailure) => number): string[] {
    return [...this.failures]
      .map(([url, { failure, at }]) => ({ url, at, rank: rank(url, failure) }))
      .sort((a, b) => a.rank - b.rank || a.at - b.at)
      .map(({ url }) => url);
  }
}
