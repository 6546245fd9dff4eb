// The till's fingerprint reader or face camera. It knows only those whom a manager has enrolled with their
// consent. A finger that is being enrolled comes by itself; a face is shown by the till's simulated camera.
import {
  approvalForgotten,
  type BiometricStatus,
  type CommandArgs,
  draftEvent,
  type EnrolledPerson,
  type Enrolments,
  type IdentifyAnswer,
  mayApprove,
  recordDrafts,
  type StaffMember,
} from "#core";
import type { Screen } from "../agent-peer.ts";
import type { KeptRecord } from "../demo-folder.ts";
import type { Premises } from "../premises.ts";
import type { StandInAgent } from "../store-agent.ts";

/**
 * Simulates one reader, finger or face, and plugs it into the agent as commands named after its
 * kind. Identifying and enrolling both open a job through `read`, and `present` hands each person
 * to the job opened last, or remembers them briefly when there is none. A job ends when its `sees`
 * is satisfied, on a cancel or on a timeout, and the caller turns that ending into an answer or an
 * error. Enrolments sit in a kept record by staff id, which changes only after the consent has
 * been recorded as an event.
 */
const kinds = {
  finger: { statusField: "fingerprint", consentEvent: "FingerprintConsent", model: "Demo reader" },
  face: { statusField: "face", consentEvent: "FaceConsent", model: "Mock reader" },
} as const;

const capturesNeeded = 3;
/**
 * Three touches at this pace complete an enrolment after about 2.1 seconds, far inside the two
 * minutes allowed.
 */
const fingerEveryMs = 700;
const identifyForMs = 30_000;
const enrolForMs = 120_000;
/** How long somebody stays in front of a reader that no screen is asking. */
const lingerMs = 6000;

/** What the reader is doing for a screen. */
interface Job {
  sees(staffId: string): void;
  cancel(): void;
}

export class BiometricReader {
  /**
   * Keyed by staff id. A withdrawn enrolment is written as undefined, so test the value and not
   * the presence of the key.
   */
  private readonly enrolled: KeptRecord<Record<string, EnrolledPerson["here"]>>;
  /** The latest last. */
  private readonly jobs = new Map<Screen, Job>();
  /**
   * Progress for the status, and also the lock on the reader: while it is set, `read` refuses
   * every new job.
   */
  private enrolling: BiometricStatus["enrolling"];
  private lingering: { staffId: string; until: number } | undefined;

  constructor(
    private readonly kind: keyof typeof kinds,
    private readonly agent: StandInAgent,
    { folder }: Premises,
  ) {
    this.enrolled = folder.record(`${kind}-enrolments`, {});
    // Does nothing for a screen without a job, so the cancel command, a screen that leaves and a
    // stopping agent can all share it.
    const cancel = (screen: Screen) => this.jobs.get(screen)?.cancel();
    agent.plug({
      handlers: {
        [`${kind}Identify`]: (args: CommandArgs, screen: Screen) =>
          this.identify(args.approver === true, screen),
        [`${kind}Cancel`]: (_: CommandArgs, screen: Screen) => cancel(screen),
        [`${kind}List`]: () => this.list(),
        [`${kind}Enroll`]: (args: CommandArgs, screen: Screen) => this.enrol(args, screen),
        [`${kind}Delete`]: (args: CommandArgs) => this.recordConsent(this.approved(args), "withdrawn"),
        ...(kind === "face" && { faceSim: ({ token }: CommandArgs) => this.present(String(token)) }),
      },
      status: () => {
        const { reader, people } = this.list();
        const count = people.filter(({ here }) => here).length;
        return { [kinds[kind].statusField]: { reader, count, enrolling: this.enrolling } };
      },
      left: cancel,
      stop: () => [...this.jobs.keys()].forEach(cancel),
    });
  }

  /** That person touches the reader, or looks at the camera. */
  present(staffId: string): void {
    // A Map keeps insertion order and `read` removes a screen's old job before it sets the new
    // one, so the last value is the newest job.
    const job = [...this.jobs.values()].at(-1);
    if (job) job.sees(staffId);
    else this.lingering = { staffId, until: Date.now() + lingerMs };
  }

  private staff(): readonly StaffMember[] {
    return this.agent.model.guard?.people ?? [];
  }

  private list(): Enrolments {
    const elsewhere = this.kind === "finger" ? [] : undefined;
    return {
      reader: { present: true, model: kinds[this.kind].model },
      people: this.staff().map(({ id, name }) => ({ id, name, here: this.enrolled.read()[id], elsewhere })),
    };
  }

