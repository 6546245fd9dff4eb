// A resident as every screen names them: the number in bold, then the name.
import type { Resident } from "#core";

export function ResidentName(props: { resident: Resident }) {
  return (
    <bdi>
      <b>{props.resident.number}</b> {props.resident.name}
    </bdi>
  );
}
