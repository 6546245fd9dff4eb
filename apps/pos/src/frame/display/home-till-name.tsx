// Beside the title of a sheet about the drawer: whose it is, as another till's agent may answer.
import { homeTill } from "../agent/screen-home.ts";

export function HomeTillName() {
  return (
    <span class="chip">
      <bdi>{homeTill()}</bdi>
    </span>
  );
}
