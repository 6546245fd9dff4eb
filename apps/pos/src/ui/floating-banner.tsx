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

/** The screen's room for notices has space for a few, and only names the others. */
type PlaceProps = { place: "bottom" } | { place: Exclude<Place, "bottom">; name: string };

export type Urgency =
  /** Nothing can be sold before it is done. */
  | "selling"
  /** Somebody waits for an answer. */
  | "awaited";

export type FloatingBannerProps = PlaceProps & {
  /** Its colour. */
  tone?: "warn" | "bad";
  /** "alert" is announced at once. */
  role?: "status" | "alert";
  /** Puts it before all others. */
  urgency?: Urgency;
  /** For a long text: it takes what room others leave, and its buttons stand first. */
  wide?: boolean;
  class?: string;
  /** A `<p class="whole-lines">`, in which `<small>` is a second line, and then its buttons. */
  children: JSX.Element;
};

function rank({ urgency, role }: FloatingBannerProps): number {
  if (urgency) return urgency === "selling" ? 0 : 1;
  return role === "alert" ? 2 : 3;
}

export function FloatingBanner(props: FloatingBannerProps) {
  const room = () => (props.place === "bottom" ? undefined : noticeRoom());
  function attach(card: HTMLElement): void {
    card.classList.toggle("awaited", props.urgency === "awaited");
    card.classList.toggle("wide", props.wide === true);
    if (room() && props.place !== "bottom") keepPlace(card, rank(props), () => props.name);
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
