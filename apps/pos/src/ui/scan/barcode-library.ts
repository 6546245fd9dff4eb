// The barcode reader for web views that have none: a large script, fetched after the first paint.
// The app serves it itself unless the build names another address; either way it must match the hash.

import type * as ZXing from "@zxing/library";
import ownAddress from "@zxing/library/umd/index.min.js?url";
import { translate } from "#core";
import { barcodeLibraryIntegrity, barcodeLibraryUrl } from "#native/build-settings.ts";

export type BarcodeLibrary = typeof ZXing;

declare global {
  interface Window {
    ZXing?: BarcodeLibrary;
  }
}

/** Of the version that package.json pins: the two change together. */
const pinnedIntegrity = "sha384-BzBxP10ZE72aitqj5UMmUsbKFliP/DZqA8Wq+BNNhlIJDGoEd1tpkMYXOg9+n6sB";

const address = barcodeLibraryUrl ?? ownAddress;
const integrity = barcodeLibraryIntegrity ?? pinnedIntegrity;

let loading: Promise<BarcodeLibrary> | undefined;

function fetchLibrary(): Promise<BarcodeLibrary> {
  return new Promise((resolve, reject) => {
    const script = document.createElement("script");
    script.src = address;
    // The development server rewrites the scripts that it serves, so its copy matches no hash.
    if (!import.meta.env.DEV || address !== ownAddress) script.integrity = integrity;
    script.crossOrigin = "anonymous";
    script.onload = () =>
      window.ZXing ? resolve(window.ZXing) : reject(new Error(translate("Scanner did not load")));
    script.onerror = () => {
      loading = undefined;
      script.remove();
      reject(
        new Error(
          translate(
            "The camera scanner needs the internet the first time. Use a USB scanner or type the code.",
          ),
        ),
      );
    };
    document.head.append(script);
  });
}

export function loadBarcodeLibrary(): Promise<BarcodeLibrary> {
  loading ??= window.ZXing ? Promise.resolve(window.ZXing) : fetchLibrary();
  return loading;
}
