// What goes wrong around a press that moves money or food. Each is timed by what has been sent and answered, never by
// this machine's speed, so that a seed repeats it.
import type { Screen } from "./screen.ts";

export interface Mishap {
  name: string;
  /** Just before the press. What it gives is called just after it. */
  strike(screen: Screen): () => Promise<void>;
  /** The person has to begin anew. */
  endsErrand?: true;
}

/** The buttons that a guest's money or food hangs on. */
export const weightyPress =
  /^(Take cash|Card R|Cash R|Refund R|Add |Seat \d|Clear|Close (order|tab|table|the shift)|Finish|\d+( · R|$)|Receive$|Record |Send|Save$|Move stock|Submit|Open tab|Start (shift|break)|Clock |Fire |Apply|Pay R.* (from|with)|Charge R|Change price|Correct |PIN$)|Tap (to send|when done)/;

/** Longer than a page waits for an answer. */
const givesUpAfterMs = 20_000;

/** Nothing that the page sends arrives. */
function pullCable({ agent }: Screen): () => void {
  agent.silent = true;
  return () => {
    agent.silent = false;
    agent.dropLinks();
  };
}

export const mishaps: Mishap[] = [
  {
    name: "the next card is declined",
    strike({ terminal }) {
      if (terminal) terminal.next = "declined";
      return () => Promise.resolve();
    },
  },
  {
    name: "the answer is lost",
    strike(screen) {
      screen.agent.loseNextAnswer();
      return () => screen.settle(givesUpAfterMs);
    },
  },
  {
    name: "the cable is pulled before",
    strike(screen) {
      const plugIn = pullCable(screen);
      return async () => {
        await screen.settle();
        plugIn();
        await screen.settle(givesUpAfterMs);
      };
    },
  },
  {
    name: "the cable is pulled after",
    strike(screen) {
      screen.agent.loseNextAnswer();
      return async () => {
        await screen.answered();
        screen.agent.dropLinks();
        await screen.settle(givesUpAfterMs);
      };
    },
  },
  {
    name: "the agent is slow",
    strike(screen) {
      const release = screen.agent.holdCommands();
      return async () => {
        await screen.passUnanswered(3000);
        release();
      };
    },
  },
  {
    name: "the page is loaded again",
    endsErrand: true,
    strike: (screen) => async () => {
      await screen.answered();
      await screen.reload();
    },
  },
  {
    name: "the app is killed before",
    endsErrand: true,
    strike(screen) {
      const plugIn = pullCable(screen);
      return async () => {
        await screen.passUnanswered(0);
        plugIn();
        await screen.open();
      };
    },
  },
  {
    name: "the app is killed after",
    endsErrand: true,
    strike: (screen) => async () => {
      await screen.answered();
      await screen.open();
    },
  },
];
