// Old web views know `gap` in grids but ignore it in flex boxes, which no feature query can tell apart.

export function markMissingFlexGap(): void {
  try {
    const box = document.createElement("div");
    box.style.cssText = "display:flex;flex-direction:column;row-gap:1px;position:absolute;visibility:hidden";
    box.append(document.createElement("div"), document.createElement("div"));
    document.body.append(box);
    if (box.scrollHeight !== 1) document.documentElement.classList.add("no-flexgap");
    box.remove();
  } catch (error) {
    console.warn("The layout probe failed", error);
  }
}
