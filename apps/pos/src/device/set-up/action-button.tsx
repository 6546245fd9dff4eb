// A button of a set-up dialog. All are disabled while one action runs, and that one's says what it is doing.
import { Button, type ButtonProps } from "#ui/button.tsx";
import type { SetUpSession } from "./set-up-session.ts";

export interface ActionButtonProps extends Pick<ButtonProps, "nextStep" | "tone" | "size" | "disabled"> {
  session: SetUpSession;
  /** Tells it from the dialog's other actions. */
  name: string;
  label: string;
  runningLabel: string;
  action: () => Promise<unknown>;
}

export function ActionButton(props: ActionButtonProps) {
  const { running, act } = props.session;
  return (
    <Button
      nextStep={props.nextStep}
      tone={props.tone}
      size={props.size}
      disabled={props.disabled || running() !== undefined}
      onPress={() => act(props.name, props.action)}
    >
      {running() === props.name ? props.runningLabel : props.label}
    </Button>
  );
}
