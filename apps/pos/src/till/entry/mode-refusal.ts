// Head office can switch a way of ordering off while somebody is on the phone. Nobody is moved to another one
// without being told.
import { translate } from "#core";
import { enabledOrderModes, orderMode } from "./order-entry.ts";
import { orderModes } from "./order-modes.ts";

/** Why the current mode opens no order. */
export function modeRefusal(): string | undefined {
  const [offered, mode] = [enabledOrderModes(), orderMode()];
  if (offered.length === 0 || offered.some(({ id }) => id === mode)) return undefined;
  const { label } = orderModes[mode];
  return translate("Head office switched this off: {mode}. Choose another order mode.", { mode: label });
}
