import { expect, onTestFinished, test, vi } from "vitest";

test("the model follows the page's money settings, which change only with a currency", async () => {
  // Importing the module ties the model to it, which must not last beyond this test.
  vi.resetModules();
  onTestFinished(() => void vi.resetModules());
  const { formatMoneyPlain, setMoneyLocale } = await import("./money.ts");
  const { currentMoneySettings } = await import("#core");

  expect(formatMoneyPlain(1234500)).toBe("R12345.00");
  setMoneyLocale({ currency: "EUR", locale: "de-DE", country: "DE" });
  setMoneyLocale({ locale: "fr-FR" });
  expect(currentMoneySettings().locale).toBe("de-DE");
  setMoneyLocale({ currency: "USD", locale: "" });
  expect(currentMoneySettings()).toEqual({ currency: "USD", locale: "en-ZA", country: "DE" });
});
