// Fields for quantities and amounts. They keep the text as it is typed ("1," on the way to "1,5") and
// write it anew only when their value is changed from outside.
import { batch, createEffect, createSignal, splitProps } from "solid-js";
import { centsToRandText, quantityToText, typedCents, typedQuantity, unitWord } from "#core";
import { Entry, type EntryProps } from "./entry.tsx";

export interface NumericProps extends Omit<EntryProps, "value" | "onText" | "min" | "max" | "type"> {
  value: number | undefined;
  /** Nothing for a blank text. NaN for one that is unreadable or out of bounds, which the field marks. */
  onValue: (value: number | undefined) => void;
  /** 0 when left out. */
  min?: number;
  max?: number;
}

export interface NumberFieldProps extends NumericProps {
  /** What it counts, in pieces when left out: "1,250" is a quantity in kg only. It stays in sight, in the label. */
  unit?: string;
  whole?: boolean;
  /** Shows a value of 0, which is otherwise an empty field. */
  showZero?: boolean;
}

function labelWithUnit(label = "", unit = ""): string {
  const word = unitWord(unit);
  const named = `(${word})`;
  if (!unit || label.includes(named)) return label;
  return label ? `${label} ${named}` : word;
}

export function NumberField(props: NumberFieldProps) {
  const [own, field] = splitProps(props, ["label", "unit", "whole", "showZero"]);

  function read(text: string): number | undefined {
    const value = typedQuantity(text, own.unit);
    return own.whole && value !== undefined && !Number.isInteger(value) ? Number.NaN : value;
  }
  const write = (value: number) => (value === 0 && !own.showZero ? "" : quantityToText(value, own.unit));

  return (
    <NumericEntry
      inputMode={own.whole ? "numeric" : "decimal"}
      {...field}
      label={labelWithUnit(own.label, own.unit)}
      read={read}
      write={write}
    />
  );
}

/** Typed in whole currency; its value and its bounds are cents. */
export function MoneyField(props: NumericProps) {
  return <NumericEntry inputMode="decimal" {...props} read={typedCents} write={centsToRandText} />;
}

interface Notation {
  read: (text: string) => number | undefined;
  write: (value: number) => string;
}

function NumericEntry(props: NumericProps & Notation) {
  const [own, entry] = splitProps(props, [
    "value",
    "onValue",
    "min",
    "max",
    "read",
    "write",
    "class",
    "invalid",
  ]);
  const textOf = (value: number | undefined) =>
    value === undefined || Number.isNaN(value) ? "" : own.write(value);
  const [text, setText] = createSignal(textOf(own.value));
  const [unreadable, setUnreadable] = createSignal(false);
  let known = own.value;
  /** Meanwhile, a new value is what the owner makes of the text: it may take NaN as 0. */
  let typing = false;

  function type(typed: string): void {
    const read = own.read(typed);
    const outside =
      read !== undefined && (read < (own.min ?? 0) || read > (own.max ?? Number.MAX_SAFE_INTEGER));
    const value = outside ? Number.NaN : read;
    typing = true;
    batch(() => {
      setText(typed);
      setUnreadable(Number.isNaN(value));
      own.onValue(value);
    });
    typing = false;
  }

  createEffect(() => {
    if (Object.is(own.value, known)) return;
    known = own.value;
    if (typing) return;
    setText(textOf(known));
    setUnreadable(false);
  });

  return (
    <Entry
      {...entry}
      class={`entry-num ${own.class ?? ""}`}
      invalid={own.invalid || unreadable() || Number.isNaN(own.value)}
      value={text()}
      onText={type}
    />
  );
}
