import { expect, test } from "vitest";
import { currentMoneySettings } from "#core";
import { formatMoneyPlain, setMoneyLocale } from "./money.ts";

test("the model follows the page's money settings, which change only with a currency", () => {
  expect(formatMoneyPlain(1234500)).toBe("R12345.00");
  setMoneyLocale({ currency: "EUR", locale: "de-DE", country: "DE" });
  setMoneyLocale({ locale: "fr-FR" });
  expect(currentMoneySettings().locale).toBe("de-DE");
  setMoneyLocale({ currency: "USD", locale: "" });
  expect(currentMoneySettings()).toEqual({ currency: "USD", locale: "en-ZA", country: "DE" });
});
