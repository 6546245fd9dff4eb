// What the shell does as a page starts, before its body exists. A page in the wrong place is replaced and
// gets nothing else; on the right one the app finds the shell's two globals when its modules run.
import { type NativePlugins, optional } from "#native/plugins.ts";
import { screenRedirect, webTillRedirect } from "./addresses.ts";
import { createBadge } from "./badge.ts";
import { startDiscovery } from "./discovery.ts";
import { createFirstRun } from "./first-run/first-run.ts";
import { createLocalAgent, type LocalAgent } from "./local-agent.ts";
import { flagsOf } from "./own-page.ts";
import { createSettingsPanel } from "./panel/settings-panel.ts";
import { startPushNotices } from "./push-notices.ts";
import { createResolver } from "./resolver.ts";
import { loadShell, type Shell } from "./shell.ts";
import { whenParsed } from "./when-parsed.ts";

const flagDelayMs = 50;

export function startShell(page: URL, plugins: Partial<NativePlugins>, orderReady: boolean): void {
  const shell = loadShell(plugins, orderReady);
  const webTill = webTillRedirect(shell.settings, page);
  if (webTill) {
    location.replace(webTill);
    return;
  }

  const localAgent = createLocalAgent(shell);
  void optional(localAgent.check);

  const screen = screenRedirect(shell.settings, page);
  if (screen) location.replace(screen);
  else hostApp(shell, localAgent, page);
}

function hostApp(shell: Shell, localAgent: LocalAgent, page: URL): void {
  const { settings, found, plugins } = shell;
  const flags = flagsOf(page);
  const panel = createSettingsPanel(shell);
  const firstRun = createFirstRun(shell, panel);
  const paint = createBadge(panel.guardedPanel);

  document.documentElement.classList.add("korvu-shell");
  if (flags.settings) whenParsed(() => setTimeout(panel.guardedPanel, flagDelayMs));
  if (flags.setup) whenParsed(() => setTimeout(() => firstRun.open(true), flagDelayMs));

  const { kiosk, autostart } = settings;
  void optional(() => plugins.KorvuDevice?.configure({ kiosk, keepAwake: true, autostart }));
  void startPushNotices(shell);
  const listened = startDiscovery(shell, paint);

  window.__korvuResolveAgent = createResolver(shell, localAgent, {
    listened,
    isSetUpOpen: () => firstRun.isOpen() || panel.isOpen(),
    onState(state) {
      paint(state);
      if (state.name === "bound") firstRun.closeIfIdle();
    },
    // The resolver can be quicker than the flag's timer, and the set-up was asked for all the same.
    onUnconfigured: () => firstRun.open(flags.setup),
  });
  whenParsed(() => paint());

  const doors = { settings, found, openPanel: panel.openPanel, openFirstRun: firstRun.open };
  window.__korvuShell = doors;
}
