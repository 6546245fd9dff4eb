// Every setting that is fixed when the app is built. No other file reads a VITE_ variable.

const text = (value: string | undefined) => value?.trim() || undefined;
const list = (value: string | undefined): readonly string[] => value?.split(/[\s,]+/).filter(Boolean) ?? [];

/** Head office's cloud, unless the device was told of another. */
export const defaultCloud = text(import.meta.env.VITE_CLOUD_URL) ?? "https://cloud.korvu.example";

/** Head office's Ed25519 public keys, in base64url, that may sign a remote wipe. Without one, none is obeyed. */
export const trustedCloudKeys = list(import.meta.env.VITE_TRUSTED_CLOUD_KEYS);

/** The Ed25519 public keys, in base64url, that may sign a web bundle. Without one, no update is looked for. */
export const otaUpdateKeys = list(import.meta.env.VITE_OTA_UPDATE_KEYS);

export const mapScriptUrl =
  text(import.meta.env.VITE_MAP_SCRIPT_URL) ?? "https://maps.googleapis.com/maps/api/js";

/** Where a pin links to when no map can be drawn. */
export const mapSearchUrl =
  text(import.meta.env.VITE_MAP_SEARCH_URL) ?? "https://www.google.com/maps/search/";

/** Another source, and its hash, for the barcode reader that the app serves itself. */
export const barcodeLibraryUrl = text(import.meta.env.VITE_BARCODE_LIBRARY_URL);
export const barcodeLibraryIntegrity = text(import.meta.env.VITE_BARCODE_LIBRARY_INTEGRITY);

/** Approves in a store without staff. Builds for stores have none. */
export const defaultManagerPin = () => text(import.meta.env.VITE_DEFAULT_MANAGER_PIN);

/** The PINs that head office gives its demo stores, cut to a store's PIN length. Without both, no hint shows. */
export const demoStorePins = {
  cashier: text(import.meta.env.VITE_DEMO_CASHIER_PIN),
  manager: text(import.meta.env.VITE_DEMO_MANAGER_PIN),
};

/** Where the mobile app serves its own start page. */
export const appStartUrl = text(import.meta.env.VITE_APP_START_URL) ?? "http://localhost/";

export const mockSigningKey = text(import.meta.env.VITE_MOCK_SIGNING_KEY) ?? "";
