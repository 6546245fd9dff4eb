// The page rests after a press, and ignores a finger that drums on. It goes by the time that events carry, so a test
// that presses again moves that time on instead of waiting. The browser's driver scrolls to what it presses, which may
// then lie where the last press was: like a finger that scrolls, it lets go of that place first.
const restMs = 330;
const ownTime = Object.getOwnPropertyDescriptor(Event.prototype, "timeStamp");
let movedOnMs = 0;

Object.defineProperty(Event.prototype, "timeStamp", {
  ...ownTime,
  get(this: Event) {
    return ownTime?.get?.call(this) + movedOnMs;
  },
});

export function restAfterPress(): void {
  movedOnMs += restMs;
  document.dispatchEvent(new PointerEvent("pointercancel"));
}
