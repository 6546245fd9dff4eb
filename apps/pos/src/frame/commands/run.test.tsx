/*
 * Drives `run`, `runUntilShown` and `askManager` in a browser against a scripted agent link, with
 * approvals entered in a rendered `ApprovalHost`. `answering` installs that link and returns the
 * growing list of commands sent, so a test can check the arguments of each send as well as the
 * outcome. State arrives only when a test calls `agentMirror.replaceState`. Tests of waiting use
 * fake timers, tests that enter a PIN use real ones. Link, link status and command identity are
 * module state that outlives a test, so a test that sends calls `answering` first.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { page, userEvent } from "vitest/browser";
import { render } from "vitest-browser-solid";
import { type AckMessage, approvalForgotten, type CommandMessage, emptyTillState } from "#core";
import { setPinCheck } from "#ui/pin-check.ts";
import { answerCommand, failPendingCommands, setCommandIdentity } from "../agent/agent-command.ts";
import { agentStore } from "../agent/agent-store.ts";
import { setCurrentAgentLink, setLinkStatus } from "../agent/link-state.ts";
import { agentMirror } from "../agent/mirrors.ts";
import { ApprovalHost } from "./approval-host.tsx";
import { askManager, cancelQuestions, openQuestion } from "./ask-manager.ts";
import { createAttemptId } from "./attempt-id.ts";
import { run } from "./run.ts";
import { runUntilShown } from "./run-until-shown.ts";

type Answer = Pick<AckMessage, "ok" | "error" | "result">;

const worked = { ok: true };
const wantsManager = { ok: false, error: "Manager approval needed: over the limit" };
const discount = { order_id: "o1", kind: "percent", value: 50, reason: "staff" } as const;
const staff = [
  { name: "Sipho", role: "cashier" },
  { name: "Lebo", role: "supervisor" },
  { name: "Bea", role: "manager" },
];

/** An agent that gives these answers in turn, and then none. */
function answering(...answers: Answer[]): CommandMessage[] {
  const sent: CommandMessage[] = [];
  setCurrentAgentLink({
    close() {},
    send(message) {
      // Other messages must not use up an answer.
      if (message.t !== "cmd") return;
      // `push` returns the new length, so the first command takes answer 0 and the second answer
      // 1. Past the last answer this is undefined, and the command stays pending until it times
      // out or is failed.
      const answer = answers[sent.push(message) - 1];
      if (answer) answerCommand({ t: "ack", rid: message.rid, ...answer });
    },
  });
  setLinkStatus("open");
  return sent;
}

/**
 * One press is a whole PIN here: the person's index in `staff`, so Lebo is "1" and Bea "2".
 */
async function enterPinOf(name: string): Promise<void> {
  const pin = String(staff.findIndex((person) => person.name === name));
  await page.getByRole("button", { name: pin, exact: true }).click();
}

beforeEach(() => {
  setPinCheck(
    async (pin) => staff[Number(pin)] ?? null,
    () => 1,
  );
  render(() => <ApprovalHost />);
});
afterEach(() => vi.useRealTimers());

test("it settles with the state, not with the answer", async () => {
  vi.useFakeTimers();
  // One event in the result makes `send` wait for a state change. Without an order in the
  // arguments, any new state will do.
  answering({ ok: true, result: { events: [{}] } });
  const settled = vi.fn();
  void run("openDay", {}).then(settled);
  await vi.advanceTimersByTimeAsync(500);
  expect(settled).not.toHaveBeenCalled();
  agentMirror.replaceState({ ...emptyTillState(), business_day: "2026-03-02" });
  await vi.advanceTimersByTimeAsync(0);
  expect(settled).toHaveBeenCalledWith({ result: { events: [{}] } });
});

test("what a colleague changes meanwhile is not taken for the command's effect", async () => {
  vi.useFakeTimers();
  answering({ ok: true, result: { events: [{}] } });
  const settled = vi.fn();
  // The predicate replaces the wait for just any change, so the first new state below does not
  // settle the command.
  void runUntilShown("openDay", {}, () => agentStore.state?.business_day === "2026-03-03").then(settled);
  agentMirror.replaceState(emptyTillState());
  await vi.advanceTimersByTimeAsync(0);
  expect(settled).not.toHaveBeenCalled();
  agentMirror.replaceState({ ...emptyTillState(), business_day: "2026-03-03" });
  await vi.advanceTimersByTimeAsync(0);
  expect(settled).toHaveBeenCalled();
});

test("a manager is asked once; the id stays the same until the command has worked", async () => {
  // Two presses with two sends each: first without approval, then with one. Only the fourth send
  // works.
  const sent = answering(wantsManager, wantsManager, wantsManager, worked);
  const attempt = createAttemptId();
  const discount_id = attempt.of("o1");
  const onFailure = vi.fn();
  const apply = () =>
    run("applyDiscount", { ...discount, discount_id: attempt.of("o1") }, { attempt, onFailure });

  const refusedTwice = apply();
  await enterPinOf("Lebo");
  // Lebo's approval is refused too, yet no second question opens: `run` asks at most once and then
  // reports the failure.
  expect([await refusedTwice, openQuestion()]).toEqual([false, undefined]);
  expect(onFailure).toHaveBeenCalledExactlyOnceWith(wantsManager.error, expect.anything());

  const approved = apply();
  await enterPinOf("Bea");
  expect(await approved).toMatchObject({ approver: "Bea" });
  expect(sent.map(({ args }) => [args.discount_id, args.approved_by])).toEqual(
    [undefined, "Lebo", undefined, "Bea"].map((approver) => [discount_id, approver]),
  );
  // Only success settles the attempt, so the four sends shared one id and the next gets a new one.
  expect(attempt.of("o1")).not.toBe(discount_id);
});

