// The field of dense forms: it carries its label, and so its unit, inside its frame.
import { splitProps } from "solid-js";
import { Field, type FieldProps } from "./fields.tsx";
import "./styles/entry.css";

export interface EntryLook {
  small?: boolean;
  /** Still needed before the next step. */
  owed?: boolean;
  class?: string;
}

export interface EntryProps extends FieldProps, EntryLook {
  /** What it holds cannot be used. */
  invalid?: boolean;
}

export function entryClass(look: EntryLook & { invalid?: boolean; disabled?: boolean }): string {
  const states = [look.small && "entry-sm", look.owed && "entry-owed", look.invalid && "entry-invalid"];
  return ["entry", ...states, look.disabled && "entry-off", look.class].filter(Boolean).join(" ");
}

export function Entry(props: EntryProps) {
  const [, field] = splitProps(props, ["small", "owed", "invalid", "class"]);
  return <Field {...field} class={entryClass(props)} aria-invalid={props.invalid || undefined} />;
}
