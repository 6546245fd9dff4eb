// The store's suppliers, as the options of a select.
import { agentStore } from "#frame/agent/agent-store.ts";
import type { SelectOption } from "#ui/select.tsx";

export function supplierOptions(): SelectOption<string>[] {
  return (agentStore.catalog?.inventory?.suppliers ?? []).map(({ id, name }) => ({ value: id, label: name }));
}
