// A manager enrols and deletes the staff's fingerprints or faces, with the person at the till.
// No capture starts before their consent is ticked, and the dialog stays while one runs.

import { createSignal, For, Show } from "solid-js";
import { type EnrolledPerson, type Enrolments, translate } from "#core";
import { agentNow } from "#frame/agent/agent-clock.ts";
import { openQuestion } from "#frame/commands/ask-manager.ts";
import { desktopBridge } from "#native/bridge.ts";
import { Answered } from "#ui/answer.tsx";
import { Button } from "#ui/button.tsx";
import { ConfirmSheet } from "#ui/confirm-sheet.tsx";
import { CheckBox, ErrorLine } from "#ui/fields.tsx";
import { Sheet } from "#ui/sheet.tsx";
import {
  type BiometricKind,
  enrolmentText,
  faces,
  fingerprints,
  formatEnrolledDate,
} from "./biometric-kinds.ts";
import { CapturePanel } from "./capture-panel.tsx";
import { createEnrolment, type Enrolment } from "./enrolment.ts";
import styles from "./enrolment-dialog.module.css";

export interface EnrolmentDialogProps {
  /** Who approved opening it. */
  manager?: string;
  onClose: () => void;
}

/**
 * The public ways in differ by their kind alone; everything else is `EnrolmentDialog`.
 */
export function StaffFingerprints(props: EnrolmentDialogProps) {
  return <EnrolmentDialog {...props} kind={fingerprints()} />;
}

export function StaffFaces(props: EnrolmentDialogProps) {
  return <EnrolmentDialog {...props} kind={faces()} />;
}

/**
 * Enrol opens the consent sheet, its Start begins the enrolment, and the capture panel takes the
 * list's place until `enrolling()` is empty again. Delete goes through a sheet of its own. Both
 * sheets lie over the list, and the command's outcome comes back through `enrolment`.
 */
function EnrolmentDialog(props: EnrolmentDialogProps & { kind: BiometricKind }) {
  // Read once. Solid turns a call in a prop into a getter, so each further read of `props.kind`
  // would build the kind and its texts anew.
  const { kind } = props;
  const enrolment = createEnrolment(kind, props.manager);
  // The person whose sheet is open; undefined closes it. The same goes for `deleting`.
  const [consenting, setConsenting] = createSignal<EnrolledPerson>();
  const [deleting, setDeleting] = createSignal<EnrolledPerson>();
  // Gives the person being enrolled, or nothing while a manager is being asked for a PIN: a
  // refused enrolment waits for that answer, and there is no capture to show yet.
  const capturing = () => !openQuestion() && enrolment.enrolling();

  // Reached from the consent sheet's Start, which stays disabled until the box is ticked. Nothing
  // waits for the result here: a failure shows in the line above the list.
  function start(person: EnrolledPerson): void {
    setConsenting(undefined);
    void enrolment.enrol(person);
  }

  // The sheet closes before the command goes out, so a second press cannot send it twice.
  function confirmDeletion(person: EnrolledPerson): void {
    setDeleting(undefined);
    void enrolment.remove(person);
  }

  // Enrol needs a reader that is present. Delete does not, and is offered to those enrolled on
  // other tills alone as well.
  const personRow = (person: EnrolledPerson, reader: Enrolments["reader"]) => (
    <li class={styles.person}>
      <div>
        <b>{person.name}</b>
        <p class="aside">{enrolmentText(kind, person, reader)}</p>
      </div>
      <div class="cluster">
        <Button size="small" disabled={!reader.present} onPress={() => setConsenting(person)}>
          {person.here ? translate("Enrol again") : translate("Enrol")}
        </Button>
        <Show when={person.here || person.elsewhere?.length}>
          <Button tone="danger" size="small" onPress={() => setDeleting(person)}>
            {kind.deleteButton}
          </Button>
        </Show>
      </div>
    </li>
  );

  // Close does nothing as long as `enrolling()` names somebody, even while a question hides the
  // capture panel. The keyed `Show`s build a new panel or sheet for each person, so nothing
  // carries over from the one before.
  return (
    <Sheet wide title={kind.title} onClose={() => enrolment.enrolling() || props.onClose()}>
      <Answered answer={enrolment.list} loading={kind.checking}>
        {(list) => (
          <div class="stack">
            <ReaderNotes enrolment={enrolment} reader={list().reader} />
            <ErrorLine text={enrolment.error()} />
            <Show
              when={capturing()}
              keyed
              fallback={
                <ul class="ruled">
                  <For each={list().people} fallback={<NoStaff />}>
                    {(person) => personRow(person, list().reader)}
                  </For>
                </ul>
              }
            >
              {(person) => <CapturePanel enrolment={enrolment} person={person} />}
            </Show>
          </div>
        )}
      </Answered>
      <Show when={consenting()} keyed>
        {(person) => (
          <ConsentSheet
            enrolment={enrolment}
            name={person.name}
            onStart={() => start(person)}
            onClose={() => setConsenting(undefined)}
          />
        )}
      </Show>
      <Show when={deleting()} keyed>
        {(person) => (
          <ConfirmSheet
            title={kind.deleteTitle(person.name)}
            confirm={kind.deleteConfirm}
            onConfirm={() => confirmDeletion(person)}
            onCancel={() => setDeleting(undefined)}
          >
            <p>
              {translate("{name} then signs in with their PIN until they are enrolled again.", {
                name: person.name,
              })}
            </p>
          </ConfirmSheet>
        )}
      </Show>
    </Sheet>
  );
}

