/*
 * Runs the media cache and its downloader against a stubbed network and a faked clock, and checks
 * what is fetched, kept and counted as failed. Each test gets a fresh database name, so no stored
 * file carries over. Fetches are compared together with their cache mode, which shows when the
 * HTTP cache was passed by.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { dayMs, hourMs, type MediaSource } from "#core";
import { downloadMedia } from "./download-media.ts";
import { createMediaCache } from "./media-cache.ts";
import { readyReleases } from "./media-plan.ts";

const media = (file: string): MediaSource => ({ file, url: `/media/${file}`, mime: "image/png" });
const [a, b] = [media("a"), media("b")];
const answer = (type = "image/png") => new Response("bytes", { headers: { "content-type": type } });
const network = vi.fn<typeof fetch>();
const fetched = () => network.mock.calls.map(([url, init]) => `${url} ${init?.cache}`);
const later = (ms: number) => vi.setSystemTime(Date.now() + ms);

let database: string;
/** A page of the same screen: a second one is a restart. */
const startPage = () => createMediaCache(database);

beforeEach(() => {
  database = crypto.randomUUID();
  vi.stubGlobal(
    "fetch",
    network.mockReset().mockImplementation(async () => answer()),
  );
  // Only the date is faked, so real timers still run while a test jumps by days.
  vi.useFakeTimers({ toFake: ["Date"] });
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

test("a file is fetched once, outlasts a restart, and goes three days after it was last wanted", async () => {
  const cache = startPage();
  // Two calls at once share one pending load, so both get the same URL from one fetch.
  const [first, second] = await Promise.all([cache.resolveMediaUrl(a), cache.resolveMediaUrl(a)]);
  await cache.syncMediaCache([a, b]);
  expect(first).toBe(second);
  expect(await startPage().resolveMediaUrl(b)).toMatch(/^blob:/);
  expect(fetched()).toEqual(["/media/a force-cache", "/media/b force-cache"]);

  // The sync at day 7 renews both times of use, so at day 9 the unwanted file is two days old and
  // stays. One day and 1 ms later it is past the three days, and its URL is revoked.
  later(7 * dayMs);
  await cache.syncMediaCache([a, b]);
  later(2 * dayMs);
  await cache.syncMediaCache([b]);
  expect([...cache.cachedFiles()]).toEqual(["a", "b"]);
  const revoked = vi.spyOn(URL, "revokeObjectURL");
  later(dayMs + 1);
  await cache.syncMediaCache([b]);
  expect([[...cache.cachedFiles()], revoked.mock.calls]).toEqual([["b"], [[first]]]);
});

test("on a full disk a file plays but its release is not ready, until a later sync can store it", async () => {
  const cache = startPage();
  const content = { layouts: [{ id: "l", regions: [{ id: "r", kind: "image" as const, src: a }] }] };
  const config = {
    content,
    release: { id: "r1" },
    scheduled: [{ id: "w", from: 0, release: { id: "bare" } }],
  };
  const put = vi.spyOn(IDBObjectStore.prototype, "put").mockImplementation(() => {
    throw new DOMException("Full", "QuotaExceededError");
  });
  await cache.syncMediaCache([a]);
  expect(cache.cachedMediaUrl(a)).toMatch(/^blob:/);
  expect(readyReleases(config, cache.cachedFiles())).toEqual(["bare"]);
  // The next sync stores the blob still held in memory, so the fetch count stays at 1.
  put.mockRestore();
  await cache.syncMediaCache([a]);
  expect([readyReleases(config, cache.cachedFiles()), fetched().length]).toEqual([["r1", "bare"], 1]);
});

test("a login page is not kept, and a copy that does not play is replaced, once an hour", async () => {
  const cache = startPage();
  network.mockResolvedValueOnce(answer("text/html"));
  expect(await cache.resolveMediaUrl(a)).toBe(a.url);
  // The first two turns each download again, as the hour's gap counts only from a download that
  // replaces a held copy. The other three get that copy back, so five turns and the login page
  // make six failures but three fetches.
  for (let turn = 0; turn < 5; turn++) cache.mediaFailed(a, await cache.resolveMediaUrl(a));
  await cache.syncMediaCache([a]);
  expect(fetched()).toEqual(["/media/a force-cache", "/media/a reload", "/media/a reload"]);
  expect([await cache.listCachedMedia(), cache.cachedFiles().size, cache.recentMediaFailures()]).toEqual([
    [],
    0,
    6,
  ]);

  later(hourMs);
  await cache.syncMediaCache([a]);
  expect([cache.cachedFiles().size, cache.recentMediaFailures()]).toEqual([1, 0]);
});

test("a download is given up after a minute without a byte, however long it has run", async () => {
  vi.useFakeTimers();
  const { readable, writable } = new TransformStream<Uint8Array, Uint8Array>();
  const server = writable.getWriter();
  network.mockImplementation(async (_, init) => {
    // The stubbed fetch does not heed the signal, so the abort must break the stream here.
    init?.signal?.addEventListener("abort", () => server.abort(new Error("stalled")));
    return new Response(readable);
  });
  const outcome = downloadMedia(a.url, "default").catch(() => "given up");
  // Each chunk comes after 50 s and restarts the minute, so 150 s pass without an abort.
  for (let chunk = 0; chunk < 3; chunk++) {
    await vi.advanceTimersByTimeAsync(50_000);
    await server.write(new Uint8Array(1));
  }
  await vi.advanceTimersByTimeAsync(59_000);
  expect(network.mock.calls[0]?.[1]?.signal?.aborted).toBe(false);
  await vi.advanceTimersByTimeAsync(1000);
  expect(await outcome).toBe("given up");
});
