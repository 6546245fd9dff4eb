// Answers can overtake each other, and can come after their screen has gone. Only the latest counts.
import { onCleanup } from "solid-js";

interface Latest {
  /** Call it before asking. The test that it gives holds until the next `begin`, a `cancel` or the owner's end. */
  begin(): () => boolean;
  cancel(): void;
}

export function createLatest(): Latest {
  let turn = 0;
  let ended = false;
  onCleanup(() => {
    ended = true;
  });
  return {
    begin() {
      const mine = ++turn;
      return () => mine === turn && !ended;
    },
    cancel() {
      turn++;
    },
  };
}
