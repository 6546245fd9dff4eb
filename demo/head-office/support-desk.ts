// Head office's support desk, with the agent's relay: it asks a till to be seen, used or restarted, and
// passes the frames on to the viewers that are open at /hq/viewer.
import { randomUUID } from "node:crypto";
import { readFile } from "node:fs/promises";
import type { IncomingMessage, ServerResponse } from "node:http";
import type { Duplex } from "node:stream";
import { WebSocketServer } from "ws";
import {
  decodeJson,
  failureText,
  isRecord,
  type MirrorFrame,
  type RemoteAnswer,
  type RemoteInput,
  type RestartAnswer,
} from "#core";
import type { Screen } from "../agent-peer.ts";
import { sendJson } from "../local-server.ts";
import type { Premises } from "../premises.ts";
import type { StandInAgent } from "../store-agent.ts";
import type { OfficeSite, StandInHeadOffice } from "./head-office.ts";

export type ToViewer = { frame: MirrorFrame } | { state: string; viewing: boolean };
export type FromViewer = { input: RemoteInput[] } | { resync: true };

export const viewerPath = "/hq/viewer";

const requester = { name: "Thandi Mokoena", by: "thandi@korvu.example" };
const answerMs = 60_000;

/**
 * Lives from the asking until `over`. While `unanswered` is set the staff have not agreed yet, and
 * `started` hides the viewing from the viewers.
 */
interface Viewing {
  sid: string;
  screen: Screen;
  mode: "view" | "control";
  /** Runs until the staff answer. */
  unanswered?: NodeJS.Timeout;
}

export class SupportDesk implements OfficeSite {
  /** All that tills have said of restarts and desktop updates. */
  readonly restartAnswers: RestartAnswer[] = [];
  private viewing: Viewing | undefined;
  /**
   * The last line told, kept so that a viewer who opens the page later can be shown it.
   */
  private state = 'Nobody is being viewed. Type "view" or "control" into the demo\'s terminal.';
  /**
   * It has no port of its own: sockets reach it through `upgrade`.
   */
  private readonly viewers = new WebSocketServer({ noServer: true, path: viewerPath });

  constructor(
    private readonly agent: StandInAgent,
    office: StandInHeadOffice,
    private readonly premises: Pick<Premises, "say">,
  ) {
    // Remote answers count only from the screen being viewed, while restart answers are taken from
    // any screen as long as the internet is there.
    agent.plug({
      received: (message, screen) => {
        if (message.t === "remote" && screen === this.viewing?.screen) this.heard(message, this.viewing);
        if (message.t === "restart" && office.connected()) this.heardOfRestart(message);
      },
      left: (screen) => screen === this.viewing?.screen && this.over("The till's screen has gone."),
    });
    // The empty `told` ignores head office's messages, and without `sells` this listener is never
    // picked for an errand. A slow line counts as connected, so only a gone one ends the viewing.
    office.listeners.add({
      told() {},
      internetChanged: () => office.connected() || this.end("The store's internet is down."),
    });
  }

  ask(mode: Viewing["mode"]): void {
    // Looked up before anything is ended: if no till is open this throws, and a running viewing
    // stays as it was.
    const screen = this.till();
    // There is one viewing at a time, so the earlier screen is told that it is over, and its timer
    // is cleared before the new one is set.
    this.end();
    const sid = randomUUID();
    const unanswered = setTimeout(() => this.over("Nobody at the till answered."), answerMs);
    this.viewing = { sid, screen, mode, unanswered };
    screen.send({ t: "remote", op: "ask", sid, mode, ms: answerMs, ...requester });
    this.tell("Waiting for the staff to answer.");
  }

  /** False when there was nothing to end. */
  end(why?: string): boolean {
    if (!this.viewing) return false;
    // The screen must be told first, as `over` forgets both the screen and the `sid`.
    this.viewing.screen.send({ t: "remote", op: "end", sid: this.viewing.sid, why });
    this.over(why ?? "Head office has stopped viewing.");
    return true;
  }

  restart(ms?: number): void {
    this.till().send({ t: "restart", op: "ask", id: randomUUID(), ms, ...requester });
  }

  http(request: IncomingMessage, response: ServerResponse): boolean {
    // The whole URL has to match, so a query after the path finds nothing and the request is left
    // to others. Files are served without `reach`, and so also while the store's internet is gone.
    const file = viewerFiles.get(request.url ?? "");
    file?.().then(
      ({ type, body }) => response.writeHead(200, { "content-type": type }).end(body),
      (failure) => sendJson(response, { error: failureText(failure) }, 500),
    );
    return file !== undefined;
  }

