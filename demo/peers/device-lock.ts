// Head office's lock on a device, and the commands behind it. It goes by its own clock, whatever approver a
// screen names.
import { type AgentStatus, type CommandArgs, type DeviceAccessCode, minuteMs } from "#core";
import type { DeviceAccess } from "../head-office/device-access.ts";
import type { StandInHeadOffice } from "../head-office/head-office.ts";
import { spokenCode } from "../spoken-code.ts";
import type { StandInAgent } from "../store-agent.ts";
import { requireManager } from "./approver.ts";

/**
 * Keeps a device's settings behind an unlock by head office, and plugs the guarded commands and
 * the lock's status into the agent. A screen asks for an access code, `unlock` compares the typed
 * answer with the one `access` gives for that code, and a match opens full access for 15 minutes.
 * On a device that is not linked, a manager's approval takes the place of the unlock. The lock
 * lives in two fields in memory, so a new instance starts locked.
 */
const accessCodeLifeMs = 10 * minuteMs;
const openForMs = 15 * minuteMs;
const browserGrantMs = 7 * 24 * 60 * minuteMs;
const triesPerCode = 5;

export class DeviceLock {
  /**
   * Only the latest code counts: asking again replaces it and sets the tries back to zero.
   */
  private asked: (DeviceAccessCode & { tries: number }) | undefined;
  private fullUntil: number | undefined;

  constructor(
    private readonly agent: StandInAgent,
    private readonly access: DeviceAccess,
    office: StandInHeadOffice,
  ) {
    /** Runs with full access only, and shows its effect at once. */
    const guarded = (change: (args: CommandArgs) => unknown) => async (args: CommandArgs) => {
      // Throws before the change is made, so a refused command alters nothing.
      this.requireFull(args);
      await change(args);
      agent.pushStatus();
      return {};
    };
    agent.plug({
      handlers: {
        deviceAccessCode: () => this.newAccessCode(),
        deviceUnlock: ({ code }) => this.unlock(code),
        deviceLock: () => this.openUntil(undefined),
        requestAdoption: guarded(() => {
          if (!office.connected()) throw new Error("Head office cannot be reached. Check the internet.");
          access.offerAdoption();
        }),
        promoteMain: guarded(() => {
          access.mainTill = agent.device;
        }),
        setBrowserScreens: guarded(({ allowed }) => access.change({ browserScreens: allowed === true })),
        // An unlock needs a manager even on a linked device, while other actions need full access.
        kioskApprove: (args) => ({
          by: args.action === "unlock" ? requireManager(agent, args) : this.requireFull(args),
        }),
      },
      status: () => this.status(),
    });
  }

  private now(): number {
    return this.agent.model.now();
  }

  private status(): AgentStatus {
    const { linked, adoption, browserScreens: allowed } = this.access.standing();
    const { mainTill } = this.access;
    const main = mainTill === this.agent.device;
    const main_till = { main, standby: !main, main_device: mainTill };
    if (!linked) return { main_till, hq_link: adoption ? "pending" : "not_linked", adoption };
    // Rounded down so that the grant's end stays the same within a minute: at 10:04:37 the seven
    // days count from 10:04:00.
    const thisMinute = this.now() - (this.now() % minuteMs);
    return {
      main_till,
      hq_link: "linked",
      device_lock: { full_until: this.fullUntil },
      browser_screens: { allowed, granted_until: allowed ? thisMinute + browserGrantMs : undefined },
    };
  }

  private newAccessCode(): DeviceAccessCode {
    const code = { code: spokenCode(2), expires_at: this.now() + accessCodeLifeMs };
    this.asked = { ...code, tries: 0 };
    return code;
  }

  private unlock(code: unknown): object {
    const { asked } = this;
    if (!asked || asked.expires_at <= this.now()) throw new Error("Ask for a new access code first");
    const right = code === this.access.unlockCode(asked.code);
    // Wrong tries one to four keep the code alive, and the fifth falls through to lose it.
    if (!right && ++asked.tries < triesPerCode) throw new Error("That unlock code is not right");
    // Dropped on success as well, so a code opens the device once.
    this.asked = undefined;
    if (!right) throw new Error("Too many wrong codes. Ask for a new access code.");
    return this.openUntil(this.now() + openForMs);
  }

  private openUntil(time: number | undefined): object {
    this.fullUntil = time;
    this.agent.pushStatus();
    return {};
  }

  /** Returns the name of whoever is responsible for the change. */
  private requireFull(args: CommandArgs): string {
    if (!this.access.standing().linked) return requireManager(this.agent, args);
    // A lock that was never opened counts as time 0, which is past.
    if ((this.fullUntil ?? 0) > this.now()) return "head office";
    throw new Error("This needs a code from head office");
  }
}
