// What the product sheet and the pizza builder have in common: the draft, and a sheet whose foot reads
// the item back and hands it on. The properties given decide where to: a deal, an edited line, the order.
import { type Accessor, createMemo, createSignal, type JSX, Show } from "solid-js";
import { dotted, type LineInput, type PricingContext, translate } from "#core";
import { agentStore, requireCatalog } from "#frame/agent/agent-store.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { Button } from "#ui/button.tsx";
import { createOnceAtATime } from "#ui/once-at-a-time.ts";
import { Sheet } from "#ui/sheet.tsx";
import { addLineToOrder } from "../entry/add-line.ts";
import { createTillPricing } from "../menu/till-pricing.ts";
import { draftLine, type ItemDraft, type ItemSubject, previewDraft, startingDraft } from "./item-draft.ts";
import { surchargeText } from "./option-texts.ts";
import "./builders.css";

export interface ItemBuilderProps extends ItemSubject {
  /** Takes the line instead of the order; the sheet then does not close itself. */
  onPick?: (line: LineInput) => void;
  /** Answers whether the line was changed. */
  onSave?: (line: LineInput) => Promise<boolean>;
  onRemove?: () => unknown;
  onClose: () => void;
}

export function createItemDraft(subject: ItemSubject) {
  const [draft, setDraft] = createSignal(startingDraft(requireCatalog(), subject));
  const change = (changes: Partial<ItemDraft>) => void setDraft((before) => ({ ...before, ...changes }));
  return [draft, change] as const;
}

/** Of the order's prices. None for what a deal is given: no size or price list changes what that costs. */
export function createItemPricing(builder: ItemBuilderProps): Accessor<PricingContext | undefined> {
  const pricing = createTillPricing();
  return () => (builder.slot ? undefined : pricing());
}

interface ItemSheetProps {
  builder: ItemBuilderProps;
  draft: ItemDraft;
  pricing: PricingContext | undefined;
  title: string;
  class?: string;
  children: JSX.Element;
}

export function ItemSheet(props: ItemSheetProps) {
  const { builder } = props;
  const once = createOnceAtATime();
  const preview = createMemo(() =>
    previewDraft(requireCatalog(), builder, props.draft, agentStore.state?.unavailable ?? [], props.pricing),
  );

  function mainLabel(): string {
    const { price } = preview();
    if (builder.onPick) return dotted(translate("Choose"), surchargeText(price));
    const verb = builder.onSave ? translate("Save") : translate("Add");
    return `${verb} · ${price === undefined ? "—" : formatMoneyPlain(price)}`;
  }

  async function handOn(): Promise<void> {
    const line = draftLine(requireCatalog(), builder, props.draft);
    if (builder.onPick) return builder.onPick(line);
    if (await once.run(() => (builder.onSave ?? addLineToOrder)(line))) builder.onClose();
  }

  return (
    <Sheet
      wide
      holdsWork
      class={`builder ${props.class ?? ""}`}
      title={props.title}
      onClose={() => builder.onClose()}
      footer={
        <>
          <p class="builder-summary" classList={{ error: preview().problem !== undefined }} role="status">
            <bdi>{preview().problem ?? preview().text}</bdi>
          </p>
          <Show when={builder.onRemove}>
            <Button tone="danger" size="large" onPress={() => once.run(() => builder.onRemove?.())}>
              {translate("Remove")}
            </Button>
          </Show>
          {/* What a deal is given can be undone there, and "Add deal" may follow at once. */}
          <Button
            kind={builder.onPick ? "rapid" : "acts"}
            about={builder.onPick ? "deal" : "order"}
            nextStep
            size="large"
            disabled={preview().problem !== undefined}
            onPress={handOn}
          >
            {mainLabel()}
          </Button>
        </>
      }
    >
      {props.children}
    </Sheet>
  );
}
