// The client on the browser's real database and cryptography, with head office's answers handed in.
import { createRoot } from "solid-js";
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from "vitest";
import { failureText, minuteMs, verifySignature } from "#core";
import { testCatalog, testEvent, testStaff } from "#core/testing";
import { createWebTillClient } from "./create-client.ts";
import { hashPin } from "./pin-checker.ts";
import { webTillRoles } from "./registration.ts";
import { openTillDatabase } from "./till-database.ts";

/**
 * Salt and PBKDF2 hash are made with the client's own `hashPin`, so `ownerOf` finds a match when a
 * test types a PIN. The plain PIN is split off and does not reach the registration.
 */
const staff = await Promise.all(
  testStaff.map(async ({ pin, ...person }) => ({
    ...person,
    salt: person.id,
    hash: await hashPin(pin, person.id),
  })),
);
const sale = testEvent(1, "OrderClosed", { order_id: "o" });
/**
 * There is no `pin_len` here, so the client falls back to 4, and no private key, because the
 * browser makes that itself and sends only the public half.
 */
const registered = {
  device: "web-1",
  role: "till",
  cert: {},
  store: { id: "s1", name: "Rosebank" },
  catalog: testCatalog(),
  staff,
  events: [sale],
  vv: { "till-1": 1 },
};
/**
 * Status 200 with HTML: a check of the status alone would take it for success.
 */
const loginPage = () => new Response("<h1>Hotel Wi-Fi</h1>");

let answers: Record<string, () => Response | Promise<Response>>;
let asked: { path: string; body: Record<string, string> }[];

beforeEach(() => {
  answers = { register: () => Response.json(registered) };
  asked = [];
  vi.stubGlobal("fetch", async (url: string, { body }: { body: string }) => {
    const path = url.replace("/webtill/api/", "");
    // Noted before the answer is made, so an answer function can read its own request as the last
    // entry of `asked`.
    asked.push({ path, body: JSON.parse(body) });
    // A path without an answer fails as a lost connection does. Until a test sets
    // `answers.refresh`, refreshes therefore end quietly and leave the staff as registered.
    return answers[path]?.() ?? Promise.reject(new TypeError("Failed to fetch"));
  });
});

afterEach(async () => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  localStorage.clear();
  sessionStorage.clear();
  // IndexedDB outlives a test. Each role is opened anew because a handle that has been dropped
  // refuses further calls.
  for (const role of webTillRoles) await openTillDatabase(role).dropLocalDatabase();
});

/**
 * `reload` is a mock, so the client lives on after it. To see what a real reload would find, open
 * another tab: both share the origin's storage.
 */
async function openTab(address = "/till/") {
  const page = { url: new URL(address, location.href), reload: vi.fn() };
  const made = createRoot((dispose) => {
    onTestFinished(dispose);
    return createWebTillClient({
      address: () => page.url,
      replaceAddress: (next) => Object.assign(page, { url: new URL(next, page.url) }),
      reload: page.reload,
    });
  });
  // Null already means that the database was read and holds no registration; undefined means that
  // it is still being read.
  await vi.waitUntil(() => made.webTillClient.registration() !== undefined, 20_000);
  return { ...made, ...made.webTillClient, page, address: () => page.url.href.replace(location.origin, "") };
}

async function openTill() {
  const tab = await openTab();
  await tab.register({ store: "s1" }, "till");
  const known = await tab.whenRegistered;
  return { ...tab, refresh: () => tab.refresh(known) };
}

test.each([
  ["a Wi-Fi login page", loginPage, "Error 200"],
  ["half an answer", () => Response.json({ device: "web-1" }), "Error 200"],
  ["a refusal", () => Response.json({ error: "That link is used" }, { status: 403 }), "That link is used"],
])("%s registers nothing, and leaves the link in the address", async (_what, answer, text) => {
  // `register` throws before it touches the database or the address, so the same link can be tried
  // again.
  answers.register = answer;
  const tab = await openTab("/till/#setup=x");
  await expect(tab.register({ link: "x" }, "till")).rejects.toThrow(text);
  expect([tab.registration(), await tab.database.kvGet("reg"), tab.address()]).toEqual([
    null,
    undefined,
    "/till/#setup=x",
  ]);
});

