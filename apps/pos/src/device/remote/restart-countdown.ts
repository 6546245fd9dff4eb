// A restart that head office asked for: refused while somebody is at work, else counted down. Head office is told
// each step.
import { createEffect, createMemo, createSignal, onCleanup } from "solid-js";
import { omitAbsent, type RestartRequest, translate } from "#core";
import { onRestartMessage, sendRestart } from "#frame/agent/head-office-messages.ts";
import { linkStatus } from "#frame/agent/link-state.ts";
import { inUse } from "#frame/interruptions/in-use.ts";
import { beep } from "#ui/audio.ts";
import { createTimedNote } from "#ui/floating-banner.tsx";
import { createTimer } from "#ui/timer.ts";
import { desktopUpdateVersion } from "../updates/desktop-update-status.ts";
import { type Requester, requesterOf, withoutFullStop } from "./requester.ts";
import { restartApp } from "./restart-app.ts";

const defaultCountdownMs = 10_000;
const tickMs = 250;
const noteMs = 6000;
/** An app that is still there after this long is not going to restart. */
const giveUpMs = 120_000;

/** Told to the staff and to head office. */
const saleOpen = () => ({
  refused: translate("A sale is open on the till. Try again when it is finished"),
  note: translate("Head office wanted to restart Korvu; not while a sale is open."),
  begun: translate("A sale was started at the till"),
  pressed: translate("Cancelled at the till: a sale is open"),
});

function workOpen(): ReturnType<typeof saleOpen> {
  const unsaved = translate("Unsaved work is open on the till");
  const note = translate("Restart stopped: {replace}.", { replace: unsaved });
  return { refused: unsaved, note, begun: unsaved, pressed: unsaved };
}

/** Why not at all. A word that is being typed is only waited for. */
function hindrance(): ReturnType<typeof saleOpen> | undefined {
  const use = inUse();
  if (use === "sale") return saleOpen();
  return use === "work" ? workOpen() : undefined;
}

export interface RestartAsk extends Requester {
  id: string;
  until: number;
  /** The desktop update that will be installed with it. */
  update?: string;
}

export function createRestartCountdown() {
  const [ask, setAsk] = createSignal<RestartAsk>();
  const [restarting, setRestarting] = createSignal(false);
  const [clock, setClock] = createSignal(0);
  const note = createTimedNote(noteMs);
  const ticks = createTimer();

  function drop(): void {
    ticks.stop();
    setAsk(undefined);
  }

  async function asked(request: Extract<RestartRequest, { op: "ask" }>): Promise<void> {
    const { id, ms = defaultCountdownMs } = request;
    const hindered = hindrance();
    if (hindered) {
      sendRestart({ op: "refused", id, why: hindered.refused });
      return note.show(hindered.note);
    }
    const pending = { id, until: setClock(Date.now()) + ms, ...requesterOf(request) };
    setAsk(pending);
    ticks.every(tickMs, tick);
    const update = await desktopUpdateVersion();
    if (ask() !== pending) return;
    if (update) setAsk({ ...pending, update });
    sendRestart(omitAbsent({ op: "counting", id, update }));
    beep();
  }

  function tick(): void {
    const pending = ask();
    if (!pending || setClock(Date.now()) < pending.until) return;
    const hindered = hindrance();
    if (hindered) cancel(hindered.begun);
    else if (!inUse()) restart(pending);
  }

  function restart({ id, update }: RestartAsk): void {
    drop();
    setRestarting(true);
    sendRestart(omitAbsent({ op: "restarting", id, update }));
    void restartApp(update, (why) => sendRestart({ op: "restarting", id, why }));
  }

  function cancel(why: string): void {
    const pending = ask();
    if (!pending) return;
    drop();
    sendRestart({ op: "cancelled", id: pending.id, why });
    note.show(translate("Restart cancelled. Head office has been told."));
  }

  onRestartMessage((request) => {
    if (request.op === "ask" && !ask() && !restarting()) void asked(request);
    if (request.op !== "end" || request.id !== ask()?.id) return;
    drop();
    const { why } = request;
    if (why) note.show(translate("Restart stopped: {replace}.", { replace: withoutFullStop(why) }));
  });
  onCleanup(() => onRestartMessage(() => {}));
  createEffect(() => linkStatus() !== "open" && drop());

  // The time in which the restart waits for somebody's work does not count.
  const due = createMemo(() => restarting() && !inUse());
  createEffect(() => due() && createTimer().after(giveUpMs, () => setRestarting(false)));

  return {
    ask,
    restarting,
    note: note.text,
    secondsLeft: () => Math.max(0, Math.ceil(((ask()?.until ?? 0) - clock()) / 1000)),
    cancelForWork() {
      const hindered = hindrance();
      if (hindered) cancel(hindered.pressed);
    },
  };
}