  /** Until `sees` gives true, the screen cancels or the time is up. */
  private read(screen: Screen, forMs: number, sees: (staffId: string) => boolean) {
    if (this.enrolling) throw new Error("The reader is busy enrolling somebody");
    // A screen has one job at most. The old one must end first, because `end` deletes by screen
    // and would otherwise remove its successor.
    this.jobs.get(screen)?.cancel();
    return new Promise<"done" | "cancelled" | "gave_up">((resolve) => {
      const end = (how: Parameters<typeof resolve>[0]) => {
        // A timer left running would fire later and delete whatever job the screen has by then.
        clearTimeout(timer);
        this.jobs.delete(screen);
        resolve(how);
      };
      const timer = setTimeout(end, forMs, "gave_up");
      this.jobs.set(screen, {
        // A false from the caller's `sees` leaves the job open for the next person.
        sees: (staffId) => sees(staffId) && end("done"),
        cancel: () => end("cancelled"),
      });
    });
  }

  private async identify(approver: boolean, screen: Screen): Promise<IdentifyAnswer> {
    let seen: StaffMember | undefined;
    const reading = this.read(screen, identifyForMs, (staffId) => {
      // Whoever comes first ends the reading. Somebody unknown or not enrolled leaves `seen`
      // undefined, which becomes "no_match" below.
      seen = this.staff().find(({ id }) => id === staffId && this.enrolled.read()[id]);
      return true;
    });
    // This has to follow `read`, so that the job is there to receive the person. A touch 4 seconds
    // before the question still counts, one 7 seconds before does not.
    if (this.lingering && Date.now() < this.lingering.until) this.present(this.lingering.staffId);
    // Cleared whether it was used or too old, so one touch answers one question at most.
    this.lingering = undefined;

    const end = await reading;
    // Running out of time gives an empty answer, without a reason.
    if (end !== "done") return end === "cancelled" ? { why: end } : {};
    if (!seen) return { why: "no_match" };
    const { guard, sessions } = this.agent.model;
    const person = { id: seen.id, name: seen.name, role: seen.role };
    // Signing in begins a session, whereas an approver gets an approval token and no session.
    if (!approver) return { who: { ...person, session: sessions?.begin?.(person) } };
    if (!this.mayApprove(person)) return { why: "not_manager" };
    return { who: { ...person, approval: guard?.approvals.issue(person) } };
  }

  private mayApprove({ role }: StaffMember): boolean {
    return mayApprove(this.agent.model.catalog.hq?.till_roles, role);
  }

  /**
   * Checks the manager's token before the person, and returns the name that goes into the consent
   * event.
   */
  private approved(args: CommandArgs): { person: StaffMember; by: string } {
    const manager = this.agent.model.guard?.approvals.get(args.approval);
    if (!manager || !this.mayApprove(manager)) throw new Error(approvalForgotten);
    const person = this.staff().find(({ id }) => id === args.staff);
    if (!person) throw new Error("That person is not on the staff list");
    return { person, by: manager.name };
  }

  private async enrol(args: CommandArgs, screen: Screen): Promise<void> {
    const approved = this.approved(args);
    if (args.consent !== true) throw new Error("Record their consent first");
    const { id } = approved.person;
    let stage = 0;
    const reading = this.read(screen, enrolForMs, (staffId) => {
      // Somebody else's touch neither counts nor resets the stage: it only shows the retry text.
      if (staffId === id) stage++;
      this.showProgress({
        stage,
        of: capturesNeeded,
        retry: staffId === id ? undefined : "That is somebody else",
      });
      return stage === capturesNeeded;
    });
    // Setting the progress before `read` would make `read` refuse this very enrolment. There is no
    // await between the two, so no other job can slip in.
    this.showProgress({ stage, of: capturesNeeded });
    const finger = this.kind === "finger" ? setInterval(() => this.present(id), fingerEveryMs) : undefined;
    const end = await reading;
    clearInterval(finger);
    // Cleared before the ending is examined, since a failed enrolment would otherwise leave the
    // reader busy for good.
    this.showProgress(undefined);
    if (end !== "done") throw new Error(end === "cancelled" ? "Cancelled" : "Nobody came to the reader");
    await this.recordConsent(approved, "given");
  }

  private showProgress(progress: BiometricStatus["enrolling"]): void {
    this.enrolling = progress;
    this.agent.pushStatus();
  }

  private async recordConsent(
    { person, by }: { person: StaffMember; by: string },
    action: "given" | "withdrawn",
  ) {
    const { model, device } = this.agent;
    const consent = { staff: person.id, name: person.name, action, by, till: device };
    // Awaited first: if recording fails, the enrolment stays as it was.
    await recordDrafts(model, () => [draftEvent(kinds[this.kind].consentEvent, consent)]);
    const here = action === "given" ? { at: model.now(), consent_by: by } : undefined;
    this.enrolled.write({ ...this.enrolled.read(), [person.id]: here });
    this.agent.pushStatus();
  }
}
