// A button of a set-up dialog. All are disabled while one action runs, and that one's says what it is doing.
import { Button, type ButtonTone } from "#ui/button.tsx";
import type { SetUpSession } from "./set-up-session.ts";

export interface ActionButtonProps {
  session: SetUpSession;
  /** Tells it from the dialog's other actions. */
  name: string;
  label: string;
  runningLabel: string;
  action: () => Promise<unknown>;
  disabled?: boolean;
  tone?: ButtonTone;
  class?: string;
}

export function ActionButton(props: ActionButtonProps) {
  const { running, act } = props.session;
  return (
    <Button
      tone={props.tone}
      class={props.class}
      disabled={props.disabled || running() !== undefined}
      onPress={() => act(props.name, props.action)}
    >
      {running() === props.name ? props.runningLabel : props.label}
    </Button>
  );
}
