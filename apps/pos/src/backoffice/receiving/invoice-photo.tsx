// The photo of the invoice that is filed with a delivery.
import { createSignal, Show } from "solid-js";
import { translate } from "#core";
import { FileButton } from "#ui/file-button.tsx";
import { Icon } from "#ui/icon.tsx";
import { toast } from "#ui/toasts.tsx";
import { cameraIcon } from "../scanning/scan-box.tsx";
import { attachFile, invoiceFileTypes, isPicture, shrinkPhoto } from "./invoice-files.ts";
import styles from "./receiving.module.css";

/**
 * The parent owns the attachment's id; the component itself keeps just the data of the file it
 * sent last, for the preview.
 */
export interface InvoicePhotoProps {
  /** The attachment's id, or "". */
  value: string;
  onChange: (id: string) => void;
  /** A delivery that is booked meanwhile would go without its photo. */
  onSaving: (saving: boolean) => void;
}

/**
 * A chosen file goes through `save`, and the new id comes back as `props.value`, which switches
 * the label, the tone and the preview.
 */
export function InvoicePhoto(props: InvoicePhotoProps) {
  const [saving, setSaving] = createSignal(false);
  const [taken, setTaken] = createSignal<{ id: string; data: string }>();

  // Gives the picture only while the parent still holds the id it was stored under. A PDF also has
  // data here, but fails `isPicture`, so the fallback text shows.
  function preview(): string | undefined {
    const own = taken();
    return own?.id === props.value && isPicture(own.data) ? own.data : undefined;
  }

  function label(): string {
    if (saving()) return translate("Saving…");
    return props.value ? translate("Retake the invoice photo") : translate("Photo of the invoice");
  }

  async function save(file: File): Promise<void> {
    // A Solid setter returns the value it set, so the button's label and the parent's flag change
    // together.
    props.onSaving(setSaving(true));
    try {
      const data = await shrinkPhoto(file);
      const { id, queued } = await attachFile(data, file.name);
      // Set before `onChange`: the other way round, the new id would briefly meet old data and
      // show the PDF text.
      setTaken({ id, data });
      props.onChange(id);
      toast(
        queued
          ? translate("Invoice photo saved on the till: it uploads when head office is reachable")
          : translate("Invoice photo saved"),
      );
    } finally {
      // Also runs when shrinking or attaching throws, or the parent would be told of a save that
      // never ends. The error still goes on to the caller.
      props.onSaving(setSaving(false));
    }
  }

  return (
    <>
      <FileButton
        size="small"
        class={`btn-icon ${styles.photoButton}`}
        tone={props.value ? undefined : "plain"}
        accept={invoiceFileTypes}
        camera
        onFiles={([file]) => save(file)}
      >
        <Icon path={cameraIcon} />
        {label()}
      </FileButton>
      <Show when={props.value}>
        <Show when={preview()} fallback={<p class="aside">{translate("PDF attached")}</p>}>
          {(data) => <img class={styles.preview} src={data()} alt={translate("Invoice photo")} />}
        </Show>
      </Show>
    </>
  );
}
