/*
 * Drives the catering sheet in a browser against a test store whose handlers answer for the agent,
 * from the first view through a quote that is sent twice and back to the list.
 */
import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { key, press, testStore } from "#test-store";
import { CateringSheet } from "./catering-sheet.tsx";

test("a quote is priced in the catalogue's last size, and keeps its id when it is sent again", async () => {
  const store = testStore({
    catalog: {
      categories: [{ id: "pizza", name: "Pizzas" }],
      sizes: [
        { code: "M", name: "Medium" },
        { code: "L", name: "Large" },
      ],
      products: [
        { sku: "REG", name: "Regina", category: "pizza", kind: "pizza", price: { L: 8000, M: 6500 } },
      ],
    },
    handlers: { upcomingCatering: () => [], createQuote: () => ({ number: "Q-7", total: 16_000 }) },
  });
  store.render(() => <CateringSheet onClose={() => {}} />);
  await press("New quote");
  await press("Large Regina R80.00");
  // The second press raises the same line to a quantity of 2: 2 × 8000 is the 16000 that the
  // handler answers.
  await press("Large Regina R80.00");
  await page.getByPlaceholder("Name").fill("Acme");
  await page.getByLabelText("Date").fill("2031-05-04");
  // An emptied time counts as noon, hence the 12 in the expected moment.
  await page.getByLabelText("Time").fill("");
  // This cannot be read as money, so the deposit is NaN and the quote cannot be sent.
  await page.getByPlaceholder("Deposit").fill("5o");
  await expect.element(key("Send quote")).toBeDisabled();
  await page.getByPlaceholder("Deposit").fill("50,5");

  // The first send reaches the store but looks failed to the sheet, so the second must carry the
  // same request_id to count as the same quote.
  store.loseNextAnswer("createQuote");
  await press("Send quote");
  await press("Send quote");
  await expect.element(page.getByText("Quote Q-7 sent to head office (R160.00).")).toBeInTheDocument();
  const [first, second] = store.commands("createQuote");
  expect(second).toEqual(first);
  expect(first).toMatchObject({
    request_id: expect.any(String),
    event_at: new Date(2031, 4, 4, 12).getTime(),
    deposit: 5050,
    lines: [{ input: { sku: "REG", size: "L" }, qty: 2 }],
  });
  // One fetch as the sheet opened, one as the list came back.
  await expect.poll(() => store.commands("upcomingCatering")).toHaveLength(2);
});
