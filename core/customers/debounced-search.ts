// A search that runs while somebody types: it waits for a pause, and only the latest text is answered.

interface DebouncedSearch {
  push(text: string): void;
  cancel(): void;
}

export function longEnoughQuery(text: string, minimum = 3): boolean {
  return text.replace(/\s/g, "").length >= minimum;
}

/** A failed search delivers nothing: the next keystroke asks again. */
export function debouncedSearch<Result>(
  search: (text: string, signal: AbortSignal) => Promise<Result>,
  deliver: (text: string, result: Result) => void,
  delay = 300,
): DebouncedSearch {
  let pending: { timer: ReturnType<typeof setTimeout>; request: AbortController } | undefined;

  async function run(text: string, signal: AbortSignal): Promise<void> {
    const [answer] = await Promise.allSettled([search(text, signal)]);
    if (answer.status === "fulfilled" && !signal.aborted) deliver(text, answer.value);
  }

  function cancel(): void {
    if (!pending) return;
    clearTimeout(pending.timer);
    pending.request.abort();
    pending = undefined;
  }

  function push(text: string): void {
    cancel();
    const request = new AbortController();
    pending = { request, timer: setTimeout(() => run(text, request.signal), delay) };
  }

  return { push, cancel };
}
