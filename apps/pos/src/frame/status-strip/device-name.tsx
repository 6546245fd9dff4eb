// The end of the status strip on a device that has no menu to open there.
import { agentStore } from "../agent/agent-store.ts";

export function DeviceName() {
  return <span class="chip device">{agentStore.device}</span>;
}
