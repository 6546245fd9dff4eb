// UNBUILT
import type { JSX } from "solid-js";

export interface CountToolsProps {
  location?: string;
  onScan: (code: string, qty: number, pack?: string) => void;
  onImport: (lines: readonly { code: string; qty: number }[]) => void;
}

export function CountTools(_props: CountToolsProps): JSX.Element {
  return null;
}
