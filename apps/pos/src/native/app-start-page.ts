import { appStartUrl } from "./build-settings.ts";

/** Leads from the web till back to the mobile app's own page, where the native shell runs. */
export function openAppStartPage(flag: "korvu-setup" | "korvu-settings"): void {
  const page = new URL(appStartUrl);
  page.searchParams.set(flag, "1");
  location.assign(page.href);
}
