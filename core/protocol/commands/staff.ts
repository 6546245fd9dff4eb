// The people of a store: who is at the till, their clock, their roster and their training.
import type { RosterSync } from "../../attendance/roster.ts";
import type { LessonKind } from "../../catalog/training.ts";
import type { Payload } from "../../events/payloads.ts";
import type { LeaveKind, PunchKind, RosterChangeKind } from "../../events/vocabulary.ts";
import type { StaffMember } from "../../roles/roles.ts";
import type { Acts, Answers, NoArgs, Records } from "./command.ts";

/** Whom the command is about; `staff` is who sends it. */
type Subject = { staff_id: string; staff_name?: string };

/** One finished lesson. */
export type TrainingRecord = {
  trainee: string;
  /** The trainee's id once more. */
  staff?: string;
  name: string;
  /** The course's family. */
  course: string;
  version: number;
  lesson: string;
  kind: LessonKind;
  passed: boolean;
  secs: number;
  /** A quiz's, in per cent. */
  score?: number;
  /** The manager who signed it off. */
  by?: string;
  operator_session?: string;
};

export interface StaffCommands {
  /** `reason` says why they clock in off the roster. */
  clockIn: Records<Subject & { reason?: string }>;
  clockOut: Records<Subject>;
  startBreak: Records<Subject>;
  endBreak: Records<Subject>;
  autoClockOut: Records<{ mode?: "close" | "roster_end"; staff_ids?: string[] }>;
  editPunch: Records<
    Subject & {
      action: "add" | "move" | "remove";
      reason: string;
      /** Of a punch that is added. */
      kind?: PunchKind;
      /** Of a punch that is moved or removed. */
      punch_id?: string;
      clock_id?: string;
      at?: number;
      /** With an added clock-in: how far its shift reaches, so that an overlap is refused before any punch is saved. */
      until?: number;
    }
  >;
  changeRoster: Records<
    Subject & {
      kind: RosterChangeKind;
      shift_id: string;
      day: string;
      reason: string;
      /** Who takes a swapped shift. */
      to_staff?: string;
      to_name?: string;
    }
  >;
  /** Without `approve` the request is only logged. */
  requestLeave: Records<
    Subject & {
      kind: LeaveKind;
      from: string;
      to?: string;
      days?: number;
      reason?: string;
      approve?: boolean;
    }
  >;
  recordTraining: Records<TrainingRecord>;
}

/** Somebody whom the agent knew by PIN, face or finger. */
interface IdentifiedPerson extends StaffMember {
  /** The sign-in that this began. */
  session?: string;
  /** An approver's token, for the command that they approve. */
  approval?: string;
}

export interface IdentifyAnswer {
  who?: Omit<IdentifiedPerson, "role"> & { role?: string };
  why?: "no_match" | "not_manager" | "retry" | "cancelled";
  message?: string;
}

export interface EnrolledPerson {
  id: string;
  name: string;
  /** Their enrolment on this till. */
  here?: { at: number; consent_by: string };
  /** Fingerprints only: the other tills that know them. */
  elsewhere?: string[];
}

export interface Enrolments {
  /** `per_till`: the reader keeps its own templates. */
  reader: { present: boolean; model?: string; error?: string; per_till?: boolean };
  people: EnrolledPerson[];
}

type LogEntry<Type extends "RosterChanged" | "LeaveRequested"> = {
  type: Type;
  id: string;
  at: number;
  data: Payload<Type>;
};
export type RosterLogEntry = LogEntry<"RosterChanged"> | LogEntry<"LeaveRequested">;

/** Here `staff` is the id of the person who is enrolled. */
type Enroll = Acts<{ staff: string; consent: true }>;
/** It runs until the reader knows somebody, gives up or is cancelled. */
type Identify = Answers<{ approver?: boolean }, IdentifyAnswer>;

export interface StaffServices {
  /** Null for a wrong PIN. */
  checkPin: Answers<{ pin: string; role?: string; approver?: boolean }, IdentifiedPerson | null>;
  signOut: Acts<{ operator_session: string }>;
  staffList: Answers<NoArgs, StaffMember[]>;
  roster: Answers<NoArgs, { roster: RosterSync | null; log: RosterLogEntry[] }>;

  faceIdentify: Identify;
  faceCancel: Acts<NoArgs>;
  faceList: Answers<NoArgs, Enrolments>;
  faceEnroll: Enroll;
  faceDelete: Acts<{ staff: string }>;
  /** Shows the person with this id to a simulated camera. */
  faceSim: Acts<{ token: string }>;
  fingerIdentify: Identify;
  fingerCancel: Acts<NoArgs>;
  fingerList: Answers<NoArgs, Enrolments>;
  fingerEnroll: Enroll;
  fingerDelete: Acts<{ staff: string }>;
}
