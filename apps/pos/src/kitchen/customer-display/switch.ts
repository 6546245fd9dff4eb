// Switching the customer display on and off, and opening its window. A window that fails to open is only
// told in the note: the switch stays on, so that "Open again" is one press away.
import { createSignal } from "solid-js";
import { failureText, isRecord, translate } from "#core";
import { customerDisplayChannel } from "#frame/display/customer-display-snapshot.ts";
import { customerDisplayMode } from "#frame/page/customer-display-mode.ts";
import { isWebTill } from "#frame/page/page.ts";
import { keptStorage } from "#frame/page/web-storage.ts";
import { callDesktop } from "#native/bridge.ts";
import { postToDisplay } from "./channel.ts";

const storageKey = "korvu.customerDisplay";

const [customerDisplayOn, setOn] = createSignal(keptStorage.read(storageKey) === "1");
const [customerDisplayNote, setNote] = createSignal("");
let popUp: Window | null = null;

export { customerDisplayNote, customerDisplayOn };

function customerDisplayUrl(): string {
  return new URL(isWebTill ? "/till/customer-display" : "/customer-display", location.href).href;
}

function openDisplayWindow(): void {
  popUp = window.open(customerDisplayUrl(), customerDisplayChannel, "popup,width=1024,height=600");
  setNote(
    popUp
      ? translate(
          "Opened in a new window. Drag it to the screen facing the customer, click it and press F11 for full screen.",
        )
      : translate("The browser blocked the new window. Allow pop-ups for this page, then press Open again."),
  );
}

async function showOnSecondScreen(): Promise<string> {
  try {
    const answer = await callDesktop("customer_display", { on: true, url: customerDisplayUrl() });
    return isRecord(answer) && answer.screen === "second"
      ? translate("Showing full screen on the second screen.")
      : translate(
          "Only one screen was found, so the display opened in a window on this screen. Plug in the customer screen, then switch the display off and on again.",
        );
  } catch (failure) {
    return translate("The customer display couldn't open: {x}", { x: failureText(failure) });
  }
}

export async function openCustomerDisplay(): Promise<void> {
  const note = await showOnSecondScreen();
  if (customerDisplayOn()) setNote(note);
}

export async function reopenCustomerDisplay(): Promise<void> {
  if (customerDisplayMode() === "desktop") await openCustomerDisplay();
  else openDisplayWindow();
}

function closeCustomerDisplay(): void {
  setNote("");
  postToDisplay({ t: "off" });
  // Should the desktop app fail to close it, the page has been told and says that it is off.
  if (customerDisplayMode() === "desktop")
    callDesktop("customer_display", { on: false }).catch(() => undefined);
  popUp?.close();
  popUp = null;
}

export async function switchCustomerDisplay(on: boolean): Promise<void> {
  if (!customerDisplayMode()) return;
  keptStorage.write(storageKey, on ? "1" : null);
  setOn(on);
  if (on) await reopenCustomerDisplay();
  else closeCustomerDisplay();
}
