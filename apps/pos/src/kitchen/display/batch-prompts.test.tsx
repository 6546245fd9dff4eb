/*
 * Walks one batch through refusal, approval, second refusal and success, with the real
 * `BatchPrompts` between a mocked agent and stub back office views. The stub list hands over its
 * prompt, the stub form sends it, and the mocked `agentCommand` decides each outcome.
 */
import { expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { render } from "vitest-browser-solid";
import { agentCommand } from "#frame/agent/agent-command.ts";
import type { ViewProps } from "#frame/screens.ts";
import { setPinCheck } from "#ui/pin-check.ts";
import { Toasts } from "#ui/toasts.tsx";
import { BatchPrompts } from "./batch-prompts.tsx";

// Vitest hoists these mocks above the imports, so they are in place before `batch-prompts.tsx`
// loads.
vi.mock("#frame/agent/agent-command.ts", () => ({ agentCommand: vi.fn() }));
vi.mock("#frame/screens.ts", () => ({
  services: {
    activeParPrompts: async () => ({ activeParPrompts: () => [{ kind: "make", code: "DOUGH", batches: 2 }] }),
  },
  views: {
    ParPromptList: async () => ({
      ParPromptList: ({ prompts, onMake }: ViewProps["ParPromptList"]) => (
        <input type="button" value="Make" onClick={() => prompts[0] && onMake?.(prompts[0])} />
      ),
    }),
    MakeBatchForm: async () => ({
      // `done` runs only after a truthy result, so a refused batch leaves the sheet open and
      // "Made" can be pressed again.
      MakeBatchForm: ({ run, done, preset = { code: "", batches: 0 } }: ViewProps["MakeBatchForm"]) => (
        <input
          type="button"
          value="Made"
          onClick={async () => (await run("makeBatch", preset, "Dough made")) && done()}
        />
      ),
    }),
  },
}));

const press = (name: string) => page.getByRole("button", { name, exact: true }).click();

test("a batch that needs a manager is sent again with the approver; a second refusal asks no more", async () => {
  const refusal = new Error("Low yield: Manager approval needed");
  // Two refusals are queued; a third call falls through to the bare mock, which returns undefined
  // and so counts as success.
  const sent = vi.mocked(agentCommand).mockRejectedValueOnce(refusal).mockRejectedValueOnce(refusal);
  setPinCheck(
    async () => "Bea",
    () => 1,
  );
  render(() => [<BatchPrompts stations={[]} />, <Toasts />]);

  await press("Make");
  await press("Made");
  // This single digit is the whole PIN here, and the check answers it with "Bea".
  await press("1");
  await expect.element(page.getByRole("alert")).toHaveTextContent(refusal.message);
  expect(sent).toHaveBeenLastCalledWith("makeBatch", { code: "DOUGH", batches: 2, approved_by: "Bea" });

  await press("Made");
  await expect.element(page.getByText("Dough made")).toBeVisible();
  expect(page.getByRole("dialog").elements()).toEqual([]);
});
