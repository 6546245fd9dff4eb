import { afterEach, beforeEach, expect, test } from "vitest";
import { forgetScreenToken, keepScreenToken, screenTokenFor } from "./screen-tokens.ts";

beforeEach(() => localStorage.clear());
afterEach(() => delete window.__korvuShell);

test("each agent gets its own token back, and one that knows none costs no other", () => {
  keepScreenToken("ws://a/ui", "token a");
  expect(screenTokenFor("ws://b/ui")).toBe("token a");
  forgetScreenToken("ws://b/ui");
  expect([screenTokenFor("ws://a/ui"), screenTokenFor("ws://b/ui")]).toEqual(["token a", undefined]);

  keepScreenToken("ws://b/ui", "token b");
  expect(["ws://a/ui", "ws://b/ui", "ws://c/ui"].map(screenTokenFor)).toEqual([
    "token a",
    "token b",
    "token b",
  ]);
  forgetScreenToken("ws://b/ui");
  expect(["ws://a/ui", "ws://b/ui", "ws://c/ui"].map(screenTokenFor)).toEqual([
    "token a",
    undefined,
    undefined,
  ]);
});

test("tills that have each other's addresses after a power cut still know this screen", () => {
  const found = new Map<string, { device: string; store: string }>();
  const announce = (host: string, device: string) => found.set(host, { device, store: "s1" });
  window.__korvuShell = { settings: { mode: "agent" }, found, openPanel() {}, openFirstRun() {} };
  announce("a", "till-1");
  announce("b", "till-2");
  keepScreenToken("ws://a/ui", "token 1");
  keepScreenToken("ws://b/ui", "token 2");
  announce("a", "till-2");
  announce("b", "till-1");
  expect(["ws://a/ui", "ws://b/ui"].map(screenTokenFor)).toEqual(["token 2", "token 1"]);
});
