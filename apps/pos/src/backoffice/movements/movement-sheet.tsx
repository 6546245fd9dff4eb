// The sheet of a form that takes stock somewhere: a side pane, the lines, and one button that sends them.
import type { JSX } from "solid-js";
import { Button } from "#ui/button.tsx";
import type { DeskSheetProps } from "#ui/desk-sheet.tsx";
import { ViewSheet } from "../forms/view-sheet.tsx";

export function MovementSheet(props: {
  title: string;
  onClose: () => void;
  /** Where the side pane stands: at the start when left out. */
  side?: DeskSheetProps["side"];
  class?: string;
  submitLabel: string;
  ready: boolean;
  onSubmit: () => Promise<void>;
  /** The two panes. */
  children: JSX.Element;
}) {
  return (
    <ViewSheet
      title={props.title}
      onClose={props.onClose}
      side={props.side ?? "start"}
      class={props.class}
      footer={
        <Button nextStep size="large" disabled={!props.ready} onPress={props.onSubmit}>
          {props.submitLabel}
        </Button>
      }
    >
      {props.children}
    </ViewSheet>
  );
}
