import { beforeEach, expect, test } from "vitest";
import { forgetScreenToken, keepScreenToken, screenTokenFor } from "./screen-tokens.ts";

beforeEach(() => localStorage.clear());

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
