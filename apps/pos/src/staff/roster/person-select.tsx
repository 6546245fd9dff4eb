// Picks one of the staff, by id.
import { translate } from "#core";
import { Select } from "#ui/select.tsx";

export interface PersonSelectProps {
  label: string;
  people: readonly { id: string; name: string }[];
  value: string | undefined;
  onChange: (id: string) => void;
  disabled?: boolean;
}

export function PersonSelect(props: PersonSelectProps) {
  return (
    <Select
      label={props.label}
      prompt={translate("Pick a person")}
      options={props.people.map(({ id, name }) => ({ value: id, label: name }))}
      value={props.value}
      onChange={props.onChange}
      disabled={props.disabled}
    />
  );
}
