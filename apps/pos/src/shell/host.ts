// The entry of korvu-shell-host.js, which only the shell's own pages load.
import "./shell.css";
import { startShell } from "./start-up.ts";

startShell(new URL(location.href), window.__korvuNative?.plugins ?? {}, window.__korvuApp === "ready");
