/*
 * Checks how a screen's commands reach an agent and what their answers do, without a network. A
 * recording link stands in for the connection: a test sends a command, reads its id from the
 * recorded messages and hands the matching answer to handleAgentMessage. Who is signed in, which
 * link is current and which approval is remembered are module state that the tests share, so the
 * hooks set up a fresh link and identity around each one. Later tests use the same link for the
 * screen's name and for error reports, and the last one reads order ids from results.
 */
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from "vitest";
import {
  type AgentLink,
  type CommandMessage,
  type CommandStamp,
  emptyTillState,
  type ScreenMessage,
} from "#core";
import { agentCommand, agentCommandDirect, rememberApproval, setCommandIdentity } from "./agent-command.ts";
import { handleAgentMessage } from "./agent-messages.ts";
import { agentStore } from "./agent-store.ts";
import { orderIdOfResult } from "./command-result.ts";
import { reportError } from "./error-reports.ts";
import { setAgentUrl, setCurrentAgentLink, setLinkStatus } from "./link-state.ts";
import { setOverrideLink } from "./override-link.ts";
import { renameScreen, screenName } from "./screen-identity.ts";

function recordingLink() {
  const sent: ScreenMessage[] = [];
  // It has no onmessage of its own. Whoever adopts the link sets that, and a test then speaks for
  // the other side by calling it.
  const link: AgentLink = { send: (message) => sent.push(message), close: vi.fn() };
  const commands = () => sent.filter((message): message is CommandMessage => message.t === "cmd");
  // An answer is matched by this id, so it must be read after the command was sent and before
  // another one is.
  return { link, sent, commands, lastRid: () => commands().at(-1)?.rid ?? "" };
}

let agent: ReturnType<typeof recordingLink>;

beforeEach(() => {
  // Comes first, so that the timeouts of the commands sent later run on the fake clock.
  vi.useFakeTimers();
  agent = recordingLink();
  setCurrentAgentLink(agent.link);
  setLinkStatus("open");
  const nobody = () => null;
  setCommandIdentity(nobody, nobody, nobody);
});

afterEach(() => {
  // An override left in place would take the next test's commands away from its recording link.
  setOverrideLink(null);
  vi.useRealTimers();
});

test("a command fails unsent without an open link, and by name when no answer comes in time", async () => {
  setLinkStatus("connecting");
  await expect(agentCommand("openOrder")).rejects.toThrow("Not connected to this till");
  expect(agent.sent).toEqual([]);

  setLinkStatus("open");
  const late = agentCommand("openOrder");
  // Reaches the time limit before the answer is handed over, so an ack that says ok can no longer
  // rescue the command.
  vi.advanceTimersByTime(5000);
  handleAgentMessage({ t: "ack", rid: agent.lastRid(), ok: true });
  await expect(late).rejects.toThrow("openOrder timed out");
  expect(agent.sent).toHaveLength(1);
});

test("a refusal carries the agent's text and result; one of them signs the operator out", async () => {
  const signOut = vi.fn();
  setCommandIdentity(() => null, undefined, undefined, signOut);
  const refused = (error?: string) => {
    // The command is sent before the call returns, so its id can be read on the next line and the
    // refusal is there before anybody awaits it.
    const answer = agentCommandDirect("openOrder");
    handleAgentMessage({ t: "ack", rid: agent.lastRid(), ok: false, error, result: 7 });
    return answer;
  };
  await expect(refused()).rejects.toMatchObject({ message: "Command failed", result: 7 });
  await expect(refused("Sign in on the till first")).rejects.toThrow("Sign in on the till first");
  // The direct command still goes to the agent's link, where its id is read, but under an override
  // its refusal must not sign the operator out. The single call counted below is from the refusal
  // before.
  setOverrideLink(recordingLink().link);
  await expect(refused("Sign in on the till first")).rejects.toThrow();
  expect(signOut).toHaveBeenCalledOnce();
});

