// The translations of the till's own texts: one module a language, named by its code, with the table as
// its default export. Each is fetched only by a page that runs in that language.
import type { TextCatalogue } from "#core";

/** Loaders by path, such as "./de.ts". */
export const tillCatalogues = import.meta.glob<TextCatalogue>("./??.ts", { import: "default" });
