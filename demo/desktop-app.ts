// The desktop app's command bridge. Like the app itself the fake outlasts a page; `installOn` puts the bridge
// on every page of a browser profile. Where the real one restarts, the pages are loaded again.
import type { BrowserContext } from "playwright-core";
import type { DesktopCommand } from "#native/bridge.ts";

const bridgeScript = "window.__korvuDesktop = { call: (command, args) => callDesktopApp(command, args) };";

export class FakeDesktopApp {
  /** What `update_status` answers: a downloaded version that waits, and the last install that failed. */
  update: { version?: string; failed?: { version: string; reason: string; at: number } } = {};
  /** Commands that reject, with their texts. */
  failing: Partial<Record<DesktopCommand, string>> = {};
  /** What a command does outside the app: `reset_device` to the agent, `fingerprint_allow` to the reader. */
  readonly effects: Partial<Record<DesktopCommand, () => void>> = {};
  /** Every command that a page has called, in order. */
  readonly calls: DesktopCommand[] = [];

  private device: BrowserContext | undefined;

  private readonly commands: Record<DesktopCommand, () => unknown> = {
    customer_display: () => {},
    reset_device: () => this.restart(),
    fingerprint_allow: () => "This till can now use the fingerprint reader.",
    update_status: () => this.update,
    update_now: () => {
      if (!this.update.version) throw new Error("No update has been downloaded");
      this.update = {};
      this.restart();
    },
    restart_app: () => this.restart(),
  };

  async call(command: DesktopCommand): Promise<unknown> {
    this.calls.push(command);
    if (this.failing[command]) throw new Error(this.failing[command]);
    const answer = this.commands[command]();
    this.effects[command]?.();
    return answer;
  }

  async installOn(device: BrowserContext): Promise<void> {
    this.device = device;
    await device.exposeFunction("callDesktopApp", (command: DesktopCommand) => this.call(command));
    await device.addInitScript(bridgeScript);
  }

  /** After the answer has left. A page may have been closed by then. */
  private restart(): void {
    setImmediate(() => Promise.allSettled(this.device?.pages().map((page) => page.reload()) ?? []));
  }
}
