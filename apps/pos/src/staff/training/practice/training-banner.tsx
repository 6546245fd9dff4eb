// Marks the whole window as practice. The real till's offers and calls are out of sight meanwhile, and
// would run out unseen, so it counts them.
import { onCleanup, Show } from "solid-js";
import { translate } from "#core";
import { realAgent } from "#frame/agent/agent-store.ts";
import { Button } from "#ui/button.tsx";
import { onLayer } from "#ui/layers.ts";
import { lessonView } from "../course-words.ts";
import { currentPerson, trainingPerson } from "../training-state.ts";
import { coachRun, leavePractice } from "./practice-mode.ts";
import styles from "./training-banner.module.css";

function waitingCount(): number {
  return (realAgent.status?.offers?.length ?? 0) + (realAgent.status?.calls?.length ?? 0);
}

function leave(): void {
  const run = coachRun();
  leavePractice(run ? lessonView(run) : { k: "path" });
}

export function TrainingBanner() {
  document.documentElement.classList.add("practising");
  onCleanup(() => document.documentElement.classList.remove("practising"));

  return (
    <>
      <div class={`train-ui ${styles.frame}`} style={onLayer("practiceFrame")} />
      <div class={`train-ui ${styles.banner}`} style={onLayer("practiceBanner")} role="status">
        <b class={styles.flag}>{translate("Training")}</b>
        <p>
          <b>{translate("Nothing here is a real sale")}</b>
          <Show when={waitingCount() > 0} fallback={<bdi>{(trainingPerson() ?? currentPerson())?.name}</bdi>}>
            <span class="badge bad">{translate("Waiting on the real till: {n}", { n: waitingCount() })}</span>
          </Show>
        </p>
        <Button class="btn-sm" onPress={leave}>
          {translate("Leave training")}
        </Button>
      </div>
    </>
  );
}
