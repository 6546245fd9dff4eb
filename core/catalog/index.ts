export * from "./catalog.ts";
export { catalogIndex } from "./catalog-index.ts";
export { usableCatalog } from "./checking/usable-catalog.ts";
export * from "./floor.ts";
export * from "./hq-settings.ts";
export * from "./inventory.ts";
export * from "./signage.ts";
export * from "./training.ts";
