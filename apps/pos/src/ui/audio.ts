// The page's one audio context, and its beep. Web views start sound only after a gesture, so the first
// presses wake the context: a ticket that arrives later can then be heard.

const gestures = ["pointerdown", "keydown"] as const;
let context: AudioContext | undefined;

/** Nothing where the web view has no sound. */
function audioContext(): AudioContext | undefined {
  try {
    context ??= new AudioContext();
  } catch {
    return undefined;
  }
  // A refusal leaves it suspended, and the next use asks again.
  if (context.state === "suspended") context.resume().catch(() => undefined);
  return context;
}

function wake(): void {
  if (audioContext()?.state !== "running") return;
  for (const gesture of gestures) window.removeEventListener(gesture, wake, true);
}

for (const gesture of gestures) window.addEventListener(gesture, wake, true);

/** Times in seconds: `delay` from now, `fadedAt` from the tone's start. */
interface Tone {
  hertz: number;
  peak: number;
  fadedAt: number;
  delay?: number;
}

export function playTone({ hertz, peak, fadedAt, delay = 0 }: Tone): void {
  const audio = audioContext();
  if (!audio) return;
  try {
    const start = audio.currentTime + delay;
    const tone = audio.createOscillator();
    const volume = audio.createGain();
    tone.frequency.value = hertz;
    volume.gain.setValueAtTime(0.0001, start);
    volume.gain.exponentialRampToValueAtTime(peak, start + 0.02);
    volume.gain.exponentialRampToValueAtTime(0.0001, start + fadedAt);
    tone.connect(volume).connect(audio.destination);
    tone.start(start);
    tone.stop(start + fadedAt + 0.05);
  } catch {
    // A broken speaker must not stop what the tone announces.
  }
}

export function beep(): void {
  playTone({ hertz: 880, peak: 0.25, fadedAt: 0.35 });
}
