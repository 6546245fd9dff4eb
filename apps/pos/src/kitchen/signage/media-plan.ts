// Which media files a screen must fetch, which it may forget, and which releases it could play offline.
import { contentMediaFiles, dayMs, type MediaSource, type SignageConfig } from "#core";

const mediaKeepMs = 3 * dayMs;

export function isVideoMedia({ mime }: MediaSource): boolean {
  return mime.startsWith("video/");
}

/** A file that is no longer wanted stays for a while: head office may take its change back. */
export function mediaCachePlan(
  entries: readonly { file: string; used_at: number }[],
  wanted: readonly string[],
  now: number,
  keepMs = mediaKeepMs,
): { fetch: string[]; drop: string[] } {
  const stored = new Set(entries.map(({ file }) => file));
  const unused = entries.filter(({ file, used_at }) => !wanted.includes(file) && now - used_at > keepMs);
  return { fetch: wanted.filter((file) => !stored.has(file)), drop: unused.map(({ file }) => file) };
}

export function readyReleases(config: SignageConfig | undefined, cached: ReadonlySet<string>): string[] {
  const ready = [config ?? {}, ...(config?.scheduled ?? [])].flatMap(({ release, content }) =>
    release?.id && contentMediaFiles(content).every((file) => cached.has(file)) ? [release.id] : [],
  );
  return [...new Set(ready)];
}
