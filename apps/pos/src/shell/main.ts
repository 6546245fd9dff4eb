// The entry of korvu-shell.js. Every page loads it; on pages that are not the shell's own it does nothing.
import "./shell.css";
import { keptStorage } from "#frame/page/web-storage.ts";
import { settingsKey } from "#native/shell-settings.ts";
import { isShellPage } from "./own-page.ts";
import { startShell } from "./start-up.ts";

const url = new URL(location.href);
const native = window.__korvuNative;
const orderReady = window.__korvuApp === "ready";
const hasSettings = keptStorage.read(settingsKey) !== null;

if (isShellPage(url, { hasBridge: native !== undefined, hasSettings, orderReady }))
  startShell(url, native?.plugins ?? {}, orderReady);
