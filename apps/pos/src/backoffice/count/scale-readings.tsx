// One weight for each opened container on the scale. They are held in grams, in whichever unit they are typed.
import { batch, createSignal, Index, Show } from "solid-js";
import {
  describeWeighing,
  roundTo,
  type StockItem,
  translate,
  type WeighSettings,
  weighedQuantity,
  weighingWarning,
} from "#core";
import { Button } from "#ui/button.tsx";
import { NumberField } from "#ui/number-field.tsx";
import { Select } from "#ui/select.tsx";
import { scaledQuantity } from "../forms/scaled-quantity.ts";
import styles from "./count.module.css";

export interface ScaleReadingsProps {
  ing: StockItem & { weigh: WeighSettings };
  /** NaN for a field that cannot be read, nothing for a blank one. */
  readings: readonly (number | undefined)[];
  /**
   * Takes the whole list and not one reading, with undefined at the place of a blank field so that
   * the others keep their places.
   */
  onChange: (readings: (number | undefined)[]) => void;
}

const gramsPer = { kg: 1000, g: 1 };
const units = [
  { value: "kg", label: "kg" },
  { value: "g", label: "g" },
] as const;

/**
 * The readings belong to the parent. Only the unit and the number of fields asked for are held
 * here, and both start afresh when this is drawn anew.
 */
export function ScaleReadings(props: ScaleReadingsProps) {
  const [unit, setUnit] = createSignal<keyof typeof gramsPer>("kg");
  // Fields stand here without a weight, too: asking for one more is not counting anything.
  const [containers, setContainers] = createSignal(1);
  // The longer of the two wins: two readings from a draft show two fields though one was asked
  // for, and a third field asked for shows blank.
  const fields = () =>
    Array.from(
      { length: Math.max(containers(), props.readings.length) },
      (_, place) => props.readings[place],
    );
  // NaN is not above 0 either, so blank, unreadable and zero fields all stay out of the summary.
  const weighed = () => props.readings.flatMap((grams) => (grams !== undefined && grams > 0 ? grams : []));

  // Goes over the fields and not the readings, since a field may lie beyond the last reading: with
  // 1350 held and three fields open, 0.85 kg typed in the third gives 1350, undefined, 850.
  function type(place: number, value: number | undefined): void {
    const grams = value === undefined ? undefined : roundTo(value * gramsPer[unit()], 1);
    props.onChange(fields().map((other, index) => (index === place ? grams : other)));
  }

  // A change of unit alters what is shown and not what is held: 1350 reads as 1.35 in kg and as
  // 1350 in g.
  function inUnit(grams: number | undefined): number | undefined {
    return grams === undefined ? undefined : grams / gramsPer[unit()];
  }

  function label(place: number): string {
    return fields().length > 1
      ? translate("Container {x} ({unit})", { x: place + 1, unit: unit() })
      : translate("Weight ({unit})", { unit: unit() });
  }

  // Both the asked number and the readings must shrink, as the longer one decides how many fields
  // there are. A field that never held a reading goes without a report to the parent, so the entry
  // stays untouched.
  function removeLast(): void {
    const left = fields().length - 1;
    batch(() => {
      setContainers(left);
      if (props.readings.length > left) props.onChange(props.readings.slice(0, left));
    });
  }

  // The unit here is the one the item is stocked in, and hides the scale's unit of the same name.
  function summary({ unit, weigh } = props.ing): string {
    return describeWeighing(unit, { readings: weighed() }, weighedQuantity(unit, weigh, weighed()));
  }

  // Index keeps each field by its place. Keyed by value, a field would be replaced at every typed
  // digit and lose the focus.
  return (
    <div class={styles.scale}>
      <header>
        {translate("On the scale (empty container {x})", {
          x: scaledQuantity(props.ing.weigh.container_g, "g", 3),
        })}
        <Select
          small
          aria-label={translate("Scale unit")}
          options={units}
          value={unit()}
          onChange={setUnit}
        />
      </header>
      <Index each={fields()}>
        {(grams, place) => (
          <div class={styles.container}>
            <NumberField
              label={label(place)}
              unit={unit()}
              showZero
              value={inUnit(grams())}
              onValue={(value) => type(place, value)}
            />
            <Show when={weighingWarning(props.ing.weigh, grams() ?? 0)}>
              {(warning) => <small dir="auto">{warning()}</small>}
            </Show>
          </div>
        )}
      </Index>
      <Button size="small" onPress={() => setContainers(fields().length + 1)}>
        {translate("Add another container")}
      </Button>
      <Show when={fields().length > 1}>
        <Button tone="ghost" size="small" onPress={removeLast}>
          {translate("Remove last")}
        </Button>
      </Show>
      <Show when={weighed().length > 0}>
        <p class="aside">
          <bdi>{summary()}</bdi>
        </p>
      </Show>
    </div>
  );
}
