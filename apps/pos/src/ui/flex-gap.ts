// Old web views know `gap` in grids but ignore it in flex boxes, which no feature query can tell apart.

const mark = "no-flexgap";

export function lacksFlexGap(): boolean {
  return document.documentElement.classList.contains(mark);
}

export function markMissingFlexGap(): void {
  try {
    const box = document.createElement("div");
    box.style.cssText = "display:flex;flex-direction:column;row-gap:1px;position:absolute;visibility:hidden";
    box.append(document.createElement("div"), document.createElement("div"));
    document.body.append(box);
    if (box.scrollHeight !== 1) document.documentElement.classList.add(mark);
    box.remove();
  } catch (error) {
    console.warn("The layout probe failed", error);
  }
}
