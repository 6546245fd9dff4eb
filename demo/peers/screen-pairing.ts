// Which screens of other devices may use this agent. One without a token waits until a manager allows it.
import { createHash, randomUUID } from "node:crypto";
import { type CommandArgs, minuteMs, type PairingState, randomToken, type ScreenKind } from "#core";
import type { Screen } from "../agent-peer.ts";
import type { KeptRecord } from "../demo-folder.ts";
import type { Premises } from "../premises.ts";
import { spokenCode } from "../spoken-code.ts";
import type { StandInAgent } from "../store-agent.ts";
import { requireManager } from "./approver.ts";

const waitLifeMs = 10 * minuteMs;
/**
 * One more screen than this is told "busy" and closed, without a request of its own.
 */
const mostWaiting = 3;

interface Request {
  id: string;
  code: string;
  expiry: NodeJS.Timeout;
}

/**
 * Kept across restarts by the demo's folder. The token itself is not stored, just its hash, so a
 * screen that loses its token has to ask again.
 */
interface AllowedScreen {
  id: string;
  name: string;
  by: string;
  seen: number;
  tokenHash: string;
}

const hashOf = (token: string) => createHash("sha256").update(token).digest("hex");

export class ScreenPairing {
  /** All of the demo's screens are on this machine. Those of these kinds count as being on another device. */
  readonly elsewhere = new Set<ScreenKind>();
  /**
   * Screens that have asked and have no answer yet. An entry lives until `endWait`, which also
   * stops its timer.
   */
  private readonly waiting = new Map<Screen, Request>();
  /** The id under which each connected screen was allowed. */
  private readonly connected = new Map<Screen, string>();
  private readonly allowed: KeptRecord<AllowedScreen[]>;

  constructor(
    private readonly agent: StandInAgent,
    private readonly premises: Premises,
  ) {
    this.allowed = premises.folder.record<AllowedScreen[]>("paired-screens", []);
    agent.plug({
      handlers: {
        allowScreen: (args) => this.allow(args),
        denyScreen: ({ request }) => this.turnAway(this.asker(request), "denied"),
        removeScreen: (args) => this.remove(args),
      },
      holdsBack: (screen) => this.holdsBack(screen),
      left: (screen) => this.left(screen),
      // Built afresh from the maps and the record each time. The token's hash is taken out of each
      // entry before it goes to the screens.
      status: () => ({
        screen_requests: [...this.waiting].map(([{ auth, ip }, { id, code }]) => ({
          id,
          code,
          ip,
          name: auth.name,
          till: agent.device,
        })),
        paired_screens: this.allowed.read().map(({ tokenHash, ...screen }) => ({
          ...screen,
          online: [...this.connected.values()].includes(screen.id),
        })),
      }),
    });
  }

  /**
   * Undefined lets the screen in; a state keeps it out. A token that matches an allowed entry wins
   * over everything else, and a screen whose kind is not in `elsewhere` passes without one.
   */
  private holdsBack(screen: Screen): (PairingState & { forget?: boolean }) | undefined {
    const { token, name, kind } = screen.auth;
    const { device } = this.agent;
    const known = token && this.allowed.read().find(({ tokenHash }) => tokenHash === hashOf(token));
    if (known) this.connected.set(screen, known.id);
    if (known || !this.elsewhere.has(kind)) return undefined;

    let request = this.waiting.get(screen);
    // A screen that already waits keeps its place, so the limit applies to newcomers: with three
    // waiting, a fourth is turned off.
    if (!request && this.waiting.size >= mostWaiting) {
      // Closing is put off until this method has returned, so that the answer "busy" comes before
      // the close.
      setImmediate(screen.close);
      return { state: "busy", device };
    }
    // A screen that asks again keeps its id, code and timer, so asking again does not lengthen the
    // 10 minutes. `unref` lets the process end while the timer runs.
    request ??= {
      id: randomUUID(),
      code: spokenCode(1),
      expiry: setTimeout(() => this.turnAway(screen, "expired"), waitLifeMs).unref(),
    };
    this.waiting.set(screen, request);
    this.agent.pushStatus();
    // `forget` is true when the screen came with a token, which by this point is known to match
    // nothing.
    return { state: "waiting", device, name, code: request.code, forget: token !== undefined };
  }

  private asker(requestId: unknown): Screen {
    // An id that was allowed, denied or expired in the meantime finds no entry, and the empty
    // array leaves `screen` undefined.
    const [screen] = [...this.waiting].find(([, { id }]) => id === requestId) ?? [];
    if (!screen) throw new Error("That screen is no longer waiting");
    return screen;
  }

  private allow(args: CommandArgs): object {
    const by = requireManager(this.agent, args);
    const screen = this.asker(args.request);
    const [id, token] = [randomUUID(), randomToken("sc_")];
    const entry = { id, name: screen.auth.name, by, seen: this.premises.now(), tokenHash: hashOf(token) };
    // The entry and the connection are recorded before `endWait` pushes the status, so the screen
    // moves from waiting to online in one step.
    this.allowed.write([...this.allowed.read(), entry]);
    this.connected.set(screen, id);
    this.endWait(screen);
    // This is the one time that the token is sent. The record has its hash, which cannot be turned
    // back into it.
    screen.send({ t: "paired", token });
    this.agent.admit(screen);
    return {};
  }

  private turnAway(screen: Screen, state: "denied" | "expired"): object {
    // The wait ends before the close, so `left` finds no request to end a second time.
    this.endWait(screen);
    screen.send({ t: "pairing", state, device: this.agent.device });
    screen.close();
    return {};
  }

  private remove(args: CommandArgs): object {
    requireManager(this.agent, args);
    // The entry goes before the sockets close. A screen that comes back with its old token then
    // finds no match, and `left` cannot restore the entry, as it changes just those still in the
    // list.
    this.allowed.write(this.allowed.read().filter(({ id }) => id !== args.screen));
    for (const [screen, id] of this.connected) if (id === args.screen) screen.close();
    this.agent.pushStatus();
    return {};
  }

  private left(screen: Screen): void {
    // Read before the delete, because the id is needed to stamp the time the screen was last seen.
    // A screen that was never allowed has no id and leaves the record alone.
    const id = this.connected.get(screen);
    this.connected.delete(screen);
    const seen = this.premises.now();
    if (id)
      this.allowed.write(this.allowed.read().map((each) => (each.id === id ? { ...each, seen } : each)));
    if (this.waiting.has(screen)) this.endWait(screen);
  }

  private endWait(screen: Screen): void {
    // The timer must be stopped, or it would later turn away a screen that has been allowed.
    clearTimeout(this.waiting.get(screen)?.expiry);
    this.waiting.delete(screen);
    this.agent.pushStatus();
  }
}
