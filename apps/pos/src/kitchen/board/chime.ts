// The two rising tones that call a guest to the pickup point.
import { playTone } from "#ui/audio.ts";

const bell = { peak: 0.35, fadedAt: 0.6 };

export function playReadyChime(): void {
  playTone({ ...bell, hertz: 880 });
  playTone({ ...bell, hertz: 1318.5, delay: 0.18 });
}
