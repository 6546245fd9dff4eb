// Tells a scanner from a person: both type and press Enter, but only a scanner types this fast.

const fastGapMs = 80;
const shortestCode = 3;

interface KeyBurst {
  /** Takes one key press; gives the code when it is the Enter that ends a scan. */
  press(key: string, at: number): string | undefined;
  /** Whether the last character may be a scan's first. */
  justBegun(): boolean;
  forget(): void;
}

export function createKeyBurst(): KeyBurst {
  let text = "";
  let fastKeys = 0;
  let previousAt = Number.NEGATIVE_INFINITY;

  function forget(): void {
    text = "";
    fastKeys = 0;
  }

  function finish(): string | undefined {
    const isScan = text.length >= shortestCode && fastKeys >= Math.max(2, text.length - 2);
    const code = isScan ? text : undefined;
    forget();
    return code;
  }

  function press(key: string, at: number): string | undefined {
    const fast = at - previousAt <= fastGapMs;
    previousAt = at;
    if (key === "Enter") return finish();
    if (key.length === 1) {
      if (fast) fastKeys++;
      else forget();
      text += key;
    }
    return undefined;
  }

  return { press, forget, justBegun: () => text.length === 1 };
}
