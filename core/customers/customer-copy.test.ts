/*
 * Runs CustomerCopy against a real book and event log, with an array in place of the file and a
 * stub or nothing as the cloud. The cases cover what is stored, how the copy joins with the till's
 * own saves, and what is answered when the cloud fails. Because `save` puts each event in the log
 * and in the book, history and search see the same customers.
 */
import { createDecipheriv, createHmac } from "node:crypto";
import { expect, it } from "vitest";
import { TestLog, testOpening } from "../testing/events.ts";
import { CustomerBook } from "./customer-book.ts";
import { CustomerCopy, type CustomerService } from "./customer-copy.ts";
import { customerSavedEvent } from "./customer-events.ts";
import { customerIdForPhone } from "./phone.ts";

const phone = "+27825550199";
/**
 * A card as the cloud sends it: the phone is masked, so only the id can tie it to a number that
 * was typed in full.
 */
const joan = { id: customerIdForPhone(phone), phone: "+2782 *** 0199", name: "Joan", last_visit: 5 };

function setUp(cloud?: CustomerService) {
  const log = new TestLog();
  const book = new CustomerBook();
  const stored: string[] = [];
  // `splice(0)` empties the array in place, so a test that already holds `stored` sees the
  // removal.
  const file = { write: (text: string) => stored.push(text), remove: () => stored.splice(0) };
  const copy = new CustomerCopy({
    file,
    book,
    deviceKey: () => "device",
    cloud: () => cloud,
    events: () => log.events,
  });
  const save = (input: Record<string, string>, at: number) =>
    book.applyAll(log.addDrafts([customerSavedEvent(input, at)]));
  return { copy, log, book, stored, save };
}

function failing(message: string): CustomerService {
  const fail = () => Promise.reject(new Error(message));
  return { search: fail, history: fail };
}

it("stores the copy encrypted under the device's key and the cloud's secret", async () => {
  const { copy, stored } = setUp();
  await copy.received("secret", [joan], 7);
  await copy.received("secret", [joan], 7);
  // Storing the same cards twice must not give the same text.
  expect(stored[0]).not.toBe(stored[1]);

  const { v, iv, ct } = JSON.parse(stored[1] ?? "");
  const sealed = Buffer.from(ct, "base64");
  // Derived here by hand, not with the code under test, so that a change to the stored format
  // fails this test instead of making older copies unreadable unnoticed.
  const key = createHmac("sha256", "device").update("korvu-customer-copy-v1|secret").digest();
  // The last 16 bytes are the GCM tag and the rest is the ciphertext; `final()` throws when the
  // tag does not fit.
  const plain = createDecipheriv("aes-256-gcm", key, Buffer.from(iv, "base64")).setAuthTag(
    sealed.subarray(-16),
  );
  // Decoding is lenient about the base64 variant, so encoding again and comparing proves the
  // standard one was written.
  expect([v, sealed.toString("base64")]).toEqual([1, ct]);
  expect(`${plain.update(sealed.subarray(0, -16))}${plain.final()}`).toBe(
    JSON.stringify({ at: 7, cards: [{ ...joan, source: "local" }] }),
  );
});

it("writes nothing back after a wipe that came while it was encrypting", async () => {
  const { copy, stored } = setUp();
  // Not awaited on purpose: the cards are held before the first await, so the size is already 1
  // while the encryption is still pending.
  const storing = copy.received("secret", [joan], 7);
  expect(copy.size).toBe(1);
  copy.purge();
  await storing;
  expect([stored, copy.size, copy.copiedAt]).toEqual([[], 0, 0]);
});

it("searches the copy and this till's saves as they change", async () => {
  const { copy, book, save } = setUp();
  const found = async () => (await copy.search("jo")).local.map((card) => `${card.name} ${card.last_visit}`);
  expect(await found()).toEqual([]);
  await copy.received("secret", [joan], 7);
  expect(await found()).toEqual(["Joan 5"]);
  save({ phone: "0825550100", name: "Joe" }, 8);
  save({ phone, name: "J." }, 9);
  // The second save has the phone of the copied card, so the two are joined: the copy's name
  // "Joan" stays and the last visit moves from 5 to 9.
  expect(await found()).toEqual(["Joan 9", "Joe 8"]);
  book.forget();
  // Forgetting reaches the copy through the book's watcher, which drops the index. The next search
  // rebuilds it from the copy alone, so Joe is gone and the visit is 5 again.
  expect(await found()).toEqual(["Joan 5"]);
});

it.each([
  [undefined, { remote: [], note: "offline" }],
  [failing("timeout"), { remote: [], note: "offline" }],
  [failing("Too many searches"), { remote: [], note: "Too many searches" }],
  [
    { ...failing(""), search: async () => [joan, { id: "x", phone: "*" }] },
    { remote: [{ id: "x", phone: "*" }] },
  ],
])("gives its own results whatever the cloud does %#", async (cloud, rest) => {
  const { copy } = setUp(cloud);
  await copy.received("secret", [joan], 7);
  expect(await copy.search("jo")).toEqual({ local: [{ ...joan, source: "local" }], ...rest });
  // One letter is too short to be a query, so there is no note either, even when the cloud is
  // down.
  expect(await copy.search("j")).toEqual({ local: [], remote: [] });
});

it("falls back to this till's history, never with a masked number", async () => {
  const { copy, log } = setUp(failing("timeout"));
  expect(await copy.history({ phone })).toBeUndefined();
  await copy.received("secret", [joan], 7);
  log.add("OrderOpened", testOpening("by phone", { customer: { phone: "082 555 0199" } }));
  log.add("OrderOpened", testOpening("by id", { customer: { id: joan.id } }));
  // Carries the right id but another phone. The phone decides, which is why only two visits are
  // counted below.
  log.add("OrderOpened", testOpening("another's", { customer: { id: joan.id, phone: "0825550100" } }));
  // The copy has only a masked phone, so the number comes from the question, normalised, while the
  // name comes from the card.
  expect(await copy.history({ phone: "0825550199" })).toMatchObject({
    customer: { phone, name: "Joan" },
    visits: 2,
    source: "local",
  });
});

it("searches past damaged cards, in the copy and from the cloud", async () => {
  const damaged = (id: string) =>
    JSON.parse(`[null, {"id":"${id}","phone":null,"name":"Jo"}, {"id":"n","name":5}]`);
  const { copy } = setUp({ ...failing("offline"), search: async () => damaged("far") });
  await copy.received("secret", [joan, ...damaged("near")], 7);
  const { local, remote } = await copy.search("jo");
  // The null entry and the card whose name is a number do not come up, and neither stops the
  // search. The card with a null phone is still found by name.
  expect(local.map(({ id }) => id)).toEqual([joan.id, "near"]);
  expect(remote[0]).toEqual({ id: "far", phone: "", name: "Jo" });
});
