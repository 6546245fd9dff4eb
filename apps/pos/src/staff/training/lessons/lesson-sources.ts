// Where a lesson's video and document come from.
import { ownEntry, type TrainingCourse } from "#core";
import { defaultCloud } from "#native/build-settings.ts";

const youTubeLink =
  /^https:\/\/(?:www\.)?(?:youtube\.com\/(?:watch\?(?:[^#]*&)?v=|embed\/|shorts\/)|youtu\.be\/)([\w-]{6,20})/;
const vimeoLink = /^https:\/\/(?:www\.|player\.)?vimeo\.com\/(?:video\/)?(\d{5,12})/;

const documentTimeoutMs = 15_000;

/** Only the video's id is taken from the link, so no link can put another site into the frame. */
export function videoEmbedUrl(address: string): string | undefined {
  const youTubeId = youTubeLink.exec(address)?.[1];
  if (youTubeId) return `https://www.youtube-nocookie.com/embed/${youTubeId}?rel=0`;
  const vimeoId = vimeoLink.exec(address)?.[1];
  return vimeoId && `https://player.vimeo.com/video/${vimeoId}`;
}

/** A course may name any host, and only our own get the browser's credentials. */
function credentialsFor(address: string): RequestCredentials {
  const cloud = defaultCloud && new URL(defaultCloud.replace(/^ws/, "http"), location.href).origin;
  return new URL(address, location.href).origin === cloud ? "include" : "same-origin";
}

async function fetchDocument(address: string): Promise<string | undefined> {
  const request = new AbortController();
  const timer = setTimeout(() => request.abort(), documentTimeoutMs);
  try {
    const response = await fetch(address, { credentials: credentialsFor(address), signal: request.signal });
    // A server that does not know the path may answer with its start page.
    const isPage = response.headers.get("content-type")?.includes("text/html");
    return response.ok && !isPage ? await response.text() : undefined;
  } catch {
    return undefined;
  } finally {
    clearTimeout(timer);
  }
}

export async function fetchSopText({ media_urls }: TrainingCourse, sop: string): Promise<string> {
  for (const address of [ownEntry(media_urls, sop), `/hq/sops/${encodeURIComponent(sop)}/text`]) {
    const text = address ? await fetchDocument(address) : undefined;
    if (text !== undefined) return text;
  }
  throw new Error("offline");
}
