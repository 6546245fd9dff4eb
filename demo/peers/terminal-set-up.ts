// Where a till looks for its card terminal. The store's one terminal answers at `terminalAddress`.
import { type CommandArgs, formatMoney, isCardActive, sumBy } from "#core";
import type { Premises } from "../premises.ts";
import type { StandInAgent } from "../store-agent.ts";
import { requireManager } from "./approver.ts";
import type { CardTerminal } from "./card-terminal.ts";

export const terminalAddress = { device_ip: "192.168.1.60", device_port: 6565 };
type Address = typeof terminalAddress;

const serial = "DEMO-0001";

function addressArg({ device_ip, device_port }: CommandArgs): Address {
  // An empty address is refused like a missing one, and a port given as text is not converted.
  if (typeof device_ip !== "string" || !device_ip || typeof device_port !== "number")
    throw new Error("The terminal's address and port are needed");
  return { device_ip, device_port };
}

function faultAt({ device_ip, device_port }: Address): string | undefined {
  const found = device_ip === terminalAddress.device_ip && device_port === terminalAddress.device_port;
  return found ? undefined : `No terminal answers at ${device_ip}:${device_port}`;
}

export function plugTerminalSetUp(
  agent: StandInAgent,
  terminal: CardTerminal,
  { folder }: Premises,
  first: Address | null,
): void {
  const saved = folder.record("card-terminal", first);
  /** How many of the terminal's transactions belong to earlier batches. */
  let settled = 0;

  // An address is linked when the terminal answers there; null or a wrong address unlinks it. The
  // status is pushed either way.
  function link(address: Address | null): void {
    terminal.linked = address !== null && !faultAt(address);
    agent.pushStatus();
  }

  // Settling and moving the terminal both wait for this, since either would cut across a payment
  // that is still open.
  function requireIdle(): void {
    if (terminal.transactions().some(isCardActive)) throw new Error("A card payment is under way");
  }

  function settle(): string {
    if (!terminal.linked) throw new Error("This till cannot reach a card terminal");
    // Transactions are taken by position. With 3 settled out of 5, the batch is the last 2 and
    // `settled` becomes 5. One still open would be passed over for good, which is why
    // `requireIdle` comes first.
    const batch = terminal.transactions().slice(settled);
    settled += batch.length;
    // Those not approved count as settled but add nothing. A sale of 12,900 and a refund of 5000
    // give 2 in the batch and a total of 7900.
    const approved = batch.filter(({ state }) => state === "approved");
    const total = sumBy(approved, ({ kind, amount }) => (kind === "refund" ? -amount : amount));
    return `${approved.length} in the batch, ${formatMoney(total)}`;
  }

  agent.plug({
    handlers: {
      // Spreading null adds no fields, so a till without a terminal answers without an address.
      terminalSetup: () => ({ ...saved.read(), key_set: true, other: false }),
      testTerminal(args) {
        const fault = faultAt(addressArg(args));
        if (fault) throw new Error(fault);
        return { serial };
      },
      settleTerminal(args) {
        requireManager(agent, args);
        requireIdle();
        return { message: settle() };
      },
      saveTerminal(args) {
        requireManager(agent, args);
        requireIdle();
        // Switching off stores null and needs no address. An address where nothing answers is
        // still saved, and the fault then shows in the status.
        saved.write(args.enabled === false ? null : addressArg(args));
        link(saved.read());
        return {};
      },
    },
    status() {
      const address = saved.read();
      return address ? { card_terminal: { link: "plain", error: faultAt(address) } } : {};
    },
  });
  // Applies the address kept from an earlier run, or `first`, before any command arrives.
  link(saved.read());
}
