/*
 * Plays agents that hand out, accept and refuse screen tokens, and checks which token each address
 * would be sent next. Asking for a token also records it as the last one sent there, and a refusal
 * acts on that record, so the expectations between steps are part of the setup and their order
 * matters.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { confirmScreenToken, keepScreenToken, refuseScreenToken, screenTokenFor } from "./screen-tokens.ts";

// Clears storage only: the module's own record of last tokens lives on from test to test.
beforeEach(() => localStorage.clear());
afterEach(() => delete window.__korvuShell);

const refuse = (url: string, device = "") => refuseScreenToken(url, { device, forget: true });

test("each agent gets its own token back, and one that knows none costs no other", () => {
  keepScreenToken("ws://a/ui", "token a");
  expect(screenTokenFor("ws://b/ui")).toBe("token a");
  expect(refuse("ws://b/ui")).toBe(false);
  expect(screenTokenFor("ws://a/ui")).toBe("token a");

  keepScreenToken("ws://b/ui", "token b");
  expect(["ws://a/ui", "ws://b/ui", "ws://c/ui"].map(screenTokenFor)).toEqual([
    "token a",
    "token b",
    "token b",
  ]);
  // This time the refused token is b's own and the latest, held under no other key, so c loses its
  // fallback too.
  refuse("ws://b/ui");
  expect(["ws://a/ui", "ws://b/ui", "ws://c/ui"].map(screenTokenFor)).toEqual([
    "token a",
    undefined,
    undefined,
  ]);
});

test("a screen that was removed and allowed anew keeps its new token, and shows it to all tills", () => {
  const tills = ["ws://a/ui", "ws://b/ui"];
  keepScreenToken("ws://a/ui", "taken back");
  expect(tills.map(screenTokenFor)).toEqual(["taken back", "taken back"]);
  // The arrow keeps `map` from passing its index as `device`.
  expect(tills.map((url) => refuse(url))).toEqual([false, false]);
  keepScreenToken("ws://a/ui", "new");
  confirmScreenToken("ws://a/ui", "till-1");
  expect(tills.map(screenTokenFor)).toEqual(["new", "new"]);
});

test("where storage is full, a screen is not asked for again each time that its link is cut", () => {
  const full = vi.spyOn(Storage.prototype, "setItem").mockImplementation(() => {
    throw new DOMException("Full", "QuotaExceededError");
  });
  keepScreenToken("ws://a/ui", "token a");
  expect(screenTokenFor("ws://a/ui")).toBe("token a");
  full.mockRestore();
  // Storing works again here, which also drops the in-memory copy that would otherwise reach the
  // next test.
  refuse("ws://a/ui");
  expect(screenTokenFor("ws://a/ui")).toBeUndefined();
});

test("tills that have each other's addresses after a power cut still know this screen", () => {
  const found = new Map<string, { device: string; store: string }>();
  const announce = (host: string, device: string) => found.set(host, { device, store: "s1" });
  window.__korvuShell = { settings: { mode: "agent", agents: [] }, found, openPanel() {}, openFirstRun() {} };
  // Kept before anybody had announced a name.
  keepScreenToken("ws://a/ui", "token 1");
  keepScreenToken("ws://b/ui", "token 2");
  announce("a", "till-1");
  announce("b", "till-2");
  expect(["ws://a/ui", "ws://b/ui"].map(screenTokenFor)).toEqual(["token 1", "token 2"]);
  // Confirming files token 1 under the till's name as well as its address, so that it can follow
  // the till to b.
  confirmScreenToken("ws://a/ui", "till-1");
  confirmScreenToken("ws://b/ui", "till-2");
  announce("a", "till-2");
  announce("b", "till-1");
  expect(["ws://a/ui", "ws://b/ui"].map(screenTokenFor)).toEqual(["token 2", "token 1"]);

  // They swap again, and this screen is there before they have said so.
  expect(refuse("ws://a/ui", "till-1")).toBe(true);
  expect(["ws://a/ui", "ws://b/ui"].map(screenTokenFor)).toEqual(["token 1", "token 1"]);
  expect(refuse("ws://b/ui", "till-2")).toBe(true);
  expect(["ws://a/ui", "ws://b/ui"].map(screenTokenFor)).toEqual(["token 1", "token 2"]);
  // Token 2 was b's own this time, so it is deleted and nothing is left to try.
  expect(refuse("ws://b/ui", "till-2")).toBe(false);
});
