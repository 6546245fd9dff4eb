// What the web till offers the others. Every page loads this file, but only the web till what is lazy in it.
import type { AgentLink } from "#core";
import { isWebTill } from "#frame/page/page.ts";
import { lazyView } from "#ui/lazy.tsx";

export { registeredStaffNames, signedInStaffName } from "./staff-names.ts";

export const WebTillGate = lazyView(async () => (await import("./web-till-gate.tsx")).WebTillGate, []);
export const WebTillMore = lazyView(
  async () => (await import("./web-till-more.tsx")).WebTillMore,
  isWebTill ? ["till", "kds"] : [],
);

export async function openWebTillLink(): Promise<AgentLink> {
  return (await import("./open-web-till-link.ts")).openWebTillLink();
}
