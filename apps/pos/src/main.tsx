// The entry. Texts are looked up once, when they are drawn, so the app starts only when the language is there.
import "#ui/styles.css";
import { isRightToLeft } from "#core";
import { isCustomerDisplayPath } from "#frame/page/page-address.ts";
import { markMissingFlexGap } from "#ui/flex-gap.ts";
import { keepReadingOrder } from "#ui/reading-order.ts";
import { showStartFailure } from "./app/start-failure.ts";
import { loadLanguage } from "./i18n/load-language.ts";

async function startPage(): Promise<void> {
  const root = document.getElementById("root");
  if (!root) throw new Error("The page has no root element");
  markMissingFlexGap();
  await loadLanguage();
  keepReadingOrder(document.body, isRightToLeft() ? "rtl" : "ltr");
  const app = await loadApp().catch((failure) => showStartFailure(root, failure));
  await app?.start(root);
}

async function loadApp() {
  if (isCustomerDisplayPath(location.pathname)) return import("./app/start-customer-display.tsx");
  return import("./app/start-app.tsx");
}

void startPage();
