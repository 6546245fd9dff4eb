// Marketing consent. Each answer is recorded with the exact words that the customer was asked,
// so a wording is never edited: a change is a new version.

import { cutArg, recordArg, textArg } from "../commands/arguments.ts";
import type { CommandArgs } from "../commands/context.ts";
import { type DraftOf, draftEvent } from "../events/envelope.ts";
import { ulid } from "../events/ulid.ts";
import { isOneOf, ownEntry } from "../values/records.ts";
import { ConsentError } from "./customer-error.ts";
import { identifyCustomer } from "./phone.ts";

/**
 * The array is the single source of the channels: the type below is derived from it, and wordings
 * that cover every channel reuse it, so a channel added here widens those wordings too.
 */
const consentChannels = ["whatsapp", "sms", "email"] as const;
type ConsentChannel = (typeof consentChannels)[number];

/** A channel that was never answered is absent. */
export type Consent = Partial<Record<ConsentChannel, boolean>>;

interface ConsentWording {
  text: string;
  /**
   * An answer for a channel outside this list is dropped, because the customer was not asked about
   * it.
   */
  channels: readonly ConsentChannel[];
}

/**
 * A source that is not listed does not fail the event: "pos", for example, is recorded as "till".
 */
const consentSources = ["till", "web", "app", "whatsapp", "hq", "import"] as const;

/**
 * `satisfies` checks each entry against the interface and still keeps the exact keys in the type.
 * Events store a key together with its text, so an entry has to keep both.
 */
export const consentWordings = {
  "till-2026-10": {
    text: "May we send you specials by WhatsApp or SMS? You can say STOP at any time.",
    channels: ["whatsapp", "sms"],
  },
  "web-2026-10": {
    text: "Send me specials and deals by WhatsApp, SMS and email (optional). I can unsubscribe at any time.",
    channels: consentChannels,
  },
  "wa-2026-10": {
    text: "Would you like us to send you specials on WhatsApp? Reply STOP at any time to stop them.",
    channels: ["whatsapp"],
  },
  "web-legacy": { text: "Send me deals (optional)", channels: consentChannels },
  "stop-2026-10": { text: "Customer replied STOP.", channels: consentChannels },
  "optout-link-2026-10": {
    text: "Customer used the opt-out link in a marketing message.",
    channels: consentChannels,
  },
  "hq-2026-10": { text: "Changed by staff in HQ on the customer's request.", channels: consentChannels },
  "account-deleted-2026-10": {
    text: "Customer deleted their online ordering account.",
    channels: consentChannels,
  },
} satisfies Record<string, ConsentWording>;

/** The one that the till asks. */
export const defaultConsentWording = "till-2026-10";

/**
 * Looks at own entries only, so a typed version such as "constructor" gives undefined and not
 * something inherited from Object.
 */
function wordingOf(version: string): ConsentWording | undefined {
  return ownEntry<ConsentWording>(consentWordings, version);
}

/**
 * A refusal counts as an answer, since only undefined means unanswered. One answered channel of
 * the wording is enough: {email: true} gives false for the till's wording, which asks about
 * whatsapp and sms only. An unknown version gives false as well.
 */
export function hasConsentAnswer(
  consent: Consent | undefined,
  version: string = defaultConsentWording,
): boolean {
  return wordingOf(version)?.channels.some((channel) => consent?.[channel] !== undefined) ?? false;
}

/** Without an answer per channel, `granted` answers for all; anything but true is a refusal. */
function answersTo(wording: ConsentWording, input: CommandArgs): Consent {
  const perChannel = recordArg(input, "channels");
  const answers: Consent = {};
  // The loop follows the wording, not the input. Under the till's wording {sms: true, email: true,
  // whatsapp: "yes"} becomes {sms: true}: email was not asked and "yes" is not a boolean.
  for (const channel of wording.channels) {
    // Once channels are given, `granted` is not read at all, not even for a channel that they
    // leave out.
    const answer = perChannel ? perChannel[channel] : input.granted === true;
    if (typeof answer === "boolean") answers[channel] = answer;
  }
  return answers;
}

/** `input`: {phone, wording_version?, channels?, granted?, source?, by?}. */
export function customerConsentEvent(input: CommandArgs, now: number): DraftOf<"CustomerConsent"> {
  const customer = identifyCustomer(cutArg(input, "phone"), ConsentError);
  const wording_version = textArg(input, "wording_version") ?? defaultConsentWording;
  const wording = wordingOf(wording_version);
  if (!wording) throw new ConsentError("Unknown consent wording");
  const channels = answersTo(wording, input);
  // Only input with channels can end here, as `granted` answers every channel of the wording.
  // {sms: true} under "wa-2026-10" leaves nothing, and an event without an answer would prove
  // nothing.
  if (Object.keys(channels).length === 0) throw new ConsentError("No channel to record");
  return draftEvent(
    "CustomerConsent",
    {
      ...customer,
      channels,
      wording_version,
      wording: wording.text,
      source: isOneOf(consentSources, input.source) ? input.source : "till",
      by: textArg(input, "by") ?? "",
      at: now,
    },
    ulid(now),
  );
}
