// The short list of items that a store counts each day, of which it may leave out none that is locked.
import type { Catalog } from "../../catalog/catalog.ts";
import { catalogIndex } from "../../catalog/catalog-index.ts";

/** One that was deleted or is no longer stocked is on no sheet, so it cannot be demanded. */
export function missingEssentials(catalog: Catalog, lines: readonly { code: string }[]): string[] {
  const counted = new Set(lines.map(({ code }) => code));
  return (catalog.inventory?.essential ?? []).flatMap(({ code, locked }) => {
    const item = catalogIndex(catalog).stockItems.get(code);
    return locked && item && !item.not_stocked && !counted.has(code) ? code : [];
  });
}
