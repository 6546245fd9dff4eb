// What a receipt printer makes of an ePOS-Print document, as lines of plain text. Like the real one, it prints
// nothing of a document that it cannot read.

export const paperWidth = 42;

const envelope =
  /^<\?xml [^>]+\?><s:Envelope [^>]+><s:Body><epos-print xmlns="[^"]+\/schemas\/2011\/03\/epos-print">(.*)<\/epos-print><\/s:Body><\/s:Envelope>$/s;
const element = /<(text|symbol|feed|cut)((?: \w+="\w+")*)(?:\/>|>((?:[^<&\p{Cc}]|&#?\w+;|\s)*)<\/\1>)/guy;
const entities: Record<string, string> = { amp: "&", lt: "<", gt: ">", quot: '"', "#39": "'", "#10": "\n" };

/** Undefined for a document that is not well made. */
export function paperOf(document: string): string[] | undefined {
  const body = envelope.exec(document)?.[1];
  if (body === undefined || body.replace(element, "") !== "") return undefined;
  const lines: string[] = [];
  const style: Record<string, string> = {};

  function print(text: string): void {
    const size = style.dw === "true" ? 2 : Number(style.width ?? 1);
    const room = paperWidth / size;
    for (const piece of text.match(new RegExp(`.{1,${room}}`, "gu")) ?? [""]) {
      const wide = [...piece].join(" ".repeat(size - 1));
      const line = style.reverse === "true" ? wide.replace(/^ +| +$/g, "█") : wide;
      lines.push(style.align === "center" ? line.padStart((paperWidth + line.length) / 2).trimEnd() : line);
    }
  }

  for (const [, name, attributes = "", escaped = ""] of body.matchAll(element)) {
    const settings = Object.fromEntries(
      [...attributes.matchAll(/(\w+)="(\w+)"/g)].map(([, ...pair]) => pair),
    );
    const text = escaped.replace(/&(#?\w+);/g, (whole, entity) => entities[entity] ?? whole);
    if (name === "symbol") print(`[QR ${text}]`);
    if (name !== "text") continue;
    Object.assign(style, settings);
    for (const line of text.split("\n").slice(0, -1)) print(line);
  }
  return lines;
}