test("a late call to sign in does not sign out whoever has signed in since", async () => {
  const signOut = vi.fn();
  let session = "first";
  setCommandIdentity(
    () => null,
    undefined,
    () => session,
    signOut,
  );
  const refusedAfter = async (next: string) => {
    const answer = agentCommand("openOrder");
    // Changes who is signed in between the sending and the refusal. The first time the command
    // went out under "first" and is refused under "second", so nobody is signed out; the second
    // time both are "second", and the refusal counts.
    session = next;
    handleAgentMessage({ t: "ack", rid: agent.lastRid(), ok: false, error: "Sign in on the till first" });
    await expect(answer).rejects.toThrow();
  };
  await refusedAfter("second");
  expect(signOut).not.toHaveBeenCalled();
  await refusedAfter("second");
  expect(signOut).toHaveBeenCalledOnce();
});

test("every agent is told who asks, but only the one that gave a session or an approval gets it back", async () => {
  // The address is module state that the hooks do not reset, so this test has to clear it, even
  // when it fails.
  onTestFinished(() => void setAgentUrl(undefined));
  setAgentUrl("ws://till-1/ui");
  const answer = agentCommandDirect("checkPin", { pin: "1234", approver: true });
  // Session and approval arrive while till-1 is the current agent, which is what ties them to it.
  const result = { id: "mia", name: "Mia", role: "manager", session: "os_1", approval: "ap_1" };
  handleAgentMessage({ t: "ack", rid: agent.lastRid(), ok: true, result });
  const mia = await answer;
  const signOut = vi.fn();
  const session = mia?.session;
  setCommandIdentity(
    () => "Mia",
    () => "mia",
    () => session,
    signOut,
  );
  rememberApproval("Mia", mia?.approval);
  const close = () => agentCommand("closeDay", { approved_by: "Mia" });
  const sent = () => agent.commands().at(-1)?.args;

  // Left unanswered, as only its arguments matter. The catch keeps a later rejection from failing
  // the run.
  close().catch(() => undefined);
  expect(sent()).toMatchObject({ operator_session: "os_1", approval: "ap_1" });

  setAgentUrl("ws://another/ui");
  const refused = close();
  // Compared with toEqual, so a session or an approval sent along to the other agent would fail
  // here. Names and the operator's id may still go.
  expect(sent()).toEqual({ staff: "Mia", operator_id: "mia", approved_by: "Mia" });
  handleAgentMessage({ t: "ack", rid: agent.lastRid(), ok: false, error: "Sign in on the till first" });
  await expect(refused).rejects.toThrow();
  expect(signOut).toHaveBeenCalledOnce();
});

test("a command's name, arguments and result are typed", () => {
  setLinkStatus("connecting");
  // The type check does the real work: an expected error that does not occur is itself an error.
  // When run, the wrong calls are rejected like the right one, because the link is not open, and
  // Promise.all takes up all the rejections.
  const unsent = [
    // @ts-expect-error: no such command
    agentCommand("pirntBill", { order_id: "a" }),
    // @ts-expect-error: it is `approved_by`
    agentCommandDirect("voidOrder", { order_id: "a", approvedBy: "Mia" }),
    // @ts-expect-error: the order is missing
    agentCommand("voidOrder"),
    // @ts-expect-error: it takes no such argument
    agentCommand("staffList", { all: true }),
    agentCommand("checkPin", { pin: "1234" }).then((person): string | undefined => person?.name),
  ];
  return expect(Promise.all(unsent)).rejects.toThrow("Not connected to this till");
});

test("a command says who asks, and carries an approval for its approver and for 170 seconds", () => {
  const argsOf = (args: CommandStamp) => {
    // Frozen, so stamping the caller's own object would throw. The stamps have to go on a copy.
    agentCommand("closeDay", Object.freeze(args)).catch(() => undefined);
    return agent.commands().at(-1)?.args;
  };
  setCommandIdentity(() => "Ayo");
  rememberApproval("Mia", "ap_1");
  vi.advanceTimersByTime(169_000);
  expect(argsOf({ approved_by: "Mia" })).toEqual({ staff: "Ayo", approved_by: "Mia", approval: "ap_1" });
  // The approval was Mia's, so it is not sent under Max's name. A staff name given with the
  // command wins over the signed-in Ayo.
  expect(argsOf({ approved_by: "Max", staff: "Bo" })).toEqual({ staff: "Bo", approved_by: "Max" });
  // The 170th second, at which the approval is no longer sent. One second earlier it still was.
  vi.advanceTimersByTime(1000);
  expect(argsOf({ approved_by: "Mia" })).not.toHaveProperty("approval");
});

