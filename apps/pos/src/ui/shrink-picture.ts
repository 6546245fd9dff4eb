// Makes a photo small enough to send, on the device that took it.
import { translate } from "#core";

export interface PictureLimits {
  /** In pixels. A smaller picture keeps its size. */
  longerSide: number;
  /** Of the JPEG, from 0 to 1. */
  quality: number;
}

/** A JPEG data URL. A file that is no picture, such as a PDF, comes back as it is, as a data URL too. */
export async function shrinkPicture(file: Blob, { longerSide, quality }: PictureLimits): Promise<string> {
  const original = await readDataUrl(file);
  if (!file.type.startsWith("image/")) return original;
  const picture = await decode(original);
  const scale = Math.min(1, longerSide / Math.max(picture.naturalWidth, picture.naturalHeight));
  const canvas = document.createElement("canvas");
  canvas.width = Math.max(1, Math.round(picture.naturalWidth * scale));
  canvas.height = Math.max(1, Math.round(picture.naturalHeight * scale));
  const context = canvas.getContext("2d");
  if (!context) throw new Error(translate("Could not read the file"));
  // A JPEG shows what was transparent as black, and black print would be lost in it.
  context.fillStyle = "#fff";
  context.fillRect(0, 0, canvas.width, canvas.height);
  context.drawImage(picture, 0, 0, canvas.width, canvas.height);
  return canvas.toDataURL("image/jpeg", quality);
}

function readDataUrl(file: Blob): Promise<string> {
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result));
    reader.onerror = () => reject(new Error(translate("Could not read the file")));
    reader.readAsDataURL(file);
  });
}

function decode(dataUrl: string): Promise<HTMLImageElement> {
  return new Promise((resolve, reject) => {
    const picture = new Image();
    picture.onload = () => resolve(picture);
    picture.onerror = () => reject(new Error(translate("Not a photo")));
    picture.src = dataUrl;
  });
}
