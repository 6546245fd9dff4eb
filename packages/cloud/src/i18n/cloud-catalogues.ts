// The translations of the texts that the cloud sends: one module a language, named by its code, with the
// table as its default export. Among keys of equal fixed length the first wins, so never sort a table.
import type { TextCatalogue } from "#core";

/** Loaders by path, such as "./de.ts". */
export const cloudCatalogues = import.meta.glob<TextCatalogue>("./??.ts", { import: "default" });
