// Carries stock from one of the store's locations to another. The store's total stays as it is.
import { createSignal, For, Show } from "solid-js";
import { createStore } from "solid-js/store";
import { mainLocationId, type Pack, type PackedLineArgs, translate, unitWord } from "#core";
import { Pane } from "#ui/desk-sheet.tsx";
import { ErrorLine } from "#ui/fields.tsx";
import { CountedAlready } from "../forms/counted-already.tsx";
import { DoneMeanwhile, type OnDemand } from "../forms/done-meanwhile.tsx";
import { LocationSelect } from "../forms/location-select.tsx";
import { locName, onHandAt, stockLocationsOrMain } from "../forms/locations.ts";
import type { FormProps } from "../forms/office-run.ts";
import { PackLooseFields } from "../forms/pack-loose-fields.tsx";
import {
  firstPack,
  isSendable,
  type PackedRow,
  packedArgs,
  packedTotal,
  splitIntoPacks,
} from "../forms/packs.ts";
import { ingredientByCode, itemName, qtyWithUnit } from "../forms/stock-items.ts";
import { StockItemPicker } from "../picking/item-picker.tsx";
import { LineCard } from "./line-card.tsx";
import { MovementSheet } from "./movement-sheet.tsx";

/**
 * What the form starts with when it is opened for a request. Every field here is optional, as the
 * plain task opens the form with no preset at all.
 */
export interface MovePreset extends OnDemand {
  from?: string;
  to?: string;
  lines?: readonly { code: string; qty: number }[];
  request_id?: string;
}

interface MoveLine extends PackedRow {
  code: string;
}

const packOf = (code: string): Pack | undefined => firstPack(ingredientByCode(code));

/**
 * The amount is the one asked for, else one full pack, else 1: an item in packs of 24 starts at
 * 24, and one without a pack at 1. A given 0 is kept.
 */
function newLine(code: string, qty?: number): MoveLine {
  const pack = packOf(code);
  // A copy, as the form's store would wrap the catalogue's own.
  return { code, pack: pack && { ...pack }, ...splitIntoPacks(qty ?? pack?.qty ?? 1, pack) };
}

/**
 * Looks the pack up in the catalogue again instead of using the copy that the row holds.
 */
function lineArgs({ code, ...row }: MoveLine): PackedLineArgs {
  return { code, ...packedArgs(row, packOf(code)) };
}

/**
 * Lines come from the preset or from the picker, both through `newLine`, so they have the same
 * shape. The preset is read once, when the form is set up: a later change to it does not reach
 * fields that are already being edited.
 */
export function MoveStockForm(props: FormProps & { preset?: MovePreset }) {
  const { run, preset = {} } = props;
  // With no preset, stock goes from the first other location to the main one. In a store with the
  // main location alone both ends are the same, so the form shows its error line and can't be
  // sent.
  const firstOther = stockLocationsOrMain().find(({ id }) => id !== mainLocationId);
  const [from, setFrom] = createSignal(preset.from ?? firstOther?.id ?? mainLocationId);
  const [to, setTo] = createSignal(preset.to ?? mainLocationId);
  const [lines, setLines] = createStore<MoveLine[]>(
    (preset.lines ?? []).map(({ code, qty }) => newLine(code, qty)),
  );
  // Two equal locations block the form whatever the quantities are.
  const ready = () => from() !== to() && isSendable(lines.map(packedTotal), run.unanswered());

  async function move(): Promise<void> {
    // A function, so the arguments are built from the fields as they stand when `run` calls it.
    // Lines without a quantity stay on the form but are not sent, and `request_id` ties the move
    // to the request that it was opened for, if there was one.
    const args = () => ({
      from: from(),
      to: to(),
      lines: lines.filter((line) => packedTotal(line) > 0).map(lineArgs),
      request_id: preset.request_id,
    });
    const okText = translate("Moved to {locName}", { locName: locName(to()) });
    // The form closes only when the run gives a result; otherwise the lines stay for another try.
    if (await run("moveStock", args, okText)) props.done();
  }

  // `place` is an accessor because `For` keeps a line's card when the lines above it go: its index
  // can shift, so it has to be read at the moment of the change or removal. A number kept from the
  // first render could hit the wrong line.
  function card(line: MoveLine, place: () => number) {
    const item = () => ingredientByCode(line.code);
    const { pack } = line;
    return (
      <LineCard
        name={itemName(line.code)}
        note={translate("{locName} has {amount} · moving {amount2}", {
          locName: locName(from()),
          amount: qtyWithUnit(onHandAt(line.code, from()), item()),
          amount2: qtyWithUnit(packedTotal(line), item()),
        })}
        filled={packedTotal(line) > 0}
        onRemove={() => setLines((all) => all.filter((_, index) => index !== place()))}
      >
        <PackLooseFields
          pack={pack}
          packLabel={`${pack?.name} (${pack?.qty} ${unitWord(item()?.unit)})`}
          unit={item()?.unit}
          value={line}
          onChange={(change) => setLines(place(), change)}
        />
      </LineCard>
    );
  }

  // The picker leaves out items that already have a line, so an item is added once and its
  // quantity is changed on its card. The notice about counts gets only the items with a quantity
  // above 0, as the others will not move.
  return (
    <MovementSheet
      title={translate("Move stock")}
      onClose={props.done}
      submitLabel={translate("Move stock")}
      ready={ready()}
      onSubmit={move}
    >
      <Pane kind="side">
        <DoneMeanwhile isDue={preset.isDue} run={run} />
        <LocationSelect label={translate("From|place")} value={from()} onChange={setFrom} />
        <LocationSelect label={translate("To|place")} value={to()} onChange={setTo} />
        <ErrorLine text={from() === to() ? translate("Pick two different locations.") : undefined} />
        <p class="aside">
          {translate(
            "Enter full packs and anything loose. The store's total doesn't change; the move is recorded with your name.",
          )}
        </p>
      </Pane>
      <Pane>
        <CountedAlready
          record="transfer"
          codes={lines.flatMap((line) => (packedTotal(line) > 0 ? line.code : []))}
        />
        <Show when={lines.length > 0}>
          <ul>
            <For each={lines}>{card}</For>
          </ul>
        </Show>
        <StockItemPicker
          exclude={lines.map(({ code }) => code)}
          from={from()}
          onAdd={(code) => setLines(lines.length, newLine(code))}
        />
      </Pane>
    </MovementSheet>
  );
}
