// Where something is on the store network: its address and its port, side by side.
import { translate } from "#core";
import { Entry } from "#ui/entry.tsx";
import { NumberField } from "#ui/number-field.tsx";
import styles from "./address-fields.module.css";

export interface AddressFieldsProps {
  hostLabel: string;
  host: string;
  onHost: (host: string) => void;
  port: number | undefined;
  defaultPort: number;
  /** Nothing for 0 and for a blank field; NaN for what is no port. With that, nothing is to be saved or tried. */
  onPort: (port: number | undefined) => void;
  disabled?: boolean;
}

const highestPort = 65_535;

export function AddressFields(props: AddressFieldsProps) {
  return (
    <div class={styles.address}>
      <Entry
        label={props.hostLabel}
        placeholder="192.168.1.50"
        dir="ltr"
        inputMode="url"
        disabled={props.disabled}
        value={props.host}
        onText={(text) => props.onHost(text.trim())}
      />
      <NumberField
        label={translate("Port")}
        placeholder={String(props.defaultPort)}
        whole
        max={highestPort}
        disabled={props.disabled}
        value={props.port ?? props.defaultPort}
        onValue={(port) => props.onPort(port === 0 ? undefined : port)}
      />
    </div>
  );
}
