// Registers for push notices, and asks a till once for permission: not before it is in a store, when there
// are online orders to be told about.
import { keptStorage } from "#frame/page/web-storage.ts";
import { pause } from "#native/pause.ts";
import {
  type AgentPlugin,
  agentStatus,
  optional,
  type PushChannel,
  type PushPlugin,
} from "#native/plugins.ts";
import { button, element } from "./elements.ts";
import type { Shell } from "./shell.ts";
import { whenParsed } from "./when-parsed.ts";

const askedKey = "korvu.shell.push-asked";
const firstLookMs = 4000;
const lookAgainMs = 30_000;

const channels: PushChannel[] = [
  { id: "store", name: "Store notices", description: "New online orders for this store", importance: "high" },
];

/**
 * Registers at each start without asking, then shows the question only if push is configured, the
 * system would still prompt, no answer was kept here, and the device is a till.
 */
export async function startPushNotices({ plugins, settings }: Shell): Promise<void> {
  const push = plugins.KorvuPush;
  if (!push) return;
  void optional(() => push.register({ ask: false, channels }));
  const status = await optional(() => push.status());
  const neverAsked = status?.display === "prompt" && keptStorage.read(askedKey) !== "1";
  if (!status?.configured || !neverAsked || settings.mode !== "till") return;

  // Not waited for by the caller: the wait for pairing can last as long as the page.
  whenParsed(async () => {
    await pause(firstLookMs);
    if (plugins.KorvuAgent) await untilPaired(plugins.KorvuAgent);
    showQuestion(push);
  });
}

/**
 * Looks at once, then every 30 seconds with no limit. No status counts as not paired.
 */
async function untilPaired(agent: AgentPlugin): Promise<void> {
  while (!(await agentStatus(agent))?.status?.paired) await pause(lookAgainMs);
}

/**
 * Either answer is kept, so the question does not return. A page left without an answer keeps
 * nothing, and a later start can ask again.
 */
function showQuestion(push: PushPlugin): void {
  const answer = (allowed: boolean) => () => {
    keptStorage.write(askedKey, "1");
    bar.remove();
    // Only "Allow" leads to the call with `ask: true`; "Not now" leaves the system's prompt
    // unused.
    if (allowed) void optional(() => push.register({ ask: true, channels }));
  };
  const bar = element(
    "div",
    "shell shell-question",
    element("p", "", "Let Korvu Till tell you about new online orders when it is in the background?"),
    button("Not now", answer(false)),
    button("Allow", answer(true), "btn-primary"),
  );
  bar.setAttribute("role", "status");
  document.body.append(bar);
}
