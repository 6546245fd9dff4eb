// UNBUILT
import type { JSX } from "solid-js";
import type { FormProps } from "../forms/office-run.ts";

export function ReturnToSupplier(_props: FormProps): JSX.Element {
  return null;
}
