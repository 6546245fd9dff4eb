// Marks the whole window as practice.
import { onCleanup } from "solid-js";
import { translate } from "#core";
import { Button } from "#ui/button.tsx";
import { onLayer } from "#ui/layers.ts";
import { lessonView } from "../course-words.ts";
import { RealTillWaiting } from "../real-till-waiting.tsx";
import { currentPerson, trainingPerson } from "../training-state.ts";
import { coachRun, leavePractice } from "./practice-mode.ts";
import styles from "./training-banner.module.css";

/**
 * The run is read first because `leavePractice` clears it. Leaving a walkthrough reopens the panel
 * at its lesson, and leaving free practice reopens it at the path.
 */
function leave(): void {
  const run = coachRun();
  leavePractice(run ? lessonView(run) : { k: "path" });
}

/**
 * The class sits on the document root, outside this component's own markup, so it has to be
 * removed by hand on cleanup or the page would go on looking like practice. The second line names
 * the person practising unless the real till has offers or calls waiting.
 */
export function TrainingBanner() {
  document.documentElement.classList.add("practising");
  onCleanup(() => document.documentElement.classList.remove("practising"));

  return (
    <>
      <div class={`train-ui ${styles.frame}`} style={onLayer("practiceFrame")} />
      <div class={`train-ui ${styles.banner}`} style={onLayer("practiceBanner")} role="status">
        <b class={styles.flag}>{translate("Training")}</b>
        <p>
          <b class="one-line">{translate("Nothing here is a real sale")}</b>
          <span class="one-line">
            <RealTillWaiting otherwise={<bdi>{(trainingPerson() ?? currentPerson())?.name}</bdi>} />
          </span>
        </p>
        <Button kind="rapid" size="small" onPress={leave}>
          {translate("Leave training")}
        </Button>
      </div>
    </>
  );
}
