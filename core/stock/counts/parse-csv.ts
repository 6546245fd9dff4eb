// CSV as spreadsheets save it, with commas, semicolons or tabs. It is lenient: a quote counts only at
// the start of a field, so 12" base needs no escaping.

function delimiterOf(text: string): string {
  const [firstLine = ""] = text.split("\n", 1);
  const count = (character: string) => firstLine.split(character).length - 1;
  if (count("\t") > count(",") && count("\t") >= count(";")) return "\t";
  return count(";") > count(",") ? ";" : ",";
}

/** Without the rows that are all blank. */
export function parseCsv(source: string | null | undefined): string[][] {
  const text = (source ?? "").replace(/^\uFEFF/, "");
  const delimiter = delimiterOf(text);
  const rows: string[][] = [];
  let row: string[] = [];
  let field = "";
  let quoted = false;

  for (let index = 0; index < text.length; index++) {
    const character = text.charAt(index);
    if (quoted) {
      if (character !== '"') field += character;
      else if (text.charAt(index + 1) === '"') field += text.charAt(++index);
      else quoted = false;
    } else if (character === '"' && field === "") {
      quoted = true;
    } else if (character === delimiter) {
      row.push(field);
      field = "";
    } else if (character === "\n" || character === "\r") {
      // The line feed after a carriage return makes a blank row, which goes with all the others.
      rows.push([...row, field]);
      row = [];
      field = "";
    } else {
      field += character;
    }
  }
  rows.push([...row, field]);
  return rows.filter((cells) => cells.some((cell) => cell.trim() !== ""));
}
