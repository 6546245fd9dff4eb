// The one or two fields in which a quantity is entered. It draws no box around them: the row lays them out.
import { Show } from "solid-js";
import { type Pack, translate } from "#core";
import { NumberField } from "#ui/number-field.tsx";
import type { PacksAndLoose } from "./packs.ts";

export interface PackLooseFieldsProps {
  /** Without one there is only the loose field. */
  pack: Pack | undefined;
  unit: string | undefined;
  value: PacksAndLoose | undefined;
  /** Given the field that changed: 0 for a blank one, NaN for one that cannot be read. */
  onChange: (change: Partial<PacksAndLoose>) => void;
  /** The quantity is still to be looked at. */
  owed?: boolean;
  /** In place of the pack's name. */
  packLabel?: string;
  /** In place of "Loose" or "Quantity", before the unit. */
  looseLabel?: string;
}

export function PackLooseFields(props: PackLooseFieldsProps) {
  const looseWord = () => (props.pack ? translate("Loose") : translate("Quantity"));
  const inPacks = () => !!props.pack && !!props.value?.packs;
  return (
    <>
      <Show when={props.pack}>
        {(pack) => (
          <NumberField
            whole
            label={props.packLabel ?? pack().name}
            owed={props.owed && inPacks()}
            value={props.value?.packs}
            onValue={(packs = 0) => props.onChange({ packs })}
          />
        )}
      </Show>
      <NumberField
        unit={props.unit}
        label={props.looseLabel ?? looseWord()}
        owed={props.owed && !(inPacks() && props.value?.loose === 0)}
        value={props.value?.loose}
        onValue={(loose = 0) => props.onChange({ loose })}
      />
    </>
  );
}
