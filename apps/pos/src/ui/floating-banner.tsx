// A small card that floats over the screen without covering it. Those of one place stack up. A screen that has room
// for banners takes in those that can wait.
import { type Accessor, createSignal, type JSX, onCleanup } from "solid-js";
import { Portal } from "solid-js/web";
import { entryOf } from "#core";
import { hostOf, type Layer, onLayer } from "./layers.ts";
import { screenTheme } from "./screen-theme.ts";
import { createTimer } from "./timer.ts";
import "./styles/floating-banner.css";

/** What head office does to the till shows at the bottom centre, over every dialog. */
const layerOfPlace = {
  top: "banner",
  corner: "banner",
  /** On the chips of the status strip, where it covers nothing that is pressed. */
  strip: "banner",
  bottom: "headOfficeBanner",
} satisfies Record<string, Layer>;

type Place = keyof typeof layerOfPlace;

const stacks = new Map<Place, HTMLElement>();

const [bannerRoom, setBannerRoom] = createSignal<HTMLElement>();

/** For the life of the calling screen, the cards of the corner stand in this element. */
export function offerBannerRoom(element: HTMLElement): void {
  setBannerRoom(element);
  onCleanup(() => setBannerRoom((room) => (room === element ? undefined : room)));
}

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
  /** The colour of its frame. */
  tone?: "warn" | "bad";
  /** "alert" is announced at once. */
  role?: "status" | "alert";
  class?: string;
  /** A `<p>`, in which `<small>` is a second line, and then its buttons. */
  children: JSX.Element;
}

export function FloatingBanner(props: FloatingBannerProps) {
  return (
    <Portal mount={(props.place === "corner" && bannerRoom()) || stackAt(props.place)}>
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
