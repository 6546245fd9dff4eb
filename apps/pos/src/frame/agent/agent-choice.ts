// Which of a store's agents to ask next, where the native shell knows several. One that refuses this screen has
// failed it like one that died, so all others are asked before anybody is made to wait.
import { type AgentFailure, bestFirst, restMs } from "./agent-rest.ts";

type Resolver = (failedUrl?: string, failedUrls?: readonly string[]) => Promise<string>;

export class AgentChoice {
  /** Since an agent last took this screen. */
  private readonly failures = new Map<string, { why: AgentFailure; at: number; restMs: number }>();

  constructor(private readonly resolve: Resolver) {}

  startOver(): void {
    this.failures.clear();
  }

  failed(url: string, why: AgentFailure): void {
    const before = this.failures.get(url);
    const rest = restMs(why, before?.why === why ? before.restMs : 0);
    this.failures.set(url, { why, at: performance.now(), restMs: rest });
  }

  hasFailed(url: string): boolean {
    return this.failures.has(url);
  }

  isResting(url: string): boolean {
    const failure = this.failures.get(url);
    return failure !== undefined && performance.now() - failure.at < failure.restMs;
  }

  /** An agent that has not failed, else the one that failed least. Between equals, this screen stays. */
  async next(current = ""): Promise<string> {
    const rank = ([url, { why }]: [string, { why: AgentFailure }]) =>
      bestFirst.indexOf(why) + (url === current ? 0 : 0.5);
    const failures = [...this.failures].sort((a, b) => rank(a) - rank(b));
    try {
      return await this.resolve(
        current,
        failures.map(([url]) => url),
      );
    } catch (error) {
      // When nobody answers, this device's own network is cut, and who fell silent has not failed it. So its own till comes
      // first again: there, its user is signed in.
      for (const [url, { why }] of this.failures)
        if (why === "gone" || why === "mute") this.failures.delete(url);
      throw error;
    }
  }

  /** All that have failed, and whichever has turned up since. */
  async all(): Promise<string[]> {
    const next = await this.next().catch(() => "");
    return [next, ...this.failures.keys()].filter(Boolean);
  }
}
