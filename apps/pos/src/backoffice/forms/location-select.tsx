// The choice of a stock location. A store with only one has nothing to choose, and sees nothing.
import { Show } from "solid-js";
import { Select } from "#ui/select.tsx";
import { hasManyLocations, stockLocationsOrMain } from "./locations.ts";

export interface LocationSelectProps {
  label: string;
  /** The text of a first option, whose value is "". */
  none?: string;
  value: string;
  onChange: (location: string) => void;
}

export function LocationSelect(props: LocationSelectProps) {
  const options = () => [
    ...(props.none ? [{ value: "", label: props.none }] : []),
    ...stockLocationsOrMain().map(({ id, name }) => ({ value: id, label: name })),
  ];
  return (
    <Show when={hasManyLocations()}>
      <Select label={props.label} options={options()} value={props.value} onChange={props.onChange} />
    </Show>
  );
}
