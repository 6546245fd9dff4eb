// The commands that move stock and cash. They check against the state's views, never the ledger.
import { drawerCommands } from "../../cash/drawer-commands.ts";
import { countCommands } from "./count-commands.ts";
import { movementCommands } from "./movement-commands.ts";
import { preparationCommands } from "./preparation-commands.ts";
import { supplierCommands } from "./supplier-commands.ts";

export const stockCommands = {
  ...countCommands,
  ...supplierCommands,
  ...movementCommands,
  ...preparationCommands,
  ...drawerCommands,
};