test("an approval that another agent gave is asked for again, also where no manager was to be asked", async () => {
  const sent = answering({ ok: false, error: approvalForgotten }, worked);
  const refund = {
    order_id: "o1",
    amount: 100,
    method: "cash",
    reason: "Cold",
    approved_by: "Lebo",
  } as const;
  // `question` says that no manager can help, but `questionAfter` still falls back to the refusal
  // itself when it is a forgotten approval.
  const done = run("refundPayment", refund, { question: () => undefined });
  await expect.element(page.getByText(approvalForgotten)).toBeVisible();
  await enterPinOf("Bea");
  expect(await done).toMatchObject({ approver: "Bea" });
  expect(sent).toMatchObject([{ args: { approved_by: "Lebo" } }, { args: { approved_by: "Bea" } }]);
});

// Each row gives the age of the stamp, the agent's answers, the approver of each send and the fate
// of the question. At 160 s the stamp is tried before anybody is asked, at 170 s it is passed
// over, so the limit lies between.
test.each([
  ["recent", 160_000, [wantsManager, worked], [undefined, "Bea"], "not asked"],
  ["recent but refused", 160_000, [wantsManager, wantsManager], [undefined, "Bea"], "cancelled"],
  ["too old", 170_000, [wantsManager], [undefined], "cancelled"],
])("an earlier approval that is %s", async (_, ageMs, answers, approvers, question) => {
  const sent = answering(...answers);
  const onCancel = vi.fn();
  const running = run("applyDiscount", discount, {
    stamp: { name: "Bea", at: Date.now() - ageMs },
    onCancel,
  });
  if (question === "cancelled") {
    await expect.element(page.getByText(wantsManager.error)).toBeVisible();
    await userEvent.keyboard("{Escape}");
  }
  // Cancelling must both return false and call `onCancel`; an approval that works does neither.
  expect([(await running) === false, onCancel.mock.calls.length > 0]).toEqual(
    Array(2).fill(question === "cancelled"),
  );
  expect(sent.map(({ args }) => args.approved_by)).toEqual(approvers);
});

test("a question that ends with the session of whoever asked is reported as refused, not dropped", async () => {
  let operator: string | undefined = "st-1";
  setCommandIdentity(
    () => null,
    () => operator,
  );
  answering(wantsManager);
  const onFailure = vi.fn();
  const running = run("applyDiscount", discount, { onFailure });
  await expect.element(page.getByText(wantsManager.error)).toBeVisible();
  // `run` compares the sender from before the first send with the one after the question closes.
  // They differ now, so it returns the first refusal instead of treating this as Cancel.
  operator = undefined;
  cancelQuestions();
  expect(await running).toBe(false);
  expect(onFailure).toHaveBeenCalledWith(wantsManager.error, expect.anything());
});

test.each([
  [undefined, "Sipho", "Lebo"],
  ["refund", "Lebo", "Bea"],
] as const)("asked for the permission %s, %s cannot approve and %s can", async (permission, below, name) => {
  // The question stays open after a PIN that cannot approve, so the second person answers the same
  // one.
  const asked = askManager("Settings", { permission });
  await enterPinOf(below);
  await expect.element(page.getByRole("alert")).toHaveTextContent("That PIN cannot approve this");
  await enterPinOf(name);
  expect(await asked).toMatchObject({ name });
});

test("a printer gets 15 s", async () => {
  vi.useFakeTimers();
  // No answers at all: only the time-out can end the command.
  answering();
  const onFailure = vi.fn();
  void run("printReceipt", { order_id: "o1" }, { onFailure });
  await vi.advanceTimersByTimeAsync(14_900);
  expect(onFailure).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(100);
  expect(onFailure).toHaveBeenCalledWith("printReceipt timed out", expect.anything());
});

test("a press between two agents is told at once that it went nowhere, a lost answer is waited for until the link can tell", async () => {
  vi.useFakeTimers();
  const onFailure = vi.fn();
  const addLine = () =>
    void runUntilShown("addLine", { order_id: "o1", line: { sku: "COLA" } }, () => false, { onFailure });
  answering();
  // Nothing can be sent now, so `runUntilShown` skips both of its waits and reports within 100 ms.
  setLinkStatus("connecting");
  addLine();
  await vi.advanceTimersByTimeAsync(100);
  expect(onFailure).toHaveBeenCalledWith("Not connected to this till", expect.anything());

  // Opens the link again, so this command is sent and then loses its answer.
  answering();
  addLine();
  setLinkStatus("closed");
  failPendingCommands("Lost connection to this till");
  // Half of the 10 s that a lost link may take to come back, so there is no second failure yet.
  await vi.advanceTimersByTimeAsync(5000);
  expect(onFailure).toHaveBeenCalledTimes(1);
  setLinkStatus("open");
  // Once the link is open, the state gets 3 s to show the effect. The predicate stays false, so
  // the failure is then told.
  await vi.advanceTimersByTimeAsync(3000);
  expect(onFailure).toHaveBeenCalledTimes(2);
});
