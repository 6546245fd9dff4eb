// A sheet for work that takes a while: its head and foot stay, and each pane scrolls by itself.
// On narrow screens the panes follow one another and scroll as one.
import { Index, type JSX, Show, splitProps } from "solid-js";
import { ScrollArea } from "./scroll-area.tsx";
import { Sheet, type SheetProps } from "./sheet.tsx";
import "./styles/desk.css";

export interface DeskSheetProps extends Omit<SheetProps, "wide"> {
  /** Where the narrow one of two `Pane`s stands. Left out: the body is one plain area. */
  side?: "start" | "end" | "top";
  /** Where a task of several views stands, counted from 1. */
  step?: { at: number; of: number };
}

export function DeskSheet(props: DeskSheetProps) {
  const [own, sheet] = splitProps(props, ["side", "step", "besideTitle", "class", "bodyClass", "holdsWork"]);
  return (
    <Sheet
      {...sheet}
      wide
      class={`sheet-desk ${own.class ?? ""}`}
      bodyClass={`${own.side ? `panes panes-${own.side}` : ""} ${own.bodyClass ?? ""}`}
      // Counts are also made with buttons and scanners, which type into no field.
      holdsWork={own.holdsWork ?? true}
      besideTitle={
        <Show when={own.step} fallback={own.besideTitle}>
          {(step) => <Steps at={step().at} of={step().of} />}
        </Show>
      }
    />
  );
}

function Steps(props: { at: number; of: number }) {
  return (
    <ol class="steps" aria-hidden="true">
      <Index each={Array.from({ length: props.of })}>
        {(_, index) => <li classList={{ done: index + 1 < props.at, now: index + 1 === props.at }} />}
      </Index>
    </ol>
  );
}

export interface PaneProps {
  /** "side": sunk, for what explains or sums up. "list": no margins, for a `DataTable` or a `Tally`. */
  kind?: "side" | "list";
  class?: string;
  children: JSX.Element;
}

export function Pane(props: PaneProps) {
  return (
    <ScrollArea class={`pane ${props.kind ? `pane-${props.kind}` : ""} ${props.class ?? ""}`}>
      {props.children}
    </ScrollArea>
  );
}
