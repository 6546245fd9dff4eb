// The lessons that are watched or read, and then confirmed.
import { createSignal, type JSX, Match, Show, Switch } from "solid-js";
import { ownEntry, translate } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { createAnswer } from "#ui/answer.tsx";
import { Button } from "#ui/button.tsx";
import { ErrorLine } from "#ui/fields.tsx";
import { createTimer } from "#ui/timer.ts";
import type { LessonOfCourse } from "../course-words.ts";
import { fetchSopText, videoEmbedUrl } from "./lesson-sources.ts";
import styles from "./lessons.module.css";
import { renderMarkdown } from "./markdown.ts";

/** Another site's player does not tell how far it has come. */
const embedWaitMs = 8000;
/**
 * A video of 600 seconds counts as watched once it is past 540, so the closing titles need not be
 * sat through.
 */
const watchedShare = 0.9;

/**
 * A status that is not known yet counts as online.
 */
const isOffline = () => agentStore.status?.cloud === "down";

/**
 * The text goes in as HTML, so it must pass through renderMarkdown, which escapes it first. Raw
 * text must not be set here.
 */
function Prose(props: { text: string }) {
  return <div class={styles.prose} dir="auto" innerHTML={renderMarkdown(props.text)} />;
}

/**
 * Can be pressed once. It is marked as confirmed before onDone is called, so a second press does
 * not save the lesson again, and it stays off even if ready changes later.
 */
function Confirm(props: { ready: boolean; onDone: () => void; children: JSX.Element }) {
  const [confirmed, setConfirmed] = createSignal(false);
  function confirm(): void {
    setConfirmed(true);
    props.onDone();
  }
  return (
    <Button nextStep size="large" disabled={confirmed() || !props.ready} onPress={confirm}>
      {props.children}
    </Button>
  );
}

/**
 * Confirming opens up when the video has been watched, when the file fails to play, or when the
 * wait for another site's player is over. With neither a file nor a usable link none of these
 * happens, and the button stays off.
 */
export function VideoLesson(props: LessonOfCourse<"video"> & { onDone: () => void }) {
  const { media, url, title, body } = props.lesson;
  const file = media && ownEntry(props.course.media_urls, media);
  // A link that is neither of the known video sites gives nothing, and the lesson then shows that
  // the video is missing.
  const embed = url && videoEmbedUrl(url);
  const [watched, setWatched] = createSignal(false);
  const [failed, setFailed] = createSignal(false);
  const [waited, setWaited] = createSignal(false);
  // Only for an embedded player, as a file reports its own progress.
  if (embed && !file) createTimer().after(embedWaitMs, () => setWaited(true));

  // The duration is not a number until the video's metadata has loaded, and the check for more
  // than 0 keeps that out.
  function follow({ currentTime, duration }: HTMLVideoElement): void {
    if (duration > 0 && currentTime > duration * watchedShare) setWatched(true);
  }

  // The first match wins, so the order matters: a file is tried even when the till is offline, and
  // the offline notice must stand before the frame, which would otherwise be shown without a
  // connection.
  return (
    <>
      <Switch fallback={<ErrorLine text={translate("This video is missing. Tell your manager.")} />}>
        <Match when={file}>
          {/* biome-ignore lint/a11y/useMediaCaption: head office publishes no captions */}
          <video
            class={styles.player}
            src={file}
            controls
            playsinline
            preload="metadata"
            onTimeUpdate={(event) => follow(event.currentTarget)}
            onEnded={() => setWatched(true)}
            onError={() => setFailed(true)}
          />
        </Match>
        <Match when={embed && isOffline()}>
          <p class="well">
            {translate(
              "This video plays from the internet, and this till is offline. Try again when it is back online.",
            )}
          </p>
        </Match>
        <Match when={embed}>
          <iframe
            class={styles.player}
            src={embed}
            title={title}
            allow="autoplay; encrypted-media; picture-in-picture; fullscreen"
          />
        </Match>
      </Switch>
      <Show when={failed()}>
        <p class="well">
          {translate("The video would not play here (offline?). You can carry on and watch it later.")}
        </p>
      </Show>
      <Show when={body}>{(text) => <Prose text={text()} />}</Show>
      <Confirm ready={watched() || failed() || waited()} onDone={props.onDone}>
        {watched() || embed ? translate("I've watched it") : translate("Watch to the end to carry on")}
      </Confirm>
    </>
  );
}

/**
 * The lesson's own text goes before the document it names, and can be read without a fetch.
 */
export function ReadLesson(props: LessonOfCourse<"read"> & { onDone: () => void }) {
  const { course, lesson } = props;
  // A body of nothing but spaces counts as none, so the document is fetched instead.
  const own = lesson.body?.trim() ? lesson.body : undefined;
  const fetched = createAnswer(async () =>
    own || !lesson.sop ? undefined : fetchSopText(course, lesson.sop),
  );
  const text = () => own ?? fetched.value();

  // Loading is asked first, so that a document still on its way is not reported as failed.
  function whyNoText(): string {
    if (fetched.loading()) return translate("Opening the document…");
    return isOffline()
      ? translate(
          "This document opens from head office, and this till is offline. Try again when it is back online.",
        )
      : translate("This document could not be opened on this till. Ask your manager to show it to you.");
  }

  // An empty document counts as no text too: the notice stays and the lesson cannot be confirmed.
  return (
    <>
      <Show
        when={text()}
        fallback={
          <p class="well" role="status">
            {whyNoText()}
          </p>
        }
      >
        {(shown) => <Prose text={shown()} />}
      </Show>
      <Confirm ready={Boolean(text())} onDone={props.onDone}>
        {translate("I've read it")}
      </Confirm>
    </>
  );
}
