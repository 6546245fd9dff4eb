// The nodes that the viewer has, and the ids by which it knows them. An id is never given twice.
import type { MirrorChange, MirrorElement, MirrorNode } from "#core";
import { filterAttribute, isUnsent, svgNamespace, textOf, valueRecordOf } from "./masks.ts";

export class SentNodes {
  private lastId = 0;
  private readonly ids = new Map<Node, number>();
  private readonly nodes = new Map<number, Node>();
  /** Each field's value record as it was last sent, in JSON. */
  private readonly values = new Map<Element, string>();
  /** Sent whole in the frame that is being built, which so has nothing to add about them. */
  private readonly fresh = new Set<Node>();

  beginFrame(): void {
    this.fresh.clear();
  }

  elementOf(id: number): Element | undefined {
    const node = this.nodes.get(id);
    return node instanceof Element && node.isConnected ? node : undefined;
  }

  idOf(node: Node): number | undefined {
    return this.ids.get(node);
  }

  /** The id of a node that an earlier frame brought, and that is still in the page. */
  earlierIdOf(node: Node): number | undefined {
    return this.fresh.has(node) || !node.isConnected ? undefined : this.ids.get(node);
  }

  /** The document element, with the body as its only child. */
  serialisePage(): MirrorElement {
    return this.serialiseElement(document.documentElement, [document.body]);
  }

  /** Children that the viewer has stand as their ids. */
  childListOf(parent: Node): (number | MirrorNode)[] {
    return [...parent.childNodes].flatMap((child) => this.earlierIdOf(child) ?? this.serialise(child) ?? []);
  }

  /** Asks every field, because a script changes a value without any event. */
  takeValueChanges(): MirrorChange[] {
    const changes: MirrorChange[] = [];
    for (const [field, sent] of this.values) {
      const i = this.earlierIdOf(field);
      const value = valueRecordOf(field);
      if (!i || !value || JSON.stringify(value) === sent) continue;
      this.values.set(field, JSON.stringify(value));
      changes.push({ o: "val", i, ...value });
    }
    return changes;
  }

  scrolledElements(): [i: number, x: number, y: number][] {
    return [...this.ids].flatMap<[number, number, number]>(([node, i]) =>
      node instanceof Element && node !== document.scrollingElement && (node.scrollLeft || node.scrollTop)
        ? [[i, node.scrollLeft, node.scrollTop]]
        : [],
    );
  }

  /** With everything under it. */
  forget(node: Node): void {
    this.nodes.delete(this.ids.get(node) ?? 0);
    this.ids.delete(node);
    if (node instanceof Element) this.values.delete(node);
    for (const child of node.childNodes) this.forget(child);
  }

  forgetAll(): void {
    for (const known of [this.ids, this.nodes, this.values, this.fresh]) known.clear();
  }

  private number(node: Node): number {
    const id = this.ids.get(node) ?? ++this.lastId;
    this.ids.set(node, id);
    this.nodes.set(id, node);
    this.fresh.add(node);
    return id;
  }

  private serialise(node: Node): MirrorNode | undefined {
    if (node instanceof Text) return { i: this.number(node), x: textOf(node) };
    if (!(node instanceof Element) || isUnsent(node)) return undefined;
    return this.serialiseElement(node, [...node.childNodes]);
  }

  private serialiseElement(element: Element, children: Node[]): MirrorElement {
    const record: MirrorElement = { i: this.number(element), n: element.localName };
    if (element.namespaceURI === svgNamespace) record.s = 1;
    for (const { name, value } of element.attributes) {
      const filtered = filterAttribute(element, name, value);
      if (filtered !== undefined) record.a = { ...record.a, [name]: filtered };
    }
    const c = children.flatMap((child) => this.serialise(child) ?? []);
    if (c.length > 0) record.c = c;
    const value = valueRecordOf(element);
    if (value) this.values.set(element, JSON.stringify(value));
    return Object.assign(record, value);
  }
}
