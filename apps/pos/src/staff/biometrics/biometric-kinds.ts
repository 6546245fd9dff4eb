// Fingerprints and faces are enrolled alike. This is all that differs.
import { type EnrolledPerson, type Enrolments, formatMoment, translate } from "#core";

type Reader = Enrolments["reader"];

/**
 * Texts that depend on nothing are plain strings; those that need a name, a model or the reader's
 * report are functions. The dialog and the capture panel take their wording from here, and ask for
 * the `id` just where behaviour differs.
 */
export interface BiometricKind {
  /** The prefix of its commands' names. */
  id: "finger" | "face";
  /**
   * The key under which the agent's status reports a running capture. It is not the `id`: a
   * finger's is "fingerprint", and with the wrong key the panel would show no progress.
   */
  statusField: "fingerprint" | "face";
  title: string;
  checking: string;
  /**
   * The dialog passes the word "connected" when the reader names no model.
   */
  readerPresent(model: string): string;
  readerAbsent: string;
  /**
   * Undefined leaves the note out.
   */
  perTillWarning(reader: Reader): string | undefined;
  /**
   * Asked when `person.here` is missing, so it need not deal with an enrolment on this till.
   */
  notEnrolledHere(person: EnrolledPerson, reader: Reader): string;
  consent(name: string): string;
  /**
   * `day` is already formatted, and `manager` is empty when no approver is known.
   */
  consentNote(fields: { manager: string; day: string; name: string }): string;
  captureHeading(name: string): string;
  captureNote: string;
  enrolled(name: string): string;
  deleteButton: string;
  deleteTitle(name: string): string;
  deleteConfirm: string;
  deleted(name: string): string;
}

/**
 * A function, so the texts are translated when a dialog asks for them and not when the module
 * loads.
 */
export const fingerprints = (): BiometricKind => ({
  id: "finger",
  statusField: "fingerprint",
  title: translate("Staff fingerprints"),
  checking: translate("Checking the reader…"),
  readerPresent: (model) =>
    translate("Reader: {x}. A fingerprint only signs someone in; approvals still take a manager's PIN.", {
      x: model,
    }),
  readerAbsent: translate("No fingerprint reader on this till."),
  perTillWarning: ({ per_till }) =>
    per_till
      ? translate(
          "This till's reader keeps its own fingerprints (Windows): enrol each person on each till they use.",
        )
      : undefined,
  // With `elsewhere` of till-2 and bar, a per-till reader gives "Enrolled on till-2, bar, not on
  // this till"; another reader leaves out the last part. A missing list and an empty one both mean
  // "Not enrolled".
  notEnrolledHere({ elsewhere }, { per_till }) {
    if (!elsewhere?.length) return translate("Not enrolled");
    // The comma belongs to this part, so nothing dangles when it is empty.
    const notHere = per_till ? translate(", not on this till") : "";
    return translate("Enrolled on {x}{x2}", { x: elsewhere.join(", "), x2: notHere });
  },
  consent: (name) =>
    translate(
      "{name} agrees to their fingerprint template being stored on this store's tills to sign in (POPIA)",
      { name },
    ),
  // Quotes the label of `deleteButton`, so the two must change together.
  consentNote: ({ manager, day, name }) =>
    translate(
      "Recorded by {manager} · {day}. Only a template is kept (not a picture of the finger), encrypted on this store's tills; it never goes to head office. It is deleted when {name} leaves the staff list or someone taps Delete fingerprint.",
      { manager, day, name },
    ),
  captureHeading: (name) => translate("Put {name}'s finger on the reader", { name }),
  captureNote: translate("Lift it and put the same finger down again each time the reader asks."),
  enrolled: (name) => translate("{name}'s fingerprint is enrolled", { name }),
  deleteButton: translate("Delete fingerprint"),
  deleteTitle: (name) => translate("Delete {name}'s fingerprint?", { name }),
  deleteConfirm: translate("Delete on every till"),
  deleted: (name) => translate("{name}'s fingerprint deleted on every till", { name }),
});

/**
 * The same shape as `fingerprints`, but the texts on warning, enrolment and deletion speak of this
 * till alone.
 */
export const faces = (): BiometricKind => ({
  id: "face",
  statusField: "face",
  title: translate("Staff faces"),
  checking: translate("Checking the camera…"),
  readerPresent: (model) =>
    translate("Camera: {x}. A face signs someone in; a manager's face can also approve.", { x: model }),
  readerAbsent: translate("No camera on this till."),
  // Shown whatever the reader reports, unlike the fingerprints' warning, which depends on
  // `per_till`.
  perTillWarning: () => translate("Face is per till: enrol each person at each till they use."),
  notEnrolledHere: () => translate("Not enrolled on this till"),
  consent: (name) =>
    translate("{name} agrees to their face template being stored on this store's tills to sign in (POPIA)", {
      name,
    }),
  consentNote: ({ manager, day, name }) =>
    translate(
      "Recorded by {manager} · {day}. Only a template is kept (not a photo), encrypted on this till; it never goes to head office. It is deleted when {name} leaves the staff list or someone taps Delete face.",
      { manager, day, name },
    ),
  captureHeading: (name) => translate("{name} looks at the camera", { name }),
  captureNote: translate("Keep their face in view until it has enough captures."),
  enrolled: (name) => translate("{name}'s face is enrolled", { name }),
  deleteButton: translate("Delete face"),
  deleteTitle: (name) => translate("Delete {name}'s face?", { name }),
  deleteConfirm: translate("Delete on this till"),
  deleted: (name) => translate("{name}'s face deleted on this till", { name }),
});

/**
 * The list and the consent note share this, so a date looks the same in both.
 */
export function formatEnrolledDate(time: number): string {
  return formatMoment(time, "dayMonthYear");
}

/**
 * An enrolment on this till wins: its date and the one who recorded the consent are shown, and
 * `elsewhere` is not looked at. Otherwise the kind words it.
 */
export function enrolmentText(kind: BiometricKind, person: EnrolledPerson, reader: Reader): string {
  if (!person.here) return kind.notEnrolledHere(person, reader);
  const { at, consent_by } = person.here;
  return translate("Enrolled {day} · consent recorded by {consent_by}", {
    day: formatEnrolledDate(at),
    consent_by,
  });
}
