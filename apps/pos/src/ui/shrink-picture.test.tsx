/*
 * Runs real blobs through `shrinkPicture` and decodes what comes back.
 */
import { expect, test } from "vitest";
import { shrinkPicture } from "./shrink-picture.ts";

const limits = { longerSide: 1600, quality: 0.8 };

// 1600 / 3200 halves both sides; 1600 / 1200 is above 1, so the scale stays at 1.
test.each([
  [3200, 2400, "1600×1200"],
  [900, 1200, "900×1200"],
])("a clear picture of %i×%i becomes a white JPEG of %s", async (width, height, size) => {
  const canvas = new OffscreenCanvas(width, height);
  const context = canvas.getContext("2d");
  const shrunk = await (await fetch(await shrinkPicture(await canvas.convertToBlob(), limits))).blob();
  const bitmap = await createImageBitmap(shrunk);
  context?.drawImage(bitmap, 0, 0);
  expect([shrunk.type, `${bitmap.width}×${bitmap.height}`]).toEqual(["image/jpeg", size]);
  // Red is 255 in white and would be 0 had the clear pixels turned black.
  expect(context?.getImageData(0, 0, 1, 1).data[0]).toBe(255);
});

test("a PDF passes as it is, and a broken photo is refused", async () => {
  // The same four bytes under either type: only an `image/` type gets as far as decoding, where
  // they fail.
  const file = (type: string) => new Blob(["%PDF"], { type });
  expect(await shrinkPicture(file("application/pdf"), limits)).toBe("data:application/pdf;base64,JVBERg==");
  await expect(shrinkPicture(file("image/png"), limits)).rejects.toThrow("Not a photo");
});
