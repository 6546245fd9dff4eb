// A tour walks through screens and dialogs, and has axe-core audit each, light and dark. It is a table of
// routes; a route is a list of steps, and a step that is a text presses the last button of that name,
// which is the one in the dialog on top.
import { setTimeout as sleep } from "node:timers/promises";
import axe from "axe-core";
import type { Locator, Page } from "playwright-core";
import { expect } from "vitest";
import { staff } from "../../../demo/store/staff.ts";
import { buttonRestMs, key, pressUnfolding, typePin } from "../cashier.ts";
import type { ServedRestaurant } from "../served-restaurant.ts";

declare global {
  interface Window {
    axe?: typeof axe;
  }
}

/** For a tour that takes a minute on an idle machine. Each of its steps has a limit of its own. */
export const longTourMs = 420_000;
const deepestDialog = 6;

interface Scene {
  page: Page;
  restaurant: ServedRestaurant;
}

type Name = string | RegExp;
/** Finds what is to be audited, once it is there. */
type View = { name: Name; find(page: Page): Promise<Locator> };
export type Step = Name | View | ((scene: Scene) => unknown);
export type Route = readonly Step[];

const dialogs = (page: Page, name?: Name) =>
  page.getByRole("dialog", { name }).or(page.getByRole("alertdialog", { name }));

/** Audits the dialog of that name. One that loads what it shows is given a text to wait for. */
export function dialog(name: Name, showing?: Name): View {
  return {
    name: showing ? `${name}, ${showing}` : name,
    async find(page) {
      const found = dialogs(page, name).last();
      await (showing ? found.getByText(showing).first() : found).waitFor();
      return found;
    },
  };
}

/** Audits the whole page, once it shows the text. */
export function screen(showing: Name): View {
  return {
    name: showing,
    async find(page) {
      await page.getByText(showing).first().waitFor();
      return page.locator("html");
    },
  };
}

export function visit(path: string): Step {
  return ({ page }) => page.goto(path);
}

export function happen(line: string): Step {
  return ({ restaurant }) => restaurant.happen(line);
}

export function fill(label: Name, text: string): Step {
  return ({ page }) => page.getByLabel(label).last().fill(text);
}

export function pin(person: { pin: string }): Step {
  return ({ page }) => typePin(page.locator("body"), person);
}

export const approve: Step = async ({ page }) => {
  const approval = dialogs(page, "Manager approval");
  await typePin(approval, staff.manager);
  await approval.waitFor({ state: "detached" });
};

async function loadAxe(page: Page): Promise<void> {
  if (await page.evaluate(() => "axe" in window)) return;
  await page.evaluate(axe.source);
  // Halfway through a fade, every colour is too pale.
  const content = "*, ::before, ::after { animation-duration: 0s !important; transition: none !important }";
  await page.addStyleTag({ content });
}

/** Runs in the page. What is light is audited once more in the dark, where only colours differ. */
async function seriousViolations(view: Element): Promise<string[]> {
  async function audit(theme: string, options: axe.RunOptions): Promise<string[]> {
    if (!window.axe) throw new Error("axe-core is not on the page");
    const { violations } = await window.axe.run(view, { ...options, resultTypes: ["violations"] });
    // A table is named by its label and state, which it shows. axe-core wants the guests and minutes under
    // them in the name too; they are its description, so that the name does not change every minute.
    const isTableName = (rule: string, html: string) =>
      rule === "label-content-name-mismatch" && /^<button [^>]*class="btn tbl /.test(html);
    return violations
      .filter(({ impact }) => impact === "serious" || impact === "critical")
      .flatMap(({ id, nodes }) =>
        nodes
          .filter(({ html }) => !isTableName(id, html))
          .map(({ html, failureSummary }) => `${theme}, ${id}: ${html.slice(0, 200)} ${failureSummary}`),
      );
  }

  const found = await audit("as shown", {});
  if (view.closest('[data-theme="dark"]')) return found;
  const light = document.querySelectorAll<HTMLElement>('[data-theme="light"], :root:not([data-theme])');
  // A brand's colours are written for one theme. The tokens have both, and the demo's brand has their colours.
  const brand = document.querySelector<HTMLStyleElement>("#korvu-brand");
  const show = (theme: string) => {
    for (const themed of light) themed.dataset.theme = theme;
    if (brand) brand.disabled = theme === "dark";
  };
  show("dark");
  found.push(...(await audit("dark", { runOnly: ["color-contrast", "link-in-text-block"] })));
  show("light");
  return found;
}

/** A button of the top bar or the order panel, which may be folded away behind "More". */
export function unfolding(place: ".topbar" | ".order", name: Name): Step {
  return ({ page }) => pressUnfolding(page.locator(place), name);
}

/** A gate has no way out, and stays. */
async function closeDialogs(page: Page): Promise<void> {
  for (let tries = 0; tries < deepestDialog && (await dialogs(page).count()) > 0; tries++) {
    await page.keyboard.press("Escape");
  }
}

/** Routes follow one another on the same page. What one leaves open is closed with Escape. */
export async function tour(scene: Scene, routes: Record<string, Route>): Promise<void> {
  const { page } = scene;
  const violations: string[] = [];
  let rested = Promise.resolve();

  async function take(step: Step, route: string): Promise<void> {
    if (typeof step === "object" && "find" in step) {
      const view = await step.find(page);
      await loadAxe(page);
      for (const found of await view.evaluate(seriousViolations)) {
        violations.push(`${route}, ${step.name}, ${found}`);
      }
      return;
    }
    await rested;
    await (typeof step === "function" ? step(scene) : key(page, step).last().click());
    rested = sleep(buttonRestMs);
  }

  for (const [name, route] of Object.entries(routes)) {
    for (const step of route) await take(step, name);
    await closeDialogs(page);
  }
  expect(violations).toEqual([]);
}
