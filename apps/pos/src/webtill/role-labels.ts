/*
 * Names the web till roles for the screen, translated anew on each call.
 */
import { translate } from "#core";
import type { WebTillRole } from "./agent/web-till.ts";

export const webTillRoleLabels = (): Record<WebTillRole, string> => ({
  till: translate("Till"),
  kds: translate("Kitchen screen"),
  board: translate("Menu board"),
});
