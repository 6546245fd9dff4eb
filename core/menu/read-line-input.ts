// Reads a `line` that a screen or a delivery platform sends. Only the form is checked here; whether the menu
// allows the choices is for `buildItem` to say. A null field counts as absent.
import { type Kind, listOf, number, object, text0 } from "../events/field-kinds.ts";
import { omitAbsent, type UnknownRecord } from "../values/records.ts";
import type { LineInput, OptionPick } from "./line-item.ts";
import { MenuError } from "./menu-error.ts";
import { wholeCentsText } from "./open-price.ts";

function field<T>(record: UnknownRecord, name: string, kind: Kind<T>, refusal?: string): T | undefined {
  const value = record[name] ?? undefined;
  if (value === undefined || kind(value)) return value;
  throw new MenuError(refusal ?? `The line's ${name} is not valid`);
}

function readPick(pick: UnknownRecord): OptionPick {
  return omitAbsent({
    group: field(pick, "group", text0) ?? "",
    option: field(pick, "option", text0) ?? "",
    qty: field(pick, "qty", number),
  });
}

function readChoices(line: UnknownRecord): LineInput {
  return omitAbsent<LineInput>({
    sku: field(line, "sku", text0) ?? "",
    size: field(line, "size", text0),
    base: field(line, "base", text0),
    halves: field(line, "halves", listOf(text0)),
    add: field(line, "add", listOf(text0)),
    remove: field(line, "remove", listOf(text0)),
    mods: field(line, "mods", listOf(object))?.map(readPick),
    price: line.price === null ? null : field(line, "price", number, wholeCentsText),
  });
}

function readSlot(slot: UnknownRecord): LineInput {
  // Refused before it is read, so that no depth of nesting can overflow the stack.
  if (slot.deal) throw new MenuError("A deal cannot hold another deal");
  return readChoices(slot);
}

export function readLineInput(line: unknown): LineInput {
  if (!object(line)) throw new MenuError("The line is not valid");
  const qty = field(line, "qty", number, "Quantity must be 1–99");
  const deal = field(line, "deal", object);
  if (!deal) return omitAbsent({ ...readChoices(line), qty });

  const id = field(deal, "id", text0) ?? "";
  const slots = (field(deal, "slots", listOf(object)) ?? []).map(readSlot);
  return omitAbsent({ sku: id, deal: { id, slots }, qty });
}
