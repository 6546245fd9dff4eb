// The entry of korvu-shell.js. Every page loads it; on pages that are not the shell's own it does nothing.
import { keptStorage } from "#frame/page/web-storage.ts";
import { settingsKey } from "#native/shell-settings.ts";
import { isShellPage } from "./own-page.ts";

const hasBridge = window.__korvuNative !== undefined;
const hasSettings = keptStorage.read(settingsKey) !== null;
const orderReady = window.__korvuApp === "ready";

// Only a script that is written into the page while it is read still runs before the modules.
if (isShellPage(new URL(location.href), { hasBridge, hasSettings, orderReady }))
  document.write('<script src="/korvu-shell-host.js"></script>');
