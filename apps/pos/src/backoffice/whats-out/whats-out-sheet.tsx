// Marks ingredients and products sold out, and back on. It shows only what the agent's state says.
import { createMemo, createSignal } from "solid-js";
import {
  availabilityMap,
  type Catalog,
  dotted,
  ingredientMark,
  markedIngredient,
  needsApproval,
  ownEntry,
  translate,
} from "#core";
import { agentStore, requireCatalog } from "#frame/agent/agent-store.ts";
import { type ApprovalStamp, askManager, recentApprover } from "#frame/commands/ask-manager.ts";
import { run } from "#frame/commands/run.ts";
import { Button } from "#ui/button.tsx";
import { Pane } from "#ui/desk-sheet.tsx";
import { Tabs } from "#ui/tabs.tsx";
import { tillPermission } from "../../staff/index.ts";
import { type ItemGroup, menuGroups, stockGroups } from "../forms/groups.ts";
import { stockedItems } from "../forms/stock-items.ts";
import { ViewSheet } from "../forms/view-sheet.tsx";
import { createGroupedList, GroupedButtons, GroupSelect } from "../picking/grouped-buttons.tsx";
import { availabilityNote } from "./marks.ts";
import styles from "./whats-out-sheet.module.css";

interface Markable {
  /** As its mark has it. */
  code: string;
  name: string;
}

/**
 * Without stocked items the label does not promise that a delivery puts anything back on.
 */
function ranOutLabel(): string {
  return stockedItems().length > 0
    ? translate("Ran out: back on when stock comes in")
    : translate("Ran out: stays off until somebody puts it back");
}

/**
 * Brings ingredients and products into one shape, so the rest of the sheet treats them alike. An
 * ingredient's code is turned into its mark, as "PATTY" into "ing:PATTY", while a product keeps
 * its sku. Both can then be looked up in the same set of unavailable codes.
 */
function markableGroups({ ingredients, products }: Catalog): (ItemGroup<Markable> & { list: string })[] {
  return [
    ...stockGroups(ingredients).map(({ name, items }) => ({
      list: translate("Ingredients"),
      name,
      items: items.map(({ code, name }) => ({ code: ingredientMark(code), name })),
    })),
    ...menuGroups(products).map(({ name, items }) => ({
      list: translate("Products"),
      name,
      items: items.map(({ sku, name }) => ({ code: sku, name })),
    })),
  ];
}

export interface WhatsOutSheetProps {
  /** The approval that opened it. While it is recent, no manager is asked again. */
  manager?: ApprovalStamp;
  onClose: () => void;
}

/**
 * A press goes through toggle to the agent as a command, and the button changes when the agent's
 * state does. Nothing is marked here in advance, so a refused command leaves the button as it was.
 */
export function WhatsOutSheet(props: WhatsOutSheetProps) {
  // Gives the reason for marks made from now on. Changing it leaves existing marks alone.
  const [mode, setMode] = createSignal<"stock" | "other">("stock");
  // Empty while there is no state yet, so everything then shows without a mark.
  const unavailable = createMemo(() => new Set(agentStore.state?.unavailable));
  const availability = createMemo(() => availabilityMap(requireCatalog(), [...unavailable()]));
  const isOut = (code: string) => unavailable().has(code);
  // Wider than isOut: the map can also hold a product as unavailable that has no mark of its own.
  // A code that is not in the map counts as not blocked.
  const isBlocked = (code: string) => ownEntry(availability(), code)?.available === false;
  // What is out comes first as well. It is settled at the start, so that no button moves when one is pressed.
  const outBefore = new Set(agentStore.state?.unavailable);
  // An item that was out at the start appears twice, under "Sold out" and in its own group, and
  // both buttons follow the same state. With nothing out, the extra group is left away rather than
  // shown empty.
  const list = createGroupedList(() => {
    const groups = markableGroups(requireCatalog());
    const items = groups.flatMap((group) => group.items.filter(({ code }) => outBefore.has(code)));
    return items.length > 0 ? [{ list: translate("Sold out"), name: "", items }, ...groups] : groups;
  });
  // The latest approval, kept between presses: after one manager has approved, further presses go
  // through without a question for as long as recentApprover accepts it. Nothing drawn depends on
  // it, so it need not be a signal.
  let stamp = props.manager;

  async function toggle(code: string): Promise<void> {
    // The direction comes from the state at the moment of the press. In stock mode, pressing
    // patties that are in stock sends "ing:PATTY" with available false and the reason "stock";
    // pressing them while out sends available true and no reason.
    const mark = isOut(code) ? { code, available: true } : { code, available: false, reason: mode() };
    const question = translate("Marking items sold out or back on needs a manager.");
    let approved_by: string | undefined;
    // Other permission levels skip the question here and send no approver. The agent can still ask
    // for one in the run below.
    if (tillPermission("menu_86") === "approve") {
      const approval = recentApprover(stamp) ? stamp : await askManager(question, { permission: "menu_86" });
      // Without an approval nothing is sent, and the item keeps its mark.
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
        // An approval given while the command runs replaces the old stamp, so the next press
        // starts from the one that was accepted last.
        onApproved(approval) {
          stamp = approval;
        },
      },
    );
  }

  // The order matters. An item's own mark comes before anything worked out from others, and an
  // ingredient is either out or in stock. Only a product gets as far as the map, whose reason is
  // shown, or "unavailable" when that reason is missing or empty.
  function statusOf(code: string): string {
    if (isOut(code)) return translate("OUT|sold out");
    if (markedIngredient(code) !== undefined) return translate("in stock");
    return isBlocked(code)
      ? ownEntry(availability(), code)?.reason || translate("unavailable")
      : translate("available");
  }

  // Draws one button for GroupedButtons. A product that is merely blocked is dimmed but can still
  // be pressed, which gives it a mark of its own.
  function mark({ code, name }: Markable) {
    return (
      <Button
        size="two-line"
        // Several run out at once, and a tap that was skipped would leave one on sale.
        chosen={isOut(code)}
        class={isOut(code) ? styles.out : isBlocked(code) ? styles.dimmed : ""}
        tone={isOut(code) ? "danger" : undefined}
        onPress={() => toggle(code)}
      >
        <bdi>{name}</bdi> <small dir="auto">{dotted(statusOf(code), availabilityNote(code))}</small>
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
            { value: "stock", label: ranOutLabel() },
            { value: "other", label: translate("Other reason: stays off") },
          ]}
          value={mode()}
          onChange={setMode}
        />
        <GroupSelect list={list} />
      </Pane>
      <Pane>
        <GroupedButtons list={list} class={styles.marks}>
          {mark}
        </GroupedButtons>
      </Pane>
    </ViewSheet>
  );
}
