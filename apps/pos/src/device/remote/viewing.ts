// Head office's viewing of this screen, from its request to its end. The screen follows head office,
// but never further than the staff have allowed.

import { batch, createEffect, createSignal, on, onCleanup } from "solid-js";
import { BoundedMap, type RemoteRequest, translate } from "#core";
import { agentNow } from "#frame/agent/agent-clock.ts";
import { onRemoteMessage, sendRemote } from "#frame/agent/head-office-messages.ts";
import { linkStatus } from "#frame/agent/link-state.ts";
import { beep } from "#ui/audio.ts";
import { createTimedNote } from "#ui/floating-banner.tsx";
import { lazyModule } from "#ui/lazy.tsx";
import { createTimer } from "#ui/timer.ts";
import type { Mirror } from "./mirror/start-mirror.ts";
import { type Requester, requesterOf, withoutFullStop } from "./requester.ts";

const loadMirror = lazyModule(() => import("./mirror/start-mirror.ts"), []);

const defaultAnswerMs = 60_000;
const noteMs = 5000;
const rememberedRequests = 50;

/** "control" is to see and use the till. */
type RemoteMode = "view" | "control";
type Request<Op> = Extract<RemoteRequest, { op: Op }>;

export interface RemoteAsk extends Requester {
  sid: string;
  mode: RemoteMode;
  until: number;
}

export interface RemoteSession extends Requester {
  sid: string;
  mode: RemoteMode;
}

const modeOf = (asked?: string): RemoteMode => (asked === "control" ? "control" : "view");

export function createViewing() {
  const [ask, setAsk] = createSignal<RemoteAsk>();
  const [session, setSession] = createSignal<RemoteSession>();
  const [control, setControl] = createSignal(false);
  const note = createTimedNote(noteMs);
  const expiry = createTimer();
  /** The most that each viewing may do, as far as the staff were asked about it. */
  const limits = new BoundedMap<string, RemoteMode | "refused">(rememberedRequests);
  let mirror: Mirror | undefined;

  function stopMirror(): void {
    mirror?.stop();
    mirror = undefined;
  }

  function clear(): void {
    stopMirror();
    expiry.stop();
    batch(() => {
      setAsk(undefined);
      setSession(undefined);
      setControl(false);
    });
  }

  function asked(request: Request<"ask">): void {
    const { sid, ms = defaultAnswerMs } = request;
    const mode = modeOf(request.mode);
    limits.set(sid, mode);
    setAsk({ sid, mode, until: agentNow() + ms, ...requesterOf(request) });
    expiry.after(ms, () => {
      limits.set(sid, "refused");
      clear();
    });
    beep();
  }

  function answer(op: "allow" | "deny"): void {
    const sid = ask()?.sid;
    if (sid === undefined) return;
    if (op === "deny") limits.set(sid, "refused");
    clear();
    sendRemote({ op, sid });
  }

  async function start(request: Request<"start">): Promise<void> {
    const { sid } = request;
    const limit = limits.get(sid);
    if (limit === "refused") return void sendRemote({ op: "end", sid });
    const started = { sid, mode: limit === "view" ? limit : modeOf(request.mode), ...requesterOf(request) };
    clear();
    setSession(started);
    try {
      const { startMirror } = await loadMirror();
      if (session() !== started) return;
      let seq = 0;
      let carried = true;
      mirror = startMirror((frame) => {
        carried = sendRemote({ op: "frame", sid, seq: ++seq, frame });
        if (!carried) stopMirror();
      });
      // The first frame is sent while the mirror starts, so a failure to send it can only be acted on here.
      if (!carried) stopMirror();
    } catch (failure) {
      console.warn("The screen could not be shared", failure);
      if (session() !== started) return;
      sendRemote({ op: "end", sid });
      clear();
    }
  }

  function ended(why?: string): void {
    if (!ask() && !session()) return;
    clear();
    note.show(
      why
        ? translate("Head office: {replace}.", { replace: withoutFullStop(why) })
        : translate("Head office is no longer viewing this till."),
    );
  }

  function endHere(): void {
    const sid = session()?.sid;
    if (sid === undefined) return;
    limits.set(sid, "refused");
    sendRemote({ op: "end", sid });
    clear();
    note.show(translate("You ended head office’s view of this till."));
  }

  function receive(request: RemoteRequest): void {
    const running = session();
    if (request.op === "ask") {
      if (!running) asked(request);
    } else if (request.op === "start") void start(request);
    else if (request.op === "end") {
      if (request.sid === (running ?? ask())?.sid) ended(request.why);
    } else if (running && running.sid === request.sid) {
      if (request.op === "control") setControl(request.on === true && limits.get(running.sid) !== "view");
      if (request.op === "input" && control() && Array.isArray(request.input)) mirror?.replay(request.input);
      if (request.op === "resync") mirror?.resync();
    }
  }

  onRemoteMessage(receive);
  createEffect(on(linkStatus, (status) => status !== "open" && ended()));
  onCleanup(() => {
    // No viewing may start without the banner that shows it.
    onRemoteMessage(() => {});
    clear();
  });

  return { ask, session, control, note: note.text, answer, endHere };
}
