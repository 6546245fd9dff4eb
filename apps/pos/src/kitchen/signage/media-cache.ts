// A screen's own copies of head office's pictures and videos: played from memory, else from the database, and
// only then from the network. Without a database, or with a full one, they last as long as the page.
import { createSignal } from "solid-js";
import { dayMs, entryOf, hourMs, type MediaSource } from "#core";
import { createDatabase } from "#frame/page/database.ts";
import { downloadMedia } from "./download-media.ts";
import { mediaCachePlan } from "./media-plan.ts";

interface MediaCacheEntry {
  file: string;
  blob: Blob;
  bytes: number;
  used_at: number;
}

const mediaFailureWindowMs = hourMs;
/** A format that this screen cannot play must not be downloaded at every turn of its slide. */
const refetchGapMs = hourMs;

export function createMediaCache(databaseName: string) {
  const database = createDatabase<{ files: MediaCacheEntry }>(databaseName, { files: { keyPath: "file" } });
  const mediaUrls = new Map<string, { url: string; blob: Blob }>();
  const mediaLoads = new Map<string, Promise<string | undefined>>();
  /** Files whose last copy or download was no good. The HTTP cache may hold the same, so it is passed by. */
  const spoiled = new Set<string>();
  const refetchedAt = new Map<string, number>();
  /** What would outlast a restart. */
  const [cachedFiles, setCachedFiles] = createSignal<ReadonlySet<string>>(new Set());
  let failures: { file: string; at: number }[] = [];
  let mediaSyncRunning = false;

  function recentMediaFailures(): number {
    failures = failures.filter(({ at }) => Date.now() - at < mediaFailureWindowMs);
    return failures.length;
  }

  function noteMediaFailure(file: string): void {
    recentMediaFailures();
    failures.push({ file, at: Date.now() });
  }

  function markCached(file: string): void {
    setCachedFiles((files) => new Set(files).add(file));
  }

  function store(file: string, blob: Blob): Promise<void> {
    const entry = { file, blob, bytes: blob.size, used_at: Date.now() };
    // When it fails, the file stays missing in the health report and the next sync tries again.
    return database.write((writer) => writer.put("files", entry)).then(() => markCached(file), ignore);
  }

  async function unstore(file: string): Promise<void> {
    await database.write((writer) => writer.delete("files", file)).catch(ignore);
    setCachedFiles((files) => new Set([...files].filter((other) => other !== file)));
  }

  function release(file: string): void {
    const held = mediaUrls.get(file);
    if (held) URL.revokeObjectURL(held.url);
    mediaUrls.delete(file);
  }

  function hold(file: string, blob: Blob): string {
    release(file);
    const url = URL.createObjectURL(blob);
    mediaUrls.set(file, { url, blob });
    return url;
  }

  async function fetchMedia({ file, url }: MediaSource): Promise<string | undefined> {
    try {
      const blob = await downloadMedia(url, spoiled.has(file) ? "reload" : "force-cache");
      if (spoiled.delete(file) && mediaUrls.has(file)) refetchedAt.set(file, Date.now());
      await store(file, blob);
      return hold(file, blob);
    } catch {
      spoiled.add(file);
      noteMediaFailure(file);
      return undefined;
    }
  }

  async function load(media: MediaSource): Promise<string | undefined> {
    const { file } = media;
    // A file that is in memory is loaded only to replace it.
    const entry = mediaUrls.has(file) ? undefined : await database.get("files", file).catch(ignore);
    if (!entry?.blob) return fetchMedia(media);
    spoiled.delete(file);
    void store(file, entry.blob);
    markCached(file);
    return hold(file, entry.blob);
  }

  function cachedMediaUrl({ file }: MediaSource): string | undefined {
    const refetchDue = spoiled.has(file) && Date.now() - (refetchedAt.get(file) ?? -Infinity) >= refetchGapMs;
    return refetchDue ? undefined : mediaUrls.get(file)?.url;
  }

  /** Never rejects: the last resort is the media's own address. */
  async function resolveMediaUrl(media: MediaSource): Promise<string> {
    const { file } = media;
    const startLoad = () => load(media).finally(() => mediaLoads.delete(file));
    const url = cachedMediaUrl(media) ?? (await entryOf(mediaLoads, file, startLoad));
    return url ?? mediaUrls.get(file)?.url ?? media.url;
  }

  /** An element could not play `url`. A copy stays in memory until its successor is here: it may play next time. */
  function mediaFailed({ file }: MediaSource, url: string): void {
    noteMediaFailure(file);
    if (mediaUrls.get(file)?.url !== url || spoiled.has(file)) return;
    spoiled.add(file);
    void unstore(file);
  }

  /** Nothing when the database cannot be read. */
  function listCachedMedia(): Promise<MediaCacheEntry[] | undefined> {
    return database.getAll("files").catch(ignore);
  }

  async function sync(wanted: readonly MediaSource[]): Promise<void> {
    const listed = await listCachedMedia();
    if (listed) setCachedFiles(new Set(listed.map(({ file }) => file)));
    const entries = listed ?? [];
    const names = wanted.map(({ file }) => file);
    const plan = mediaCachePlan(entries, names, Date.now());

    for (const file of plan.drop) await unstore(file);
    for (const file of [...mediaUrls.keys()]) {
      if (!names.includes(file) && !cachedFiles().has(file)) release(file);
    }
    // Playing from memory reads no record, so after a week every file would look unused.
    for (const { file, blob, used_at } of entries) {
      const stale = Date.now() - used_at > dayMs;
      if (stale && names.includes(file) && !spoiled.has(file)) await store(file, blob);
    }
    for (const media of wanted.filter(({ file }) => plan.fetch.includes(file) && !cachedFiles().has(file))) {
      const held = spoiled.has(media.file) ? undefined : mediaUrls.get(media.file);
      await (held ? store(media.file, held.blob) : resolveMediaUrl(media));
    }
    // Not awaited: the browser may show a permission prompt that nobody is there to answer.
    navigator.storage?.persist?.().catch(ignore);
  }

  /** A call while a sync runs does nothing. */
  async function syncMediaCache(wanted: readonly MediaSource[]): Promise<void> {
    if (mediaSyncRunning) return;
    mediaSyncRunning = true;
    await sync(wanted).finally(() => {
      mediaSyncRunning = false;
    });
  }

  return {
    cachedFiles,
    cachedMediaUrl,
    resolveMediaUrl,
    syncMediaCache,
    listCachedMedia,
    mediaFailed,
    recentMediaFailures,
  };
}

function ignore(): undefined {
  return undefined;
}

export const mediaCache = createMediaCache("korvu-board-media");
