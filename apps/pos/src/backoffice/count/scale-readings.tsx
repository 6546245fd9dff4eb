// One weight for each opened container on the scale. They are held in grams, in whichever unit they are typed.
import { createSignal, Index, Show } from "solid-js";
import {
  describeWeighing,
  roundTenth,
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
  /** 0 is an empty field, NaN one that cannot be read. */
  readings: readonly number[];
  onChange: (readings: number[]) => void;
}

const gramsPer = { kg: 1000, g: 1 };
const units = [
  { value: "kg", label: "kg" },
  { value: "g", label: "g" },
] as const;

export function ScaleReadings(props: ScaleReadingsProps) {
  const [unit, setUnit] = createSignal<keyof typeof gramsPer>("kg");
  const fields = () => (props.readings.length > 0 ? props.readings : [0]);
  const weighed = () => props.readings.filter((grams) => grams > 0);

  function type(place: number, value: number): void {
    const grams = roundTenth(value * gramsPer[unit()]);
    props.onChange(fields().map((other, index) => (index === place ? grams : other)));
  }

  function label(place: number): string {
    return fields().length > 1
      ? translate("Container {x} ({unit})", { x: place + 1, unit: unit() })
      : translate("Weight ({unit})", { unit: unit() });
  }

  function summary({ unit, weigh } = props.ing): string {
    return describeWeighing(unit, { readings: weighed() }, weighedQuantity(unit, weigh, weighed()));
  }

  return (
    <div class={styles.scale}>
      <header>
        {translate("On the scale (empty container {x})", {
          x: scaledQuantity(props.ing.weigh.container_g, "g", 2),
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
              value={grams() / gramsPer[unit()]}
              onValue={(value = 0) => type(place, value)}
            />
            <Show when={weighingWarning(props.ing.weigh, grams())}>
              {(warning) => <small dir="auto">{warning()}</small>}
            </Show>
          </div>
        )}
      </Index>
      <Button size="small" onPress={() => props.onChange([...fields(), 0])}>
        {translate("Add another container")}
      </Button>
      <Show when={fields().length > 1}>
        <Button tone="ghost" size="small" onPress={() => props.onChange(fields().slice(0, -1))}>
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
