// This browser as a device of a store: its registration, who is signed in on this tab, and its calls to
// head office. It lives as long as the reactive root that it is made in.
import { createEffect, createMemo, createSignal, on, onCleanup } from "solid-js";
import { isFiniteNumber, isRecord, minuteMs, newSigningKeys, type StaffMember, translate } from "#core";
import { realAgent } from "#frame/agent/agent-store.ts";
import { isWebTillPath } from "#frame/page/page-address.ts";
import { tabStorage } from "#frame/page/web-storage.ts";
import type { WebTillRole } from "../agent/web-till.ts";
import {
  pathRole,
  rolePath,
  type SetupArguments,
  setupAddress,
  setupToken,
  withoutSetup,
} from "./address.ts";
import { clockAheadMs, demoStores, signedPost, statusError, webTillApi } from "./api.ts";
import { createPinChecker } from "./pin-checker.ts";
import { isEndless } from "./pin-lock.ts";
import { isRegistration, refreshed, registrationOf, type WebTillRegistration } from "./registration.ts";
import { openTillDatabase, type TillDatabase } from "./till-database.ts";

const staffKey = "webtill.staff";
/** People join, leave and change their PINs while this page stays open for days. */
const refreshEveryMs = 3 * minuteMs;
const unlockPollMs = 20_000;

export interface BrowserPage {
  /** As it stands now, not as it was loaded. */
  address(): URL;
  /** Without loading anything. */
  replaceAddress(address: string): void;
  reload(): void;
}

async function storedRegistration(database: TillDatabase): Promise<WebTillRegistration | null> {
  const stored = await database.kvGet("reg");
  return isRegistration(stored) ? stored : null;
}

/** Without it, a browser that is short of room may evict sales that head office does not have yet. */
function askToKeepStorage(): void {
  navigator.storage?.persist?.().catch(() => undefined);
}

/** Only the id counts: name and role follow the registration, and somebody who has left it is signed out. */
function createSignIn(registration: () => WebTillRegistration | null | undefined) {
  const kept = tabStorage.readJson(staffKey);
  const [id, setId] = createSignal(isRecord(kept) ? kept.id : undefined);
  function findStaff(): StaffMember | undefined {
    const person = registration()?.staff.find((each) => each.id === id());
    return person && { id: person.id, name: person.name, role: person.role };
  }
  // A new roster, say, must not pass for another sign-in.
  const staff = createMemo(findStaff, undefined, {
    equals: (a, b) => JSON.stringify(a) === JSON.stringify(b),
  });

  function signIn(person: StaffMember): void {
    tabStorage.writeJson(staffKey, person);
    setId(person.id);
  }

  function signOut(): void {
    tabStorage.write(staffKey, null);
    setId(undefined);
  }

  createEffect(() => registration() !== undefined && !staff() && signOut());
  return { staff, signIn, signOut };
}

export function createWebTillClient(page: BrowserPage) {
  const isWebTill = isWebTillPath(page.address().pathname);
  const ownRole = pathRole(page.address());
  const database = openTillDatabase(ownRole, page.reload);
  const databaseOf = (role: WebTillRole) => (role === ownRole ? database : openTillDatabase(role));

  /** Undefined until the database has been read, null on a browser that is not set up. */
  const [registration, setRegistration] = createSignal<WebTillRegistration | null>();
  const whenRegistered = new Promise<WebTillRegistration>((resolve) => {
    createEffect(() => {
      const known = registration();
      if (known) resolve(known);
    });
  });
  const { staff, signIn, signOut } = createSignIn(registration);
  const { pinLockState, checkPin, headOfficeUnlocked } = createPinChecker(registration, refresh);

  function load(address: string): void {
    page.replaceAddress(address);
    page.reload();
  }

  /**
   * Each role has a database of its own, which only a page under that role's path reads. One that is set up
   * already is opened, never overwritten: it may hold sales.
   */
  async function register(setup: SetupArguments, role: WebTillRole): Promise<void> {
    const address = page.address();
    if (await storedRegistration(databaseOf(role))) return load(setupAddress(role, setup));

    const { publicKey, privateKey } = await newSigningKeys();
    const { body, status } = await webTillApi("register", { ...setup, role, pubkey: publicKey });
    const made = registrationOf(body, privateKey);
    if (!made) throw statusError(status);

    // A link brings its own role.
    const target = databaseOf(made.role);
    const path = rolePath(made.role);
    if (await storedRegistration(target)) return load(setupAddress(made.role, { store: made.store.id }));

    const entries = { reg: made, catalog: made.catalog, seq: 0, vv: body.vv ?? {}, cloudvv: {} };
    await target.replaceAll(Array.isArray(body.events) ? body.events : [], entries);
    askToKeepStorage();
    if (made.role !== ownRole) return load(path);

    const pickedByHand = !("link" in setup || "code" in setup || address.searchParams.has("store"));
    page.replaceAddress(pickedByHand ? withoutSetup(address) : path);
    setRegistration(made);
    // Only a refresh brings the roster and the stock plan, and this page may stay open for days.
    void refresh(made);
  }

  let lastAsked = 0;
  let lastAnswered = 0;

  /** Never fails: a till that cannot reach head office goes on with the staff that it has. */
  async function refresh(device: WebTillRegistration): Promise<void> {
    const turn = ++lastAsked;
    try {
      const { body } = await signedPost(device, "refresh");
      // An answer that was overtaken would bring back who has left.
      if (turn < lastAnswered) return;
      lastAnswered = turn;
      const { unlock_at } = body;
      if (isFiniteNumber(unlock_at) && unlock_at > 0) headOfficeUnlocked(unlock_at + clockAheadMs());
      const next = refreshed(registration() ?? device, body);
      if (!next) return;
      await database.kvPut("reg", next);
      setRegistration(next);
    } catch {
      // It is asked again in a few minutes.
    }
  }

  async function headOffice(action: "status" | "request" | "unlock", code?: string) {
    const known = registration();
    if (!known) throw new Error(translate("This screen is not set up"));
    return (await signedPost(known, "access", { action }, { code })).body;
  }

  /** The registration stays in memory, for what the page still shows. */
  async function erase(): Promise<void> {
    await database.dropLocalDatabase();
    signOut();
  }

  async function forget(): Promise<void> {
    await erase();
    page.reload();
  }

  async function start(): Promise<void> {
    const known = setRegistration(await storedRegistration(database).catch(() => null));
    if (!known) return;
    askToKeepStorage();
    await refresh(known);
  }

  if (isWebTill) void start();

  function refreshAgain(): void {
    const known = registration();
    if (known) void refresh(known);
  }
  const lockedForGood = createMemo(() => isEndless(pinLockState()));
  createEffect(() => {
    const poll = setInterval(refreshAgain, lockedForGood() ? unlockPollMs : refreshEveryMs);
    onCleanup(() => clearInterval(poll));
  });
  const openDay = createMemo(() => realAgent.state?.business_day);
  createEffect(on(openDay, (day, before) => day && before !== undefined && refreshAgain()));

  const webTillClient = {
    checkPin,
    demoStores,
    forget,
    headOffice,
    isWebTill,
    pathRole: () => ownRole,
    refresh,
    register,
    registration,
    setupToken: () => setupToken(page.address()),
    signIn,
    signOut,
    staff,
    whenRegistered,
  };
  return { webTillClient, database, pinLockState, erase };
}
