/*
 * Checks in a real page how scans reach the till, from a keyboard-like scanner and from the
 * camera. The first test sends key events through the window listener to a focused field, and
 * records the codes reported, the field's last value and whether Enter got through. The camera
 * tests replace the platform's detector and `getUserMedia`, then render `CameraScanner` and wait
 * for its effects. Both replacements are page-wide, so they are undone after each test.
 */
import { afterEach, expect, test, vi } from "vitest";
import { render } from "vitest-browser-solid";
import { CameraScanner } from "./camera-scanner.tsx";
import { onScannerInput } from "./scanner-input.ts";

afterEach(() => {
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

// Under a sheet the only detector is disabled, so eight digits are taken out again and reported to
// nobody. "102" is shorter than the eight characters of a barcode, so it stays and its Enter goes
// through.
test.each([
  { where: "the screen", leaveTyping: false, scans: ["60010007"], value: "ab", enterArrives: false },
  { where: "the screen", leaveTyping: true, scans: [], value: "ab60010007", enterArrives: true },
  { where: "a sheet", leaveTyping: true, scans: [], value: "ab", enterArrives: false },
  { where: "a sheet", typed: "102", leaveTyping: true, scans: [], value: "ab102", enterArrives: true },
  {
    where: "a sheet with a detector",
    leaveTyping: true,
    scans: ["own 60010007"],
    value: "ab",
    enterArrives: false,
  },
])("into a field of $where, leaveTyping $leaveTyping", ({ where, typed, leaveTyping, ...expected }) => {
  const seen = { scans: [] as string[], value: "", enterArrives: false };
  const field = Object.assign(document.createElement("input"), { value: "ab" });
  // Putting the old value back must fire an input event too, or `seen.value` would stay at
  // "ab60010007".
  field.oninput = () => Object.assign(seen, { value: field.value });
  field.onkeydown = ({ key }) => Object.assign(seen, { enterArrives: key === "Enter" });
  render(() => {
    onScannerInput(
      (code) => seen.scans.push(code),
      () => where === "the screen",
      { leaveTyping },
    );
    // Registered last, so it is asked first, and it is enabled by default.
    if (where === "a sheet with a detector") onScannerInput((code) => seen.scans.push(`own ${code}`));
    return field;
  });

  field.focus();
  // Made beforehand: their own times count, however long the page takes over each.
  const presses = [...(typed ?? "60010007"), "Enter"].map(
    (key) => new KeyboardEvent("keydown", { key, bubbles: true }),
  );
  for (const press of presses) {
    field.dispatchEvent(press);
    // A dispatched keydown types nothing, so the character is inserted here. It comes after the
    // keydown, as in real typing, because the first keydown is when the field's old value is
    // remembered.
    if (press.key !== "Enter") document.execCommand("insertText", false, press.key);
  }
  expect(seen).toEqual(expected);
});

/** A web view with a detector that always sees the same code. */
function deviceWithDetector() {
  vi.stubGlobal(
    "BarcodeDetector",
    class {
      detect = async () => [{ rawValue: "6001" }];
    },
  );
  const canvas = document.createElement("canvas");
  const camera = canvas.captureStream();
  // A canvas stream gives a frame only once something is painted, and the video needs one to play.
  canvas.getContext("2d")?.fillRect(0, 0, 1, 1);
  return { camera, getUserMedia: vi.spyOn(navigator.mediaDevices, "getUserMedia") };
}

const status = () => document.querySelector(".camera-scanner [role=status]")?.textContent;

test("any camera will do, and a code that stays in view counts again only after a while", async () => {
  const { camera, getUserMedia } = deviceWithDetector();
  // The first request, for a back camera, fails; the second, for any camera, succeeds.
  getUserMedia.mockRejectedValueOnce(new DOMException("", "NotFoundError")).mockResolvedValue(camera);
  const times: number[] = [];
  const { unmount } = render(() => (
    <CameraScanner onScan={() => times.push(Date.now())} onClose={() => {}} />
  ));

  await expect.poll(() => times.length, { timeout: 8000 }).toBe(2);
  const [first = 0, second = 0] = times;
  // The detector is asked every 250 ms, so a code counted at each look would come far sooner.
  expect(second - first).toBeGreaterThan(1400);
  expect(status()).toBe("Scanned 6001");
  unmount();
  // Read without polling: the tracks have to stop during the unmount itself.
  expect(camera.active).toBe(false);
});

test("a camera that opens after the scanner has closed is let go", async () => {
  const { camera, getUserMedia } = deviceWithDetector();
  getUserMedia.mockResolvedValue(camera);
  // Unmounts in the same statement, before the promised camera can arrive; its tracks then meet a
  // signal that has already aborted.
  render(() => <CameraScanner onScan={() => {}} onClose={() => {}} />).unmount();
  await expect.poll(() => camera.active).toBe(false);
});

// The last column counts camera requests: a refusal is not followed by a second one, while a
// missing camera is.
test.each([
  [
    "NotAllowedError",
    "The till may not use the camera. Allow it in the device settings, or use a USB scanner.",
    1,
  ],
  ["NotFoundError", "No camera", 2],
])("a camera that fails with %s", async (name, text, requests) => {
  const { getUserMedia } = deviceWithDetector();
  getUserMedia.mockRejectedValue(new DOMException("", name));
  render(() => <CameraScanner status="Cola added" onScan={() => {}} onClose={() => {}} />);
  await expect.poll(status).toBe(text);
  expect(getUserMedia).toHaveBeenCalledTimes(requests);
});
