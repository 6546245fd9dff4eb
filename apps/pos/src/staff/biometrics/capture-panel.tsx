// A running capture, as the agent's status reports it.
import { Show } from "solid-js";
import { type BiometricStatus, type EnrolledPerson, translate } from "#core";
import { agentCommand } from "#frame/agent/agent-command.ts";
import { realAgent } from "#frame/agent/agent-store.ts";
import { Button } from "#ui/button.tsx";
import { ErrorLine } from "#ui/fields.tsx";
import { StepMarks } from "#ui/progress.tsx";
import { simulatedReaderModel } from "../sign-in/face-simulator.tsx";
import type { Enrolment } from "./enrolment.ts";
import styles from "./enrolment-dialog.module.css";

/**
 * `stage` counts the captures already made, so 0 of 3 reads "Capture 1 of 3". The minimum keeps 3
 * of 3 from reading "Capture 4 of 3". When `of` is 0, the total is not known and the captures are
 * just counted.
 */
function progressText({ stage, of }: NonNullable<BiometricStatus["enrolling"]>): string {
  return of
    ? translate("Capture {min} of {of}", { min: Math.min(stage + 1, of), of })
    : translate("{stage} captured", { stage });
}

/**
 * Progress appears once the agent's status has an `enrolling` entry; until then there are the
 * instructions and Cancel. Without a known total the marks run one ahead of the captures: 2
 * captured gives 3 marks, 2 of them done.
 */
export function CapturePanel(props: { enrolment: Enrolment; person: EnrolledPerson }) {
  const { kind, list, cancel } = props.enrolment;
  // A function, so it follows the list, which can still be without a value.
  const simulated = () => kind.id === "face" && list.value()?.reader.model === simulatedReaderModel;
  return (
    <div class={`well stack ${styles.capture}`} role="status">
      <h3 class="title">{kind.captureHeading(props.person.name)}</h3>
      <p class="muted">{kind.captureNote}</p>
      <Show when={realAgent.status?.[kind.statusField]?.enrolling}>
        {(progress) => (
          <>
            <StepMarks
              label={progressText(progress())}
              done={progress().stage}
              of={Math.max(progress().of, progress().stage + 1)}
            />
            <p>{progressText(progress())}</p>
            <ErrorLine text={progress().retry} />
          </>
        )}
      </Show>
      <div class="cluster">
        <Show when={simulated()}>
          <SimulateButton token={props.person.id} />
        </Show>
        <Button onPress={cancel}>{translate("Cancel")}</Button>
      </div>
    </div>
  );
}

/** For testers: a build for stores leaves it out. */
function SimulateButton(props: { token: string }) {
  // Vite fills the mode in when it builds, so this is settled before the page runs.
  if (import.meta.env.MODE === "production") return null;
  // A refusal is dropped here; how the capture goes is read from the agent's status.
  const simulate = () => agentCommand("faceSim", { token: props.token }).catch(() => undefined);
  return (
    <Button nextStep onPress={simulate}>
      {translate("Simulate a capture")}
    </Button>
  );
}
