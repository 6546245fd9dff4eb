// A busy evening for head office's preview of the board, which has no store behind it.
import { minuteMs, omitAbsent, type ReadyBoardEntry, type ReadyBoardFeed, type SalesChannel } from "#core";

const channels: SalesChannel[] = [
  "counter",
  "ubereats",
  "web",
  "counter",
  "mrd",
  "phone",
  "counter",
  "whatsapp",
];
const readyCount = 16;

/**
 * Three stages give 5, 2 and 1 orders.
 */
function stageSizes(stageCount: number): number[] {
  if (stageCount === 1) return [7];
  return stageCount === 2 ? [6, 1] : [5, 2, 1, 1].slice(0, stageCount);
}

/**
 * `minute` is a time in milliseconds from which all others are counted back. Numbers run down from
 * 160 in the order entries are made, so the stages must be built before the ready list: with three
 * stages they take 160 to 153, and ready starts at 152.
 */
export function demoReadyBoard(stageCount: number, minute: number): ReadyBoardFeed {
  let nextNumber = 160;

  function entry(turn: number, sentAgo: number, sinceAgo = sentAgo): ReadyBoardEntry {
    const number = nextNumber--;
    const channel = channels[turn % channels.length] ?? "counter";
    return omitAbsent({
      id: `demo-${number}`,
      number,
      channel,
      name: channel === "web" ? "Thandi" : undefined,
      ref: channel === "ubereats" ? "UE-7A2F" : undefined,
      sent: minute - sentAgo,
      since: minute - sinceAgo,
    });
  }

  // Places are made oldest first and then reversed, so each stage lists its latest order first.
  const stages = stageSizes(stageCount).map((size, stage) =>
    Array.from({ length: size }, (_, place) =>
      entry(place + stage, (size - place + 4 * stage) * 95_000),
    ).reverse(),
  );
  // The first was sent 70 seconds ago and has been ready for a sixth of that, under 12 seconds.
  const ready = Array.from({ length: readyCount }, (_, place) => {
    const sentAgo = (place + 1) * 70_000;
    return entry(place + 3, sentAgo, sentAgo / 6);
  });
  return { preparing: stages.flat(), stages, ready, avg_wait_ms: 19 * minuteMs };
}
