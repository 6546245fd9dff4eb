// Pressing a button in a component test.
import { type Locator, page } from "vitest/browser";

export function key(name: string): Locator {
  return page.getByRole("button", { name, exact: true });
}

/** Waits first: the page rests for 300 ms after any press. */
export async function press(name: string): Promise<void> {
  await new Promise((rested) => setTimeout(rested, 330));
  await key(name).click();
}
