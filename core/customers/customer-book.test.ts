/*
 * Folds saves into a CustomerBook and checks what its lookups and address search then give. The
 * events come from the real customerSavedEvent builder, so phone numbers and addresses are
 * normalised as they are in use. The small numbers passed as times decide which save is newer.
 */
import { expect, it } from "vitest";
import { testEvent } from "../testing/events.ts";
import { CustomerBook } from "./customer-book.ts";
import { customerSavedEvent } from "./customer-events.ts";

const [jo, sam] = ["0825550199", "0825550100"];

function save(at: number, phone: string, details: object = {}) {
  return testEvent(at, "CustomerSaved", customerSavedEvent({ phone, ...details }, at).data);
}

it("lets the newer save win and the older fill gaps, whichever arrives first", () => {
  // The first and third lines differ only in case and a full stop, so they are one address. It
  // keeps "Home" from save 1, but the empty notes of save 3 replace "Dog", because empty is a
  // value and absent is a gap.
  const saves = [
    save(1, jo, { name: "Jo", address: { line: "12 Main Rd", label: "Home", notes: "Dog" } }),
    save(2, jo, { address: { line: "1 Oak Ave" } }),
    save(3, jo, { address: { line: "12 main rd.", notes: "" } }),
  ];
  for (const events of [saves, [...saves].reverse()]) {
    expect(new CustomerBook().applyAll(events).byPhone("+27825550199")).toMatchObject({
      name: "Jo",
      used_at: 3,
      addresses: [{ line: "12 main rd.", label: "Home", notes: "", last_used: 3 }, { line: "1 Oak Ave" }],
    });
  }
});

it("ignores what it cannot use", () => {
  const good = save(1, jo);
  const book = new CustomerBook().applyAll([
    { ...good, data: null },
    { ...good, type: "RewardsJoined" },
    { ...good, data: { ...good.data, phone: "" } },
  ]);
  expect(book.size).toBe(0);
  book.apply({ ...good, data: { ...good.data, address: { id: "a", line: 7 } } });
  expect(book.search("7")).toEqual([]);
});

it("suggests each address once, the newest first, and follows saves and forgetting", () => {
  const book = new CustomerBook().applyAll([
    save(1, jo, { address: { line: "12 Main Road", lat: 1, lng: 2 } }),
    save(2, sam, { address: { line: "Mainzer Str 8", unit: "Flat 12" } }),
    save(3, sam, { address: { line: "شارع الملك ١٢" } }),
  ]);
  const lines = (text: string) => book.search(text).map((hit) => hit.line);
  expect(book.search("oad 12")).toEqual([{ line: "12 Main Road", lat: 1, lng: 2, source: "saved" }]);
  // "main 12" also finds the Mainzer address, whose 12 is in its unit, and a Latin 12 finds Arabic
  // digits. Text without a letter or digit finds nothing.
  expect([lines("main 12"), lines("الملك 12"), lines(" .")]).toEqual([
    ["Mainzer Str 8", "12 Main Road"],
    ["شارع الملك ١٢"],
    [],
  ]);

  book.apply(save(4, sam, { address: { line: "12 main road" } }));
  expect(lines("main")).toEqual(["12 main road", "Mainzer Str 8"]);
  // Only the first customer, last used at 1, goes. The other was used at exactly 4, and the bound
  // is exclusive.
  expect(book.forgetBefore(4)).toBe(1);
  book.forget();
  expect([book.size, lines("main")]).toEqual([0, []]);
});
