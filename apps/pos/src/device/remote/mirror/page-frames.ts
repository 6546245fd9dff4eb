// Turns the page into frames: a full one, then deltas. Between frames it only notes where something changed,
// and reads the page when the frame is built, so a burst of changes costs one frame.
import { entryOf, type MirrorChange, type MirrorFrame } from "#core";
import { filterAttribute, isKeyPress, textOf } from "./masks.ts";
import { SentNodes } from "./sent-nodes.ts";

function nothingChanged() {
  return {
    styles: false,
    childLists: new Set<Node>(),
    attributes: new Map<Element, Set<string>>(),
    texts: new Set<Text>(),
    scrolled: new Set<Element | Document>(),
  };
}

function rulesOf(sheet: CSSStyleSheet): string[] {
  try {
    return Array.from(sheet.cssRules, (rule) => rule.cssText);
  } catch {
    // A sheet from another origin cannot be read.
    return [];
  }
}

/** In any other order, a parent and child that have swapped places would for a moment contain each other. */
function topDown(nodes: Set<Node>): Node[] {
  const depthOf = (node: Node): number => (node.parentNode ? depthOf(node.parentNode) + 1 : 0);
  return [...nodes].sort((a, b) => depthOf(a) - depthOf(b));
}

function attributeChanges(element: Element, names: Set<string>): Record<string, string | null> {
  const changes: Record<string, string | null> = {};
  for (const name of names) {
    if (isKeyPress(element, name)) continue;
    const value = element.getAttribute(name);
    const filtered = value === null ? null : filterAttribute(element, name, value);
    if (filtered !== undefined) changes[name] = filtered;
  }
  return changes;
}

export class PageFrames {
  readonly sent = new SentNodes();
  private changed = nothingChanged();
  private size = { w: 0, h: 0 };
  private css = "";
  private sheetCount = -1;

  noteMutation({ type, target, attributeName, removedNodes }: MutationRecord): void {
    const { changed } = this;
    if (document.head.contains(target)) changed.styles = true;
    else if (type === "characterData") target instanceof Text && changed.texts.add(target);
    else if (attributeName && target instanceof Element) {
      entryOf(changed.attributes, target, () => new Set()).add(attributeName);
    } else if (target !== document.documentElement) {
      changed.childLists.add(target);
      // At once: what happens to a node outside the page goes unseen, and it may be back by the next frame.
      for (const node of removedNodes) if (!node.isConnected) this.sent.forget(node);
    }
  }

  noteScroll(target: EventTarget | null): void {
    if (target instanceof Element || target instanceof Document) this.changed.scrolled.add(target);
  }

  full(): MirrorFrame {
    this.sent.forgetAll();
    this.changed = nothingChanged();
    this.size = { w: innerWidth, h: innerHeight };
    this.readStyles();
    const root = this.sent.serialisePage();
    const scroll = this.sent.scrolledElements();
    if (scrollX || scrollY) scroll.unshift([0, scrollX, scrollY]);
    return { f: "full", ...this.size, css: this.css, root, ...(scroll.length > 0 && { scroll }) };
  }

  /** Undefined when nothing has changed. */
  delta(): MirrorFrame | undefined {
    const { sent, changed } = this;
    this.changed = nothingChanged();
    sent.beginFrame();
    const ch: MirrorChange[] = [];

    if (innerWidth !== this.size.w || innerHeight !== this.size.h) {
      this.size = { w: innerWidth, h: innerHeight };
      ch.push({ o: "size", ...this.size });
    }
    if (changed.styles || document.styleSheets.length !== this.sheetCount) {
      const before = this.css;
      this.readStyles();
      if (this.css !== before) ch.push({ o: "css", css: this.css });
    }
    for (const parent of topDown(changed.childLists)) {
      const i = sent.earlierIdOf(parent);
      if (i) ch.push({ o: "kids", i, c: sent.childListOf(parent) });
    }
    for (const [element, names] of changed.attributes) {
      const i = sent.earlierIdOf(element);
      const a = i ? attributeChanges(element, names) : {};
      if (i && Object.keys(a).length > 0) ch.push({ o: "attr", i, a });
    }
    for (const text of changed.texts) {
      const i = sent.earlierIdOf(text);
      if (i) ch.push({ o: "text", i, x: textOf(text) });
    }
    ch.push(...sent.takeValueChanges());
    for (const target of changed.scrolled) {
      const i = sent.idOf(target);
      if (target instanceof Document) ch.push({ o: "scroll", i: 0, x: scrollX, y: scrollY });
      else if (i) ch.push({ o: "scroll", i, x: target.scrollLeft, y: target.scrollTop });
    }
    return ch.length > 0 ? { f: "delta", ch } : undefined;
  }

  private readStyles(): void {
    this.sheetCount = document.styleSheets.length;
    this.css = [...document.styleSheets].flatMap(rulesOf).join("\n");
  }
}
