/** Aborts the request after `ms`. */
export async function within<T>(ms: number, request: (signal: AbortSignal) => Promise<T>): Promise<T> {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), ms);
  try {
    // Without this `await`, `finally` would clear the timer while the request is still pending.
    return await request(controller.signal);
  } finally {
    clearTimeout(timer);
  }
}
