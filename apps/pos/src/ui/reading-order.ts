// Marks the direction of names and figures in each text as it reaches the page, so that whoever joins a text need not
// think of it. What stands beside a name in an element of its own is another text: there the name goes into a <bdi>.
import { type Direction, withDirectionMarks } from "#core";

export function markTexts(root: Node, direction: Direction): void {
  const texts = document.createTreeWalker(root, NodeFilter.SHOW_TEXT);
  let node: Node | null = root.nodeType === Node.TEXT_NODE ? root : texts.nextNode();
  for (; node; node = texts.nextNode()) {
    const text = node.nodeValue ?? "";
    const marked = withDirectionMarks(text, direction);
    if (marked !== text && !node.parentElement?.closest("script, style")) node.nodeValue = marked;
  }
}

/** For all that is drawn there from now on: before the next frame, so nobody sees a text without its marks. */
export function keepReadingOrder(root: Node, direction: Direction): void {
  const observer = new MutationObserver((mutations) => {
    for (const { type, target, addedNodes } of mutations) {
      if (type === "characterData") markTexts(target, direction);
      else for (const node of addedNodes) markTexts(node, direction);
    }
    // Its own changes.
    observer.takeRecords();
  });
  observer.observe(root, { subtree: true, childList: true, characterData: true });
}
