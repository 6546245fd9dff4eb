// The little Markdown that lessons are written in. All text is escaped before any rule sees it, and only
// https addresses become links, so the result can go into the page as it is.

const entities: Record<string, string> = { "&": "&amp;", "<": "&lt;", ">": "&gt;", '"': "&quot;" };

function escapeHtml(text: string): string {
  return text.replace(/[&<>"]/g, (character) => entities[character] ?? character);
}

function emphasise(text: string): string {
  return text
    .replace(/\*\*([^*]+)\*\*/g, "<strong>$1</strong>")
    .replace(/__([^_]+)__/g, "<strong>$1</strong>")
    .replace(/(^|[^*\w])\*([^*\s][^*]*)\*/g, "$1<em>$2</em>")
    .replace(/(^|\W)_([^_\s][^_]*)_(?!\w)/g, "$1<em>$2</em>");
}

/** Finished code spans and links wait behind a number between two U+E000, out of the later rules' reach. */
function renderInlineMarkdown(text: string): string {
  const finished: string[] = [];
  const setAside = (html: string) => `\uE000${finished.push(html) - 1}\uE000`;
  const putBack = (html: string) => html.replace(/\uE000(\d+)\uE000/g, (_, index) => finished[index] ?? "");
  const rest = escapeHtml(text)
    .replace(/\uE000/g, "&#xE000;")
    .replace(/`([^`]+)`/g, (_, code) => setAside(`<code>${code}</code>`))
    .replace(/\[([^\]]+)\]\((https:\/\/[^)\s\uE000]+)\)/g, (_, label, address) =>
      setAside(
        `<a href="${address}" target="_blank" rel="noopener noreferrer">${putBack(emphasise(label))}</a>`,
      ),
    );
  return putBack(emphasise(rest));
}

interface Block {
  tag: "p" | "blockquote" | "ul" | "ol" | "h2" | "h3" | "h4" | "hr";
  /** A list's items, else its lines. */
  parts: string[];
}

const isList = ({ tag }: Block) => tag === "ul" || tag === "ol";
const takesMoreLines = (block: Block) => isList(block) || block.tag === "p" || block.tag === "blockquote";

/** The block that the line would make by itself. */
function blockOf(line: string): Block {
  const [, marks, heading = ""] = /^(#{1,4})\s+(.+)/.exec(line) ?? [];
  if (marks) return { tag: marks === "#" ? "h2" : marks === "##" ? "h3" : "h4", parts: [heading] };
  if (/^\s*(-{3,}|\*{3,})$/.test(line)) return { tag: "hr", parts: [] };
  const [, bullet, item] = /^\s*(?:([-*+])|\d+[.)])\s+(.*)/.exec(line) ?? [];
  if (item !== undefined) return { tag: bullet ? "ul" : "ol", parts: [item] };
  if (line.startsWith(">")) return { tag: "blockquote", parts: [line.replace(/^> ?/, "")] };
  return { tag: "p", parts: [line.trim()] };
}

function blockHtml(block: Block): string {
  const { tag, parts } = block;
  if (tag === "hr") return "<hr>";
  const content = isList(block)
    ? parts.map((item) => `<li>${renderInlineMarkdown(item)}</li>`).join("")
    : renderInlineMarkdown(parts.join(" "));
  return `<${tag}>${content}</${tag}>`;
}

export function renderMarkdown(text: string): string {
  const blocks: Block[] = [];
  let open: Block | undefined;
  for (const line of text.split(/\r\n?|\n/).map((each) => each.trimEnd())) {
    const block = blockOf(line);
    if (!line) open = undefined;
    else if (open && isList(open) && block.tag === "p" && /^\s{2}/.test(line)) {
      open.parts.push(`${open.parts.pop()} ${line.trim()}`);
    } else if (open?.tag === block.tag) open.parts.push(...block.parts);
    else {
      blocks.push(block);
      open = takesMoreLines(block) ? block : undefined;
    }
  }
  return blocks.map(blockHtml).join("\n");
}
