export { barcodeKey } from "./barcode-key.ts";
export * from "./catalog.ts";
export { type CatalogIndex, catalogIndex, type ProductCode } from "./catalog-index.ts";
export { usableCatalog } from "./checking/usable-catalog.ts";
export * from "./floor.ts";
export * from "./hq-settings.ts";
export * from "./inventory.ts";
export * from "./signage.ts";
export * from "./training.ts";
