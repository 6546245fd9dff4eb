// What an evening puts on every page before the page's own scripts run: time that passes only when the evening lets
// it, chance that a seed repeats, and a view on what the page's links still wait for.
import type { BrowserContext } from "playwright-core";

interface EveningOnPage {
  /** The device's own clock is ahead by so much. */
  startAt(time: number, aheadMs: number): void;
  /** The sheet that lies on top. Its place in the document does not tell. */
  topSheet(): HTMLElement | undefined;
  /**
   * Ends once all that the page has sent is answered, and all that was on its way to the page is heard.
   * Nobody answers at the `deaf` ports.
   */
  quiet(deaf: readonly number[]): Promise<void>;
  /** The page's time goes on to then, and stands still while an answer is awaited. */
  pass(until: number, deaf: readonly number[]): Promise<void>;
}

declare global {
  interface Window {
    evening: EveningOnPage;
  }
}

export async function ruleTimeAndChance(device: BrowserContext, seed: number): Promise<void> {
  // The compiler names functions with this helper, which a page does not have.
  await device.addInitScript("globalThis.__name = (named) => named");
  await device.addInitScript(install, seed);
}

/** In place of the native shell, which would name the best of the store's agents that answers. */
export async function knowAgents(
  device: BrowserContext,
  ports: readonly (number | undefined)[],
): Promise<void> {
  await device.addInitScript((ports) => {
    const answers = (url: string) => {
      const asked = new AbortController();
      setTimeout(() => asked.abort(), 900);
      const address = url.replace("ws", "http").replace("/ui", "/health");
      return fetch(address, { mode: "no-cors", signal: asked.signal }).then(
        () => true,
        () => false,
      );
    };
    window.__korvuResolveAgent = async (_, failed = []) => {
      const urls = ports.map((port) => `ws://127.0.0.1:${port}/ui`);
      for (const url of urls.sort((a, b) => failed.indexOf(a) - failed.indexOf(b)))
        if (await answers(url)) return url;
      throw new Error("No agent answers");
    };
  }, ports);
}

