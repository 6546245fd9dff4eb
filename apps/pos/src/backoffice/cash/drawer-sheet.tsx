import { translate } from "#core";
import { HomeTillName } from "#frame/display/home-till-name.tsx";
import type { DeskSheetProps } from "#ui/desk-sheet.tsx";
import { ViewSheet } from "../forms/view-sheet.tsx";
import styles from "./cash.module.css";

/** The drawer is this till's own, so each of its views names the till. */
export function DrawerSheet(props: Omit<DeskSheetProps, "title" | "besideTitle" | "class">) {
  return (
    <ViewSheet
      title={translate("Cash drawer")}
      besideTitle={<HomeTillName />}
      class={styles.drawer}
      {...props}
    />
  );
}