  upgrade(request: IncomingMessage, stream: Duplex, head: Buffer): boolean {
    // Any page in the browser may open a socket to this machine, so it must be our own.
    const isOwnPage = request.headers.origin === `http://${request.headers.host}`;
    if (!this.viewers.shouldHandle(request) || !isOwnPage) return false;
    this.viewers.handleUpgrade(request, stream, head, (viewer) => {
      viewer.on("error", () => viewer.terminate());
      viewer.on("message", (text) => this.fromViewer(decodeJson(String(text))));
      // `show` goes to every open viewer, so the others get the current state once more. The
      // resync is for the newcomer, who has missed the earlier frames; it is dropped when no
      // viewing has started.
      this.show({ state: this.state, viewing: this.started() !== undefined });
      this.fromViewer({ resync: true });
    });
    return true;
  }

  stop(): void {
    clearTimeout(this.viewing?.unanswered);
    for (const viewer of this.viewers.clients) viewer.terminate();
  }

  /** The one that was opened last, where there are several. */
  private till(): Screen {
    const screen = this.agent.screens().findLast(({ auth }) => auth.kind === "till");
    if (!screen) throw new Error("No till is open.");
    return screen;
  }

  /**
   * Undefined both when nobody is viewed and while the staff have yet to answer, so no input or
   * resync reaches the till before they agree.
   */
  private started(): Viewing | undefined {
    return this.viewing?.unanswered ? undefined : this.viewing;
  }

  private heard(answer: RemoteAnswer, viewing: Viewing): void {
    const { sid, screen, mode } = viewing;
    // A late answer to an earlier asking carries another `sid` and is ignored.
    if (answer.sid !== sid) return;
    if (answer.op === "frame") this.show({ frame: answer.frame });
    else if (answer.op === "deny") this.over("The staff said no.");
    else if (answer.op === "end") this.over("The staff ended the viewing.");
    else {
      // Any other `op` counts as consent. Clearing the field, not just the timer, is what makes
      // `started` give this viewing, and it must come before `tell`, which reports that to the
      // viewers.
      clearTimeout(viewing.unanswered);
      viewing.unanswered = undefined;
      screen.send({ t: "remote", op: "start", sid, mode, ...requester });
      if (mode === "control") screen.send({ t: "remote", op: "control", sid, on: true });
      this.tell(mode === "control" ? "Viewing the till. Taps and keys go to it." : "Viewing the till.");
    }
  }

  private heardOfRestart(answer: RestartAnswer): void {
    // Every answer is kept, but "waiting" is not printed.
    this.restartAnswers.push(answer);
    const why = "why" in answer && answer.why ? `: ${answer.why}` : "";
    if (answer.op !== "waiting") this.premises.say(`The till answers "${answer.op}"${why}.`);
  }

  private fromViewer(message: unknown): void {
    const viewing = this.started();
    if (!viewing || !isRecord(message)) return;
    const { sid, screen, mode } = viewing;
    if (message.resync) screen.send({ t: "remote", op: "resync", sid });
    // Taps and keys are passed on only in control mode; in view mode they are dropped here,
    // whatever the page sends.
    if (Array.isArray(message.input) && mode === "control") {
      screen.send({ t: "remote", op: "input", sid, input: message.input });
    }
  }

  /**
   * Sends nothing to the till; `end` does that. The viewing is cleared before `tell`, so that
   * viewers receive `viewing: false`.
   */
  private over(how: string): void {
    clearTimeout(this.viewing?.unanswered);
    this.viewing = undefined;
    this.tell(how);
  }

  private tell(state: string): void {
    this.state = state;
    this.premises.say(state);
    this.show({ state, viewing: this.started() !== undefined });
  }

  private show(message: ToViewer): void {
    for (const viewer of this.viewers.clients) viewer.send(JSON.stringify(message));
  }
}

const source = (name: string) => readFile(new URL(`viewer/${name}`, import.meta.url), "utf8");

/** The viewer is no part of the app's build, so its types are stripped as it is served. */
async function script(name: string) {
  // Vite is loaded when a script is first asked for, not at the start of the demo.
  const { transformWithOxc } = await import("vite");
  return { type: "text/javascript", body: (await transformWithOxc(await source(name), name)).code };
}

/**
 * The values are functions, so a file is read anew for each request and an edit shows after a
 * reload.
 */
const viewerFiles = new Map([
  [viewerPath, async () => ({ type: "text/html", body: await source("viewer.html") })],
  // An empty frame has no doctype, and would lay the till out in quirks mode.
  [`${viewerPath}/blank`, async () => ({ type: "text/html", body: "<!doctype html>" })],
  [`${viewerPath}/viewer.ts`, () => script("viewer.ts")],
  [`${viewerPath}/rebuilt-page.ts`, () => script("rebuilt-page.ts")],
]);
