// Fetches one media file whole. A large file may take any time, as long as bytes keep coming.

const stallMs = 60_000;

/** Rejects for anything but a complete file. */
export async function downloadMedia(url: string, cache: RequestCache): Promise<Blob> {
  const request = new AbortController();
  let stall: ReturnType<typeof setTimeout> | undefined;
  function expectMore(): void {
    clearTimeout(stall);
    stall = setTimeout(() => request.abort(), stallMs);
  }

  try {
    expectMore();
    const response = await fetch(url, { cache, signal: request.signal });
    const type = response.headers.get("content-type") ?? "";
    // A Wi-Fi's login page answers for every address, and with success.
    if (!response.ok || !response.body || type.startsWith("text/html")) {
      request.abort();
      throw new Error(`No media file at ${url}`);
    }
    const watched = response.body.pipeThrough(
      new TransformStream({
        transform(chunk, output) {
          expectMore();
          output.enqueue(chunk);
        },
      }),
    );
    return await new Response(watched, { headers: { "content-type": type } }).blob();
  } finally {
    clearTimeout(stall);
  }
}
