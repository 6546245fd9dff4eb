// The writing side of the agent store, for the frame alone. The agent's mirror stays current while an
// override link shows a mirror of its own.
import { batch, createSignal } from "solid-js";
import { type AgentLink, type Catalog, type DeviceRole, usableCatalog } from "#core";
import { moneySettingsOf, setMoneyLocale } from "../display/money.ts";
import { keepUnchanged } from "./keep-unchanged.ts";
import { createMirror, type Mirror } from "./mirror.ts";
import { answering, type MetAgent, meetAgent } from "./screen-home.ts";

export const agentMirror = createMirror();

export const [override, setOverride] = createSignal<{ link: AgentLink; mirror: Mirror }>();

const [role, setRole] = createSignal<DeviceRole | null>(null);
const [catalog, setCatalog] = createSignal<Catalog | null>(null);
const [paired, setPaired] = createSignal<boolean | null>(null);

export const introduction = { device: answering, role, catalog, paired };

/** Takes over who the agent is and what its store sells. */
export function introduceAgent(agent: MetAgent & { catalog?: Catalog }): void {
  const usable = usableCatalog(agent.catalog);
  batch(() => {
    if (usable) setMoneyLocale(moneySettingsOf(usable));
    setRole(agent.role);
    meetAgent(agent);
    // After a reconnect the catalogue is mostly the same, and so is all that was derived from it.
    setCatalog((before) => keepUnchanged(before, usable ?? null));
    setPaired(agent.paired ?? true);
  });
}