function NoStaff() {
  return (
    <li class="muted">
      {translate("No staff yet: add them in head office (Store → Tills → Staff and PINs).")}
    </li>
  );
}

/**
 * Says what can be done with the reader: ask for access to it, name its model, or tell why there
 * is none. The agent's own error goes before the kind's general text, which also stands in for an
 * empty error.
 */
function ReaderNotes(props: { enrolment: Enrolment; reader: Enrolments["reader"] }) {
  const { kind, allowing, allowReader } = props.enrolment;
  // All four must hold: a fingerprint reader, the desktop app's bridge to ask through, no reader
  // present, and an error that says so. The last is a match on the agent's wording, so other words
  // there would hide the button.
  const needsAccess = () =>
    kind.id === "finger" &&
    desktopBridge() &&
    !props.reader.present &&
    props.reader.error?.includes("needs access");
  return (
    <>
      <Show when={needsAccess()}>
        <div class="cluster">
          <Button nextStep disabled={allowing()} onPress={allowReader}>
            {allowing()
              ? translate("Waiting for the password…")
              : translate("Allow this till to use the reader")}
          </Button>
          <p class="aside">{translate("Once per till. It asks for this computer's password.")}</p>
        </div>
      </Show>
      <Show
        when={props.reader.present}
        fallback={<ErrorLine text={props.reader.error || kind.readerAbsent} />}
      >
        <p class="muted">{kind.readerPresent(props.reader.model || translate("connected"))}</p>
      </Show>
      <Show when={kind.perTillWarning(props.reader)}>{(text) => <p class="note-warn">{text()}</p>}</Show>
    </>
  );
}

/**
 * The step between choosing a person and the first capture. It sends nothing itself: `onStart`
 * does, and closing the sheet leaves all as it was.
 */
function ConsentSheet(props: {
  enrolment: Enrolment;
  name: string;
  onStart: () => void;
  onClose: () => void;
}) {
  // Read once, which is enough because the keyed `Show` makes a new sheet for another person.
  const { name } = props;
  const { kind, approver } = props.enrolment;
  // Starts unticked each time the sheet opens, so one person's consent never counts for the next.
  const [agreed, setAgreed] = createSignal(false);
  return (
    <Sheet
      title={translate("Enrol {name}", { name })}
      onClose={props.onClose}
      footer={
        <Button nextStep size="large" disabled={!agreed()} onPress={props.onStart}>
          {translate("Start")}
        </Button>
      }
    >
      <div class="stack">
        <p>{translate("{name} must be here, at this till.", { name })}</p>
        <CheckBox checked={agreed()} onChange={setAgreed}>
          {kind.consent(name)}
        </CheckBox>
        <p class="aside">
          {kind.consentNote({ manager: approver() ?? "", day: formatEnrolledDate(agentNow()), name })}
        </p>
      </div>
    </Sheet>
  );
}
