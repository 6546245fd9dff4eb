// One time for the whole restaurant: its agents, head office, the terminals, and every page. It stands still while
// somebody looks, and while anything is on its way, so how fast the machine is changes nothing.
import { setImmediate as nextTurn } from "node:timers/promises";
import type { StandInAgent } from "../../../demo/store-agent.ts";
import { exchangeLogs } from "./store-network.ts";

/** A device with its page. */
interface Watched {
  /** The page's time goes on to then, once all is answered that the page has sent. */
  pass(until: number): Promise<void>;
}

export class EveningClock {
  readonly screens: Watched[] = [];
  readonly agents: StandInAgent[] = [];
  /** False while the agents run and do not reach each other. Whatever one records, the others hear of later. */
  inTouch = true;
  private due: { at: number; run: () => unknown }[] = [];

  constructor(private time: number) {}

  readonly now = (): number => this.time;

  readonly after = (ms: number, run: () => unknown): void => {
    this.due.push({ at: this.time + ms, run });
  };

  async pass(ms: number): Promise<void> {
    const end = this.time + ms;
    for (let isOver = false; !isOver; ) {
      this.time = Math.min(end, ...this.due.map(({ at }) => at));
      await Promise.all(this.screens.map((screen) => screen.pass(this.time)));
      const ready = this.due.filter(({ at }) => at <= this.time);
      this.due = this.due.filter((each) => !ready.includes(each));
      for (const { run } of ready) await run();
      const isNews = this.inTouch && exchangeLogs(this.agents);
      isOver = !isNews && ready.length === 0 && this.time === end;
    }
  }

  /** Its screens can ask it for a sign, which follows all that it had to tell them before. */
  follow(agent: StandInAgent): void {
    this.agents.push(agent);
    agent.plug({
      async received(message) {
        const t: string = message.t;
        if (t !== "sign") return;
        // What a command has changed leaves the agent after its answer.
        await nextTurn();
        agent.sendFrame(
          JSON.stringify({ t, rid: Reflect.get(message, "rid"), unanswered: [...agent.unanswered] }),
        );
      },
    });
  }

  /** The ports at which nobody hears. */
  deafPorts(): number[] {
    return this.agents.flatMap(({ silent, port = 0 }) => (silent ? port : []));
  }
}
