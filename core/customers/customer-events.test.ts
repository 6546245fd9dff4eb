/*
 * Checks the builders that turn typed customer input into events, together with the phone helpers
 * they rest on. Each builder is a plain function of input and time, so the tests call it directly
 * and look at the draft's data or at the refusal it throws. The fixed time 5 shows up again as
 * `used_at`.
 */
import { describe, expect, it } from "vitest";
import { validateEvent } from "../events/validate-event.ts";
import { customerConsentEvent, hasConsentAnswer } from "./consent.ts";
import { customerSavedEvent, orderCustomerSetEvent } from "./customer-events.ts";
import { customerIdForPhone, displayPhone, isFullPhone, maskPhone, normalisePhone } from "./phone.ts";

const phone = "082 555 0199";
const customer = { customer_id: customerIdForPhone(phone), phone: "+27825550199" };

describe("phone numbers", () => {
  // National and international forms, with and without the plus, and Arabic and Devanagari digits
  // all have to give one id. Otherwise one person would be saved as several customers.
  it.each(["0825550199", "+27 82 555 0199", "27825550199", "٠٨٢٥٥٥٠١٩٩", "०८२५५५०१९९"])(
    "%s names the same customer",
    (typed) => {
      expect({ customer_id: customerIdForPhone(typed), phone: normalisePhone(typed) }).toEqual(customer);
    },
  );

  it("are full from ten digits, and shown masked", () => {
    expect(["12345", "9876543210"].map(isFullPhone)).toEqual([false, true]);
    // Six digits are hidden altogether, since showing the first three and last four would reveal
    // them all. The last number is normalised before it is masked, so it keeps its country code.
    expect(["", "123456", "98765432109", phone].map(maskPhone)).toEqual([
      "",
      "***",
      "987 *** 2109",
      "+2782 *** 0199",
    ]);
    expect(displayPhone({ phone: "082***0199" })).toBe("082***0199");
  });
});

describe("customerSavedEvent", () => {
  const saved = (address: object) => customerSavedEvent({ phone, address }, 5).data.address;

  it("cleans what was typed into a valid event", () => {
    const address = { line: " 12 Main Rd ", unit: " ", notes: "", lat: -26.12345678, lng: 28 };
    const { type, data } = customerSavedEvent({ phone, name: "  ", address }, 5);
    // The strict comparison also fails on keys that are present but undefined, so the blank name
    // and unit must be left out. The empty notes stay, because they are what clears older notes.
    // The latitude is rounded to six decimals.
    expect(data).toStrictEqual({
      ...customer,
      address: {
        id: expect.stringMatching(/^adr_\w{16}$/),
        line: "12 Main Rd",
        notes: "",
        lat: -26.123457,
        lng: 28,
      },
      used_at: 5,
      by: "",
    });
    expect(validateEvent(type, data)).toBeNull();
    // A blank line gives no address at all. Coordinates count only as a valid pair: a latitude of
    // 91 takes its longitude with it, and a latitude alone is dropped.
    expect([
      saved({ line: " " }),
      saved({ line: "x", lat: 91, lng: 0 })?.lng,
      saved({ line: "x", lat: 1 })?.lat,
    ]).toEqual([undefined, undefined, undefined]);
  });

  // Case, a full stop and a combining accent do not make a new address. A different letter does,
  // and so does a different vowel sign, as in the Hindi pair.
  it.each([
    ["12 Main Rd.", "12 main rd", true],
    ["Mu\u0308llerstr. 5", "MÜLLERSTR 5", true],
    ["Müllerstr. 5", "Möllerstr. 5", false],
    ["شارع الملك 12", "شارع النيل 12", false],
    ["काली 4", "कुली 4", false],
  ])("takes %s and %s for one address: %s", (a, b, same) => {
    expect(saved({ line: a })?.id === saved({ line: b })?.id).toBe(same);
  });
});

it.each([
  [{}, { whatsapp: false, sms: false }],
  [{ granted: true, wording_version: "wa-2026-10" }, { whatsapp: true }],
  [{ channels: { sms: true, email: true, whatsapp: "yes" } }, { sms: true }],
])("records the consent %j on the channels that were asked", (input, channels) => {
  const { data } = customerConsentEvent({ phone, source: "pos", ...input }, 5);
  // The answer is looked for under the till's wording, and the first row shows that refusing
  // everything is an answer too.
  expect([data.channels, data.source, hasConsentAnswer(data.channels)]).toEqual([channels, "till", true]);
});

it("puts a customer on an order, or takes them off", () => {
  const set = (input: object) => orderCustomerSetEvent({ order_id: "o", ...input }, 5).data.customer;
  expect([set({ phone, name: " Jo " }), set({ clear: true })]).toEqual([
    { id: customer.customer_id, phone: customer.phone, name: "Jo" },
    null,
  ]);
});

// The last row has a bad phone as well, but the missing order is refused first. The row before it
// answers only a channel that its wording did not ask about.
it.each([
  [customerSavedEvent, { phone: "12345" }, "Enter the full phone number"],
  [customerSavedEvent, { phone: "9".repeat(3000) }, "Enter the full phone number"],
  [customerConsentEvent, { phone, wording_version: "constructor" }, "Unknown consent wording"],
  [
    customerConsentEvent,
    { phone, wording_version: "wa-2026-10", channels: { sms: true } },
    "No channel to record",
  ],
  [orderCustomerSetEvent, { phone: "1" }, "No order"],
])("refuses bad input %#", (build, input, refusal) => {
  expect(() => build(input, 5)).toThrow(refusal);
});