/** Runs in the page. */
function install(seed: number): void {
  let [opened, now, ahead, chance, sent] = [0, 0, 0, seed, 0];
  let deafPorts: readonly number[] = [];

  const realTimeout = window.setTimeout.bind(window);
  let timers: { id: number; at: number; run: () => void; everyMs?: number }[] = [];
  let lastId = 0;
  function wait(run: () => void, ms = 0, everyMs?: number): number {
    timers.push({ id: ++lastId, at: now + Math.max(1, ms), run, everyMs });
    return lastId;
  }
  const stop = (id: number) => {
    timers = timers.filter((timer) => timer.id !== id);
  };
  type Run = (...given: unknown[]) => void;
  Object.assign(window, {
    setTimeout: (run: Run, ms?: number, ...given: unknown[]) => wait(() => run(...given), ms),
    setInterval: (run: Run, ms = 0, ...given: unknown[]) => wait(() => run(...given), ms, Math.max(1, ms)),
    requestAnimationFrame: (run: Run) => wait(() => run(now - opened), 16),
    requestIdleCallback: (run: Run) => wait(() => run({ didTimeout: false, timeRemaining: () => 50 }), 1),
    clearTimeout: stop,
    clearInterval: stop,
    cancelAnimationFrame: stop,
    cancelIdleCallback: stop,
  });

  const ownTime = () => now + ahead;
  window.Date = new Proxy(Date, {
    construct: (date, given, target) =>
      Reflect.construct(date, given.length > 0 ? given : [ownTime()], target),
    get: (date, name) => (name === "now" ? ownTime : Reflect.get(date, name)),
  });
  performance.now = () => now - opened;
  const happened = new WeakMap<Event, number>();
  Object.defineProperty(Event.prototype, "timeStamp", {
    get(this: Event) {
      const at = happened.get(this) ?? now - opened;
      happened.set(this, at);
      return at;
    },
  });

  function draw(): number {
    chance = (Math.imul(chance, 1664525) + 1013904223) >>> 0;
    return (chance ^ (chance >>> 16)) >>> 0;
  }
  Math.random = () => draw() / 2 ** 32;
  crypto.getRandomValues = (numbers) => {
    if (numbers instanceof Uint32Array || numbers instanceof Uint8Array)
      for (const place of numbers.keys()) numbers[place] = draw();
    return numbers;
  };

  // Nobody watches, and drawing would be most of an evening's work.
  document.addEventListener("DOMContentLoaded", () => {
    document.documentElement.style.opacity = "0";
  });

  interface Link {
    port: number;
    /** It has had its first word. */
    isGreeted: boolean;
    /** What it has sent and got no answer to: a command's `rid`, or "auth". */
    owed: Set<string>;
    /** Asks the agent for a sign, and gets it after all that the agent had to say before. */
    sign(): Promise<void>;
  }
  const links = new Map<WebSocket, Link>();
  let unheard: (() => void)[] | undefined;

  function watch(socket: WebSocket): void {
    const send = socket.send.bind(socket);
    let [awaited, heard] = ["", () => {}];
    const link: Link = {
      port: Number(new URL(socket.url).port),
      isGreeted: false,
      owed: new Set(),
      sign: () =>
        new Promise((done) => {
          [awaited, heard] = [crypto.randomUUID(), done];
          send(JSON.stringify({ t: "sign", rid: awaited }));
        }),
    };
    links.set(socket, link);
    socket.send = (frame) => {
      const { t, rid = t } = JSON.parse(String(frame));
      if (t === "auth" || t === "cmd") link.owed.add(rid);
      sent++;
      send(frame);
    };
    socket.addEventListener("message", (event) => {
      const { data } = event;
      // While time passes, nobody speaks: whether a message or a timer comes first must not be the machine's choice.
      if (unheard) {
        event.stopImmediatePropagation();
        unheard.push(() => socket.dispatchEvent(new MessageEvent("message", { data })));
        return;
      }
      const [, t, rid = ""] = /^\{"t":"(\w+)"(?:,"rid":"([^"]+))?/.exec(data) ?? [];
      if (t === "ack") link.owed.delete(rid);
      if (t === "hello" || t === "pairing") link.owed.delete("auth");
      link.isGreeted ||= t === "hello";
      if (t !== "sign" || rid !== awaited) return;
      for (const lost of JSON.parse(data).unanswered) link.owed.delete(lost);
      heard();
    });
    socket.addEventListener("close", () => {
      links.delete(socket);
      heard();
    });
  }
  window.WebSocket = new Proxy(WebSocket, {
    construct(maker, given) {
      const socket: WebSocket = Reflect.construct(maker, given);
      watch(socket);
      return socket;
    },
  });
  const realFetch = window.fetch.bind(window);
  let fetching = 0;
  window.fetch = (input, how) => {
    sent++;
    const answer = realFetch(input, how);
    if (deafPorts.includes(Number(new URL(String(input), location.href).port))) return answer;
    fetching++;
    return answer.finally(() => fetching--);
  };

  /** What promises have set off is done by then. */
  const nextTask = () =>
    new Promise((done) => {
      const { port1, port2 } = new MessageChannel();
      port1.onmessage = done;
      port2.postMessage("");
    });

  async function quiet(): Promise<void> {
    for (let before = -1; ; ) {
      const open = [...links].filter(
        ([{ readyState }, { port }]) => readyState < 2 && !deafPorts.includes(port),
      );
      await Promise.all(open.map(([, link]) => link.isGreeted && link.sign()));
      await nextTask();
      const isAnswered = open.every(([{ readyState }, { owed }]) => readyState > 0 && owed.size === 0);
      if (isAnswered && fetching === 0 && sent === before) return;
      before = isAnswered && fetching === 0 ? sent : -1;
      if (before < 0) await new Promise((resume) => realTimeout(resume, 5));
    }
  }

  /** Whether all of the time has passed, and not only until the page sent something. */
  async function runTimers(until: number): Promise<boolean> {
    const before = sent;
    const held: (() => void)[] = [];
    unheard = held;
    while (sent === before) {
      const [next] = timers.filter(({ at }) => at <= until).sort((a, b) => a.at - b.at || a.id - b.id);
      if (!next) break;
      now = Math.max(now, next.at);
      if (next.everyMs) next.at = now + next.everyMs;
      else stop(next.id);
      try {
        next.run();
      } catch (failure) {
        reportError(failure);
      }
      await nextTask();
    }
    if (sent === before) now = until;
    unheard = undefined;
    for (const hear of held) hear();
    return sent === before;
  }

  window.evening = {
    topSheet() {
      const sheets = [
        ...document.querySelectorAll<HTMLElement>("[role=dialog], [role=alertdialog]"),
      ].reverse();
      const isOnTop = (sheet: Element) => {
        const { left, top, width, height } = sheet.getBoundingClientRect();
        return sheet.contains(document.elementFromPoint(left + width / 2, top + height / 2));
      };
      return sheets.find(isOnTop) ?? sheets[0];
    },
    startAt(time, aheadMs) {
      opened = now = time;
      ahead = aheadMs;
      chance ^= time;
    },
    quiet(deaf) {
      deafPorts = deaf;
      return quiet();
    },
    async pass(until, deaf) {
      deafPorts = deaf;
      await quiet();
      while (!(await runTimers(until))) await quiet();
    },
  };
}
