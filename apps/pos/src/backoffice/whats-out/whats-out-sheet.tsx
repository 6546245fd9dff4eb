// Marks ingredients and products sold out, and back on. It shows only what the agent's state says.
import { createMemo, createSignal, For } from "solid-js";
import { availabilityMap, dotted, ingredientMark, needsApproval, ownEntry, translate } from "#core";
import { agentStore, requireCatalog } from "#frame/agent/agent-store.ts";
import { type ApprovalStamp, askManager, recentApprover } from "#frame/commands/ask-manager.ts";
import { run } from "#frame/commands/run.ts";
import { Button } from "#ui/button.tsx";
import { Pane } from "#ui/desk-sheet.tsx";
import { Tabs } from "#ui/tabs.tsx";
import { tillPermission } from "../../staff/index.ts";
import { ViewSheet } from "../forms/view-sheet.tsx";
import { countDrawnInSteps } from "./drawn-in-steps.ts";
import { availabilityNote } from "./marks.ts";
import styles from "./whats-out-sheet.module.css";

export interface WhatsOutSheetProps {
  /** The approval that opened it. While it is recent, no manager is asked again. */
  manager?: ApprovalStamp;
  onClose: () => void;
}

export function WhatsOutSheet(props: WhatsOutSheetProps) {
  const [mode, setMode] = createSignal<"stock" | "other">("stock");
  const unavailable = createMemo(() => new Set(agentStore.state?.unavailable));
  const availability = createMemo(() => availabilityMap(requireCatalog(), [...unavailable()]));
  const isOut = (code: string) => unavailable().has(code);
  const ingredients = () => requireCatalog().ingredients;
  const products = () => requireCatalog().products;
  const drawn = countDrawnInSteps(() => ingredients().length + products().length);
  let stamp = props.manager;

  async function toggle(code: string): Promise<void> {
    const mark = isOut(code) ? { code, available: true } : { code, available: false, reason: mode() };
    const question = translate("Marking items sold out or back on needs a manager.");
    let approved_by: string | undefined;
    if (tillPermission("menu_86") === "approve") {
      const approval = recentApprover(stamp) ? stamp : await askManager(question, { permission: "menu_86" });
      if (!approval) return;
      stamp = approval;
      approved_by = approval.name;
    }
    await run(
      "setAvailability",
      { ...mark, approved_by },
      {
        // The agent may no longer honour the stamp, though it is recent.
        question: (message) => (needsApproval({ message }) ? question : undefined),
        onApproved(approval) {
          stamp = approval;
        },
      },
    );
  }

  function Mark(mark: { code: string; name: string; status: string; dimmed?: boolean }) {
    const note = () => availabilityNote(ownEntry(agentStore.state?.avail_marks, mark.code));
    return (
      <Button
        size="two-line"
        // Several run out at once, and a tap that was skipped would leave one on sale.
        chosen={isOut(mark.code)}
        class={isOut(mark.code) ? styles.out : mark.dimmed ? styles.dimmed : ""}
        tone={isOut(mark.code) ? "danger" : undefined}
        onPress={() => toggle(mark.code)}
      >
        <bdi>{mark.name}</bdi>{" "}
        <small dir="auto">{dotted(isOut(mark.code) ? translate("OUT|sold out") : mark.status, note())}</small>
      </Button>
    );
  }

  return (
    <ViewSheet title={translate("Stock — what's out")} onClose={props.onClose} side="top" holdsWork={false}>
      <Pane kind="side" class={styles.mode}>
        <h3>{translate("Marking an item out")}</h3>
        <Tabs
          label={translate("Marking an item out")}
          options={[
            { value: "stock", label: translate("Ran out: back on when stock comes in") },
            { value: "other", label: translate("Other reason: stays off") },
          ]}
          value={mode()}
          onChange={setMode}
        />
      </Pane>
      <Pane>
        <h3>{translate("Ingredients")}</h3>
        <div class={styles.marks}>
          <For each={ingredients().slice(0, drawn())}>
            {({ code, name }) => (
              <Mark code={ingredientMark(code)} name={name} status={translate("in stock")} />
            )}
          </For>
        </div>
        <h3>{translate("Products")}</h3>
        <div class={styles.marks}>
          <For each={products().slice(0, Math.max(0, drawn() - ingredients().length))}>
            {({ sku, name }) => {
              const held = () => ownEntry(availability(), sku);
              const blocked = () => held()?.available === false;
              const status = () =>
                blocked() ? held()?.reason || translate("unavailable") : translate("available");
              return <Mark code={sku} name={name} status={status()} dimmed={blocked()} />;
            }}
          </For>
        </div>
      </Pane>
    </ViewSheet>
  );
}