test("an override link takes the commands and the screen, while the agent's state stays current behind it", async () => {
  const stateOf = (business_day: string) => ({ ...emptyTillState(), business_day });
  const shown = () => [agentStore.device, agentStore.state?.business_day, agentStore.status?.store];
  const sandbox = recordingLink();
  setOverrideLink(sandbox.link);
  sandbox.link.onmessage?.({ t: "state", state: stateOf("practice") });
  sandbox.link.onmessage?.({ t: "status", status: { store: "sandbox" } });
  // Arrives while the override is on. The device name shows at once, but state and status stay
  // those of the sandbox.
  handleAgentMessage({
    t: "hello",
    device: "till-2",
    role: "till",
    state: stateOf("monday"),
    status: { store: "real" },
  });
  // Builds on the state from the hello, which is hidden at this point. If it were not applied
  // there, the screen would come back to "monday" once the override ends.
  handleAgentMessage({ t: "patch", base: 0, rev: 1, set: { business_day: "tuesday" } });
  expect(shown()).toEqual(["till-2", "practice", "sandbox"]);

  const answer = agentCommand("openOrder");
  sandbox.link.onmessage?.({ t: "ack", rid: sandbox.lastRid(), ok: true, result: "done" });
  expect(await answer).toBe("done");
  expect([sandbox.sent.map(({ t }) => t), agent.sent]).toEqual([["snapshot", "cmd"], []]);

  setOverrideLink(null);
  // The sandbox still speaks after it was dropped, and its state must not replace the agent's.
  sandbox.link.onmessage?.({ t: "state", state: stateOf("late") });
  expect(shown()).toEqual(["till-2", "tuesday", "real"]);
  expect(sandbox.link.close).toHaveBeenCalledOnce();
});

test("a screen's new name is cut, kept, and told only to a till that is still deciding", () => {
  // The leading space is trimmed before the cut, so 40 letters are left rather than 39. No till is
  // deciding yet, so nothing is sent.
  renameScreen(` ${"x".repeat(50)}`);
  expect([screenName(), agent.sent]).toEqual(["x".repeat(40), []]);
  handleAgentMessage({ t: "pairing", state: "waiting", device: "till-1" });
  // A blank name falls back to the default one, and the waiting till is told that.
  renameScreen("  ");
  const name = expect.stringMatching(/^Till screen \(/);
  expect(agent.sent).toEqual([{ t: "auth", name, kind: "till", lists_by_id: true, reads_catalog: true }]);
});

test("errors are reported cut short, and at most every ten seconds", () => {
  // The waits add up: the reports come at 0, 3 and 11 seconds. The second is within ten seconds of
  // the first and is dropped. The third is 11 seconds after the last one sent but just 8 after the
  // dropped one, so a dropped report must not start the wait again.
  for (const [wait, where] of [
    [0, "first"],
    [3000, "dropped"],
    [8000, "third"],
  ] as const) {
    vi.advanceTimersByTime(wait);
    reportError("x".repeat(1000), where);
  }
  const message = "x".repeat(300);
  expect(agent.commands().map(({ args }) => args)).toEqual([
    { message, where: "first" },
    { message, where: "third" },
  ]);
});

// The result's own order id goes before that of its events. Without one, the id is taken from an
// entry of a plain list, of the events or of the drafts; a missing result or an empty list gives
// undefined.
test.each([
  [undefined, undefined],
  [[], undefined],
  [[{ data: { order_id: "a" } }], "a"],
  [{ order_id: "a", events: [{ data: { order_id: "b" } }] }, "a"],
  [{ events: [{ data: { order_id: "b" } }] }, "b"],
  [{ drafts: [{ data: { order_id: "c" } }] }, "c"],
])("the order of the result %j is %s", (result, id) => {
  expect(orderIdOfResult(result)).toBe(id);
});
