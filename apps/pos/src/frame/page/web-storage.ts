// Web storage that never throws: a web view may block it or be full, and a till must sell all the same.
// The native shell shares this file, so it imports nothing.

export interface SafeStorage {
  /** Null also when storage cannot be read. */
  read(key: string): string | null;
  /** Null removes the key. False when storage refused. */
  write(key: string, value: string | null): boolean;
  /** Undefined when there is nothing, or nothing that decodes. */
  readJson(key: string): unknown;
  writeJson(key: string, value: unknown): boolean;
}

function orElse<T>(fallback: T, attempt: () => T): T {
  try {
    return attempt();
  } catch {
    return fallback;
  }
}

// The area is named by a function because merely reading `localStorage` throws where it is blocked.
function safeStorage(area: () => Storage): SafeStorage {
  const read = (key: string) => orElse(null, () => area().getItem(key));
  const write = (key: string, value: string | null) =>
    orElse(false, () => {
      if (value === null) area().removeItem(key);
      else area().setItem(key, value);
      return true;
    });
  return {
    read,
    write,
    readJson: (key) => orElse<unknown>(undefined, () => JSON.parse(read(key) ?? "")),
    writeJson: (key, value) => write(key, JSON.stringify(value)),
  };
}

/** Outlives the page. */
export const keptStorage = safeStorage(() => localStorage);

/** Lives as long as the tab. */
export const tabStorage = safeStorage(() => sessionStorage);
