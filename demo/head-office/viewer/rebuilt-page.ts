// Rebuilds a till's page from its frames, in a document of the viewer's. A frame that names a node which
// it does not have is an error, after which the viewer asks for a full frame.
import type { MirrorChange, MirrorFrame, MirrorNode } from "#core";

export class RebuiltPage {
  private readonly nodes = new Map<number, ChildNode>();
  private readonly ids = new WeakMap<Node, number>();
  private readonly style: HTMLStyleElement;

  /** The frame's own document is the one that is filled. */
  constructor(private readonly screen: HTMLIFrameElement) {
    this.style = this.page.createElement("style");
  }

  idOf(node: Node): number | undefined {
    return this.ids.get(node);
  }

  show(frame: MirrorFrame): void {
    if (frame.f === "full") {
      this.nodes.clear();
      const root = this.build(frame.root);
      const head = this.page.createElement("head");
      head.append(this.style);
      root.insertBefore(head, root.firstChild);
      this.page.documentElement.replaceWith(root);
      this.apply({ o: "size", w: frame.w, h: frame.h });
      this.apply({ o: "css", css: frame.css });
      for (const [i, x, y] of frame.scroll ?? []) this.apply({ o: "scroll", i, x, y });
    } else {
      for (const change of frame.ch) this.apply(change);
      // Only now: within a frame, a node may leave one list before it joins another.
      for (const [id, node] of this.nodes) if (!node.isConnected) this.nodes.delete(id);
    }
  }

  private get page(): Document {
    const page = this.screen.contentDocument;
    if (!page) throw new Error("The viewer's frame is not in a page");
    return page;
  }

  private node<T extends ChildNode = Element>(id: number): T {
    const node = this.nodes.get(id);
    if (!node) throw new Error(`The viewer has no node ${id}`);
    // The frames say what kind a node is; `instanceof` does not reach into another document.
    return node as T;
  }

  private build(record: MirrorNode): ChildNode {
    const namespace = "s" in record ? "http://www.w3.org/2000/svg" : "http://www.w3.org/1999/xhtml";
    const node =
      "x" in record ? this.page.createTextNode(record.x) : this.page.createElementNS(namespace, record.n);
    const { i } = record;
    this.nodes.set(i, node);
    this.ids.set(node, i);
    if ("x" in record) return node;
    this.apply({ o: "attr", i, a: record.a ?? {} });
    this.apply({ o: "kids", i, c: record.c ?? [] });
    if (record.v !== undefined) this.apply({ o: "val", i, v: record.v, k: record.k });
    return node;
  }

  private apply(change: MirrorChange): void {
    switch (change.o) {
      case "size":
        Object.assign(this.screen, { width: change.w, height: change.h });
        break;
      case "css":
        this.style.textContent = change.css;
        break;
      case "kids":
        setChildren(
          this.node(change.i),
          change.c.map((child) => (typeof child === "number" ? this.node(child) : this.build(child))),
        );
        break;
      case "attr":
        for (const [name, value] of Object.entries(change.a)) {
          if (value === null) this.node(change.i).removeAttribute(name);
          else this.node(change.i).setAttribute(name, value);
        }
        break;
      case "text":
        this.node<Text>(change.i).data = change.x;
        break;
      case "val": {
        const field = this.node<HTMLInputElement>(change.i);
        // Setting a tick box's value would write an attribute.
        if (field.value !== change.v) field.value = change.v;
        if (change.k !== undefined) field.checked = change.k;
        break;
      }
      case "scroll":
        (change.i === 0 ? this.screen.contentWindow : this.node(change.i))?.scrollTo(change.x, change.y);
    }
  }
}

/** Leaves in place what it can: a node that is moved loses its scroll position and starts its animations again. */
function setChildren(parent: Element, children: ChildNode[]): void {
  const wanted = new Set(children);
  for (const child of [...parent.childNodes]) if (!wanted.has(child)) child.remove();
  let next = parent.firstChild;
  for (const child of children) {
    if (child === next) next = child.nextSibling;
    else parent.insertBefore(child, next);
  }
}
