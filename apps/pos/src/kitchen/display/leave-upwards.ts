// A ticket that leaves is seen going. It is a picture of it that travels, so that the others close up at
// once and no tap has to wait.
import { onCleanup } from "solid-js";

export function leaveUpwards(ticket: HTMLElement): void {
  onCleanup(() => {
    const screen = ticket.closest(".kds");
    const column = ticket.closest(".kds-scroll")?.getBoundingClientRect();
    const { top, left, width, bottom } = ticket.getBoundingClientRect();
    if (!screen || !column || top < column.top || bottom > column.bottom) return;

    const picture = document.createElement("div");
    picture.className = `${ticket.className.replace("kds-ticket", "")} kds-leaving`;
    picture.setAttribute("aria-hidden", "true");
    picture.append(...ticket.cloneNode(true).childNodes);
    Object.assign(picture.style, { top: `${top}px`, left: `${left}px`, width: `${width}px` });
    picture.addEventListener("animationend", () => picture.remove());
    // Later, or each of several tickets that leave together would lay the page out again.
    queueMicrotask(() => screen.append(picture));
  });
}
