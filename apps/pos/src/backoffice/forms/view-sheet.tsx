// The sheet of a back-office view. One view takes another's place without motion, so that they all look
// like pages of the same sheet.
import { DeskSheet, type DeskSheetProps } from "#ui/desk-sheet.tsx";
import styles from "./view-sheet.module.css";

export function ViewSheet(props: DeskSheetProps) {
  return <DeskSheet scrimClass={styles.still} {...props} />;
}
