// The sheet of a form that takes stock somewhere: a side pane, the lines, and one button that sends them.
import type { JSX } from "solid-js";
import { Button } from "#ui/button.tsx";
import { ViewSheet } from "../forms/view-sheet.tsx";

export function MovementSheet(props: {
  title: string;
  onClose: () => void;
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
      side="start"
      footer={
        <Button tone="primary" size="large" disabled={!props.ready} onPress={props.onSubmit}>
          {props.submitLabel}
        </Button>
      }
    >
      {props.children}
    </ViewSheet>
  );
}
