// The banners by which the staff see what head office is doing to their till.
import { type JSX, Show } from "solid-js";
import { FloatingBanner } from "#ui/floating-banner.tsx";
import styles from "./remote.module.css";
import { type Requester, requesterLabel } from "./requester.ts";

export function LiveDot(): JSX.Element {
  return <i class={styles.live} />;
}

/** The first line of a banner about something that is under way. */
export function LiveLine(props: { text: string; requester: Requester }): JSX.Element {
  return (
    <p class={styles.line}>
      <LiveDot />
      {props.text} · <bdi>{requesterLabel(props.requester)}</bdi>
    </p>
  );
}

export function NoteBanner(props: { text: string | undefined }): JSX.Element {
  return (
    <Show when={props.text}>
      <FloatingBanner place="bottom">
        <p>{props.text}</p>
      </FloatingBanner>
    </Show>
  );
}
