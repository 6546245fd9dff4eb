// A small card of news that pushes nothing away. It stands in the screen's room for notices, if there is one, and else
// floats; those of one place stack up.
import { type Accessor, createSignal, type JSX } from "solid-js";
import { Portal } from "solid-js/web";
import { entryOf } from "#core";
import { hostOf, type Layer, onLayer } from "./layers.ts";
import { keepPlace, noticeRoom } from "./notice-room.tsx";
import { screenTheme } from "./screen-theme.ts";
import { createTimer } from "./timer.ts";
import "./styles/floating-banner.css";

/** What head office does to the till shows at the bottom centre, over every dialog, and in no room. */
const layerOfPlace = {
  top: "banner",
  corner: "banner",
  bottom: "headOfficeBanner",
} satisfies Record<string, Layer>;

type Place = keyof typeof layerOfPlace;

const stacks = new Map<Place, HTMLElement>();

function stackAt(place: Place): HTMLElement {
  return entryOf(stacks, place, () => {
    const stack = document.createElement("div");
    stack.className = `floating floating-${place}`;
    stack.style.zIndex = String(onLayer(layerOfPlace[place])["z-index"]);
    return hostOf(layerOfPlace[place]).appendChild(stack);
  });
}

export interface FloatingBannerProps {
  place: Place;
  /** Its colour. */
  tone?: "warn" | "bad";
  /** "alert" is announced at once. */
  role?: "status" | "alert";
  /** Somebody waits for an answer, so it stands before all others. */
  awaited?: boolean;
  /** Without a button, it may take what room others leave. */
  wide?: boolean;
  class?: string;
  /** A `<p>`, in which `<small>` is a second line, and then its buttons. */
  children: JSX.Element;
}

function rank({ awaited, role }: FloatingBannerProps): number {
  if (awaited) return 0;
  return role === "alert" ? 1 : 2;
}

export function FloatingBanner(props: FloatingBannerProps) {
  const room = () => (props.place === "bottom" ? undefined : noticeRoom());
  function attach(card: HTMLElement): void {
    card.classList.toggle("awaited", props.awaited === true);
    card.classList.toggle("wide", props.wide === true);
    if (room()) keepPlace(card, rank(props));
  }
  return (
    <Portal mount={room() ?? stackAt(props.place)} ref={attach}>
      <div
        class={`floating-banner ${props.tone ?? ""} ${props.class ?? ""}`}
        role={props.role ?? "status"}
        data-theme={screenTheme()}
      >
        {props.children}
      </div>
    </Portal>
  );
}

interface TimedNote {
  text: Accessor<string | undefined>;
  /** Replaces the note that is showing, and starts the time afresh. */
  show(text: string): void;
}

export function createTimedNote(lifetimeMs: number): TimedNote {
  const [text, setText] = createSignal<string>();
  const timer = createTimer();
  return {
    text,
    show(note) {
      setText(note);
      timer.after(lifetimeMs, () => setText(undefined));
    },
  };
}
