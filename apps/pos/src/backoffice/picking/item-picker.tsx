// UNBUILT
import type { JSX } from "solid-js";

export interface StockItemPickerProps {
  exclude: readonly string[];
  onAdd: (code: string) => void;
}

export function StockItemPicker(_props: StockItemPickerProps): JSX.Element {
  return null;
}