test("a registration lies where its role's page looks for it, and never overwrites one", async () => {
  // Events without a `reg` entry do not count as a registration, so the new one goes in through
  // `replaceAll`, which must clear this event first.
  await openTillDatabase("kds").putEvents([{ ...sale, id: "of an earlier store" }]);
  answers.register = () => Response.json({ ...registered, role: "kds" });
  const tab = await openTab("/till/?code=A");
  await tab.register({ code: "A" }, "till");
  expect([tab.address(), tab.page.reload.mock.calls.length]).toEqual(["/till/kds", 1]);

  const kitchen = await openTab("/till/kds");
  expect(kitchen.registration()).toMatchObject({ device: "web-1", pin_len: 4 });
  expect(await kitchen.database.eventsAfter("")).toEqual([sale]);

  answers.register = () => Response.json({ ...registered, role: "kds", device: "web-2" });
  // For "kds" the stored registration is found before head office is asked. For "till" it is
  // asked, answers with role "kds", and the second check keeps web-1. With the first registration
  // that makes two `register` requests; the code below adds none.
  for (const role of ["kds", "till"] as const) await (await openTab()).register({ link: "x" }, role);
  const other = await openTab();
  await other.register({ code: "AB 12" }, "kds");
  expect(other.address()).toBe("/till/kds#code=AB+12");
  expect(await kitchen.database.kvGet("reg")).toMatchObject({ device: "web-1" });
  expect(asked.filter(({ path }) => path === "register")).toHaveLength(2);
});

test("a signed refresh changes the staff and who is signed in; an answer without staff changes nothing", async () => {
  const tab = await openTill();
  // The role given here is ignored: `staff()` looks the id up in the registration, where Ann is a
  // cashier.
  tab.signIn({ id: "ann", name: "Ann", role: "manager" });
  expect(tab.staff()?.role).toBe("cashier");

  answers.refresh = () =>
    Response.json({ staff: [{ ...staff[0], role: "supervisor" }], roster: { tz: "UTC" } });
  await tab.refresh();
  const { ts, sig = "" } = asked[1]?.body ?? {};
  expect(
    await verifySignature(asked[0]?.body.pubkey ?? "", sig, `korvu-webtill-refresh:s1:web-1:${ts}`),
  ).toBe(true);

  // The loop assigns each answer to `answers.refresh` in turn. Neither brings a staff array, so
  // the supervisor role and the roster must survive.
  for (answers.refresh of [loginPage, () => Response.json({})]) await tab.refresh();
  const reloaded = await openTab();
  expect([reloaded.staff()?.role, reloaded.registration()?.roster]).toEqual(["supervisor", { tz: "UTC" }]);

  answers.refresh = () => Response.json({ staff: staff.slice(1) });
  await tab.refresh();
  expect([tab.staff(), sessionStorage.getItem("webtill.staff")]).toEqual([undefined, null]);
});

test("a page that stays open hears who has joined and who has left", async () => {
  vi.useFakeTimers({ toFake: ["setInterval", "clearInterval"] });
  const tab = await openTill();
  const staffIs = (now: typeof staff) => {
    answers.refresh = () => Response.json({ staff: now });
  };
  staffIs(staff.slice(1));
  await tab.refresh();
  let answerLate = (_answer: Response) => {};
  answers.refresh = () =>
    new Promise((resolve) => {
      answerLate = resolve;
    });
  const late = tab.refresh();
  // The slow request is the third, after the one from registering and the one awaited above. It
  // must have taken the hanging answer before `staffIs` swaps it for another.
  await expect.poll(() => asked.filter(({ path }) => path === "refresh").length).toBe(3);

  staffIs(staff);
  // Ann is not in the known staff, so the PIN check refreshes and tries again with the new list.
  // That is turn 4, so the answer to turn 3, released next, is dropped instead of removing her.
  const ann = await tab.checkPin("1111");
  answerLate(Response.json({ staff: staff.slice(1) }));
  await late;
  expect([ann?.name, tab.pinLockState().fails]).toEqual(["Ann", 0]);
  if (ann) tab.signIn(ann);
  const signedIn = tab.staff();
  expect(signedIn).toBeDefined();

  answers.refresh = () => Response.json({ staff, roster: { tz: "UTC" } });
  vi.advanceTimersByTime(3 * minuteMs);
  await expect.poll(() => tab.registration()?.roster).toBeDefined();
  // The roster made a new registration object, but the sign-in memo compares by content, so the
  // very same object must come back.
  expect(tab.staff()).toBe(signedIn);
  staffIs(staff.slice(1));
  vi.advanceTimersByTime(3 * minuteMs);
  await expect.poll(tab.staff).toBeUndefined();
});

