// Picks one of the staff, who stand by name.
import { translate } from "#core";
import { Select } from "#ui/select.tsx";

export interface PersonSelectProps {
  label: string;
  people: readonly { id: string; name: string }[];
  value: string | undefined;
  onChange: (id: string) => void;
  disabled?: boolean;
}

/**
 * Gives back the id, not the name, so two people with the same name remain two choices.
 */
export function PersonSelect(props: PersonSelectProps) {
  // Worked out at each read, as the staff list starts empty and fills later. The map makes a new
  // array, so the sort leaves the caller's list as it was.
  const options = () =>
    props.people
      .map(({ id, name }) => ({ value: id, label: name }))
      .sort((a, b) => a.label.localeCompare(b.label));
  return (
    <Select
      label={props.label}
      prompt={translate("Pick a person")}
      options={options()}
      value={props.value}
      onChange={props.onChange}
      disabled={props.disabled}
    />
  );
}
