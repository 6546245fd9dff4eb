// Animates a ticket that leaves. A copy of it is what moves, so that the others close up at once and no tap
// has to wait. The copy has only the head: items would lie over the next ticket's.
import { onCleanup } from "solid-js";

export function leaveUpwards(ticket: HTMLElement): void {
  onCleanup(() => {
    const screen = ticket.closest(".kds");
    const head = ticket.querySelector(".kds-top");
    const column = ticket.closest(".kds-scroll")?.getBoundingClientRect();
    const { top, left, width, height, bottom } = ticket.getBoundingClientRect();
    if (!screen || !head || !column || top < column.top || bottom > column.bottom) return;

    const picture = document.createElement("div");
    picture.className = `${ticket.className.replace("kds-ticket", "")} kds-leaving`;
    picture.setAttribute("aria-hidden", "true");
    picture.append(head.cloneNode(true));
    Object.assign(picture.style, {
      top: `${top}px`,
      left: `${left}px`,
      width: `${width}px`,
      height: `${height}px`,
    });
    picture.addEventListener("animationend", () => picture.remove());
    // Later, or each of several tickets that leave together would lay the page out again.
    queueMicrotask(() => screen.append(picture));
  });
}