test("wrong PINs lock all tabs step by step, until head office unlocks after the last step", async () => {
  vi.useFakeTimers({ toFake: ["Date", "setInterval", "clearInterval"], now: Date.UTC(2026, 9, 9) });
  const [first, second] = [await openTill(), await openTab()];
  const guess = (tab: Pick<typeof second, "checkPin">, times: number, pin = "0000") =>
    Promise.all(Array.from({ length: times }, () => tab.checkPin(pin).catch(failureText)));

  // Four is one short of the first step, and the right PIN then sets the count back to 0.
  await guess(first, 4);
  expect(await first.checkPin("1111")).toEqual({ id: "ann", name: "Ann", role: "cashier" });
  await guess(first, 3);
  const halfMinute = "Too many wrong PINs. Try again in 30 seconds.";
  // The count goes on from the first tab's 3: this guess makes 4 and returns null, the next makes
  // 5 and locks, and the last two are refused without being counted.
  expect(await guess(second, 4)).toEqual([null, halfMinute, halfMinute, halfMinute]);
  expect(await guess(first, 1, "1111")).toEqual([halfMinute]);

  vi.advanceTimersByTime(30_000);
  // After the first step, three wrong PINs are enough for the next one, and waiting out the lock
  // does not lower the level.
  expect(await guess(first, 3)).toEqual([null, null, "Too many wrong PINs. Try again in 5 minutes."]);
  vi.advanceTimersByTime(5 * minuteMs);
  expect((await guess(first, 3)).pop()).toMatch(/locked until a manager unlocks it/);
  const reports = () =>
    asked.filter(({ path }) => path === "lockout").map(({ body }) => [body.level, body.fails]);
  // Each report carries the new level and the number of fails that the step took. It is polled
  // because the lock does not wait for the report to be sent.
  await expect.poll(reports).toEqual([
    [1, 5],
    [2, 3],
    [3, 3],
  ]);

  // This device's clock is ten minutes fast.
  const lockedAt = first.pinLockState().at - 10 * minuteMs;
  const unlock = (unlock_at: number) => () =>
    Response.json(
      { staff, unlock_at },
      { headers: { date: new Date(Date.now() - 10 * minuteMs).toUTCString() } },
    );
  // Five seconds before the lock by head office's clock, so it was meant for an earlier one.
  // Compared without the clock difference, the later unlock would look too old as well.
  answers.refresh = unlock(lockedAt - 5000);
  await first.refresh();
  expect(first.pinLockState().level).toBe(3);
  answers.refresh = unlock(lockedAt + 5000);
  // An endless lock shortens the polling from three minutes to 20 seconds.
  vi.advanceTimersByTime(20_000);
  await expect.poll(() => first.pinLockState().level).toBe(0);
});

test("a till whose clock is 20 minutes fast hears of staff changes, and its lock ends when the clock is set right", async () => {
  const officeTime = Date.UTC(2026, 9, 9);
  vi.useFakeTimers({ toFake: ["Date"], now: officeTime + 20 * minuteMs });
  const tab = await openTill();
  answers.refresh = () => {
    // A timestamp a minute or more off gets a 401, whose date header still tells the right time.
    const known = Math.abs(Number(asked.at(-1)?.body.ts) - officeTime) < minuteMs;
    const headers = { date: new Date(officeTime).toUTCString() };
    return known
      ? Response.json({ staff: staff.slice(1), unlock_at: officeTime }, { headers })
      : Response.json({ error: "Its clock is wrong" }, { status: 401, headers });
  };
  await tab.refresh();
  expect(tab.registration()?.staff).toHaveLength(staff.length - 1);

  // These checks also fetch `unlock_at`, but at level 0 an unlock leaves the count alone, so the
  // fifth guess still locks.
  for (let left = 5; left > 0; left--) await tab.checkPin("0000").catch(failureText);
  vi.setSystemTime(officeTime);
  // The lock was taken at 20 minutes past office time. `notAhead` moves its start to now and keeps
  // its length; otherwise 20.5 minutes would be left, shown as 21.
  await expect(tab.checkPin("0000")).rejects.toThrow("30 seconds");
  await tab.refresh();
  expect(tab.pinLockState().level).toBe(0);
});

test("one's own PIN does not wipe out guesses at somebody else's", async () => {
  const { checkPin, pinLockState } = await openTill();
  // Ann's PIN is valid but not that of the expected person, so it counts as wrong, as it does
  // below where a manager is required.
  expect(await checkPin("1111", undefined, { expected: "max" })).toBeNull();
  expect(await checkPin("1111", "manager")).toBeNull();
  expect(await checkPin("1111", undefined, { clearsCount: () => false })).toMatchObject({ id: "ann" });
  expect(pinLockState().fails).toBe(2);
});

test("once it is forgotten, neither a late answer nor another tab writes anything back", async () => {
  const [tab, other] = [await openTill(), await openTab()];
  const forgotten = tab.forget();
  // The answer is held back until the wipe has finished.
  answers.refresh = () => forgotten.then(() => Response.json({ staff }));
  await tab.refresh();
  // The delete in the first tab reaches this one through `onDeleted`, which closes its handle to
  // further calls and reloads its page.
  await expect(other.database.putEvents([sale])).rejects.toThrow("This screen is not set up");
  expect(other.page.reload).toHaveBeenCalled();
  expect((await indexedDB.databases()).map(({ name }) => name)).not.toContain("korvu-webtill-till");
});
