// A button that asks for files. It empties itself, so that the same file can be picked again after a failure.
import { createSignal, splitProps } from "solid-js";
import { Button, type ButtonProps } from "./button.tsx";
import { withErrorToast } from "./toasts.tsx";

export interface FileButtonProps extends Omit<ButtonProps, "onPress" | "onLongPress"> {
  accept: string;
  multiple?: boolean;
  /** Asks for the rear camera, where there is one. */
  camera?: boolean;
  /** The button is busy until a promise given here settles, and its failure shows as a toast. */
  onFiles: (files: [File, ...File[]]) => unknown;
}

export function FileButton(props: FileButtonProps) {
  const [own, button] = splitProps(props, ["accept", "multiple", "camera", "onFiles", "busy"]);
  const [pending, setPending] = createSignal(false);
  let input: HTMLInputElement | undefined;

  async function take(picker: HTMLInputElement): Promise<void> {
    const [first, ...others] = picker.files ?? [];
    picker.value = "";
    if (!first) return;
    setPending(true);
    await withErrorToast((async () => own.onFiles([first, ...others]))());
    setPending(false);
  }

  return (
    <>
      <input
        ref={input}
        type="file"
        hidden
        accept={own.accept}
        multiple={own.multiple}
        capture={own.camera ? "environment" : undefined}
        onChange={(event) => take(event.currentTarget)}
      />
      <Button {...button} busy={own.busy || pending()} onPress={() => input?.click()} />
    </>
  );
}
