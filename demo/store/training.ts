// The staff's courses. Everybody has passed the one that comes before selling, but for the new hire.
import { addDays, type TrainingCourse, type TrainingSettings } from "#core";
import { trainingTips } from "./boards.ts";
import { staff } from "./staff.ts";

export const newHire = staff.baker;

/** Markdown, by id. */
export const procedures: Record<string, string> = {
  "cash-handling": `# Handling cash

The drawer is **yours** from the opening float to the cash-up.

1. Say the amount that you were given out loud.
2. Leave the note on the drawer until you have counted the change.
3. Close the drawer after *every* sale.

## Ask a manager for
- a refund
- opening the drawer with \`No sale\`

> Unsure of a note? See [the Reserve Bank's guide](https://www.resbank.co.za/).
`,
};

function options(correct: string[], ...labels: string[]) {
  return labels.map((label, index) => ({ id: `o${index + 1}`, label, correct: correct.includes(label) }));
}

// Buttons whose labels change with the language or the amount are named by selector.
const firstShift: TrainingCourse = {
  family: "first-shift",
  version: 1,
  title: "Your first shift",
  about: "Ring up a sale, take cash and look after the drawer.",
  step: 1,
  gate: true,
  mandatory: true,
  due_days: 3,
  renew_months: 12,
  lessons: [
    { id: "cash", kind: "read", title: "The drawer", minutes: 2, sop: "cash-handling" },
    {
      id: "sale",
      kind: "walkthrough",
      title: "A cash sale",
      minutes: 3,
      steps: [
        { say: "A guest wants a brownie, and pays in cash." },
        { say: "Open the desserts.", target: { text: "Desserts" } },
        { say: "Tap the brownie.", target: { selector: ".tile", text: "Chocolate Brownie" } },
        {
          say: "Tap the total, and read it to the guest.",
          target: { selector: ".order-bar .btn, .order-sum" },
        },
        { say: "Go on to the payment.", target: { selector: ".order-next .btn-primary" } },
        { say: "The guest has the exact amount.", target: { selector: ".pay-quick .btn" } },
        { say: "Take the cash.", target: { selector: ".pay > footer .btn-primary" } },
      ],
    },
    {
      id: "check",
      kind: "quiz",
      title: "Two questions",
      minutes: 1,
      questions: [
        {
          id: "drawer",
          text: "When do you close the drawer?",
          options: options(
            ["After every sale"],
            "When the queue is gone",
            "After every sale",
            "At the cash-up",
          ),
          explain: "An open drawer is anybody's drawer.",
        },
        {
          id: "manager",
          kind: "multi",
          text: "What do you ask a manager for?",
          options: options(["A refund", "No sale"], "A refund", "Giving change", "No sale"),
        },
      ],
    },
    {
      id: "watched",
      kind: "signoff",
      title: "Show a manager",
      checklist: ["Greets the guest and reads the order back", "Counts the change into the guest's hand"],
    },
  ],
};

const afterTheSale: TrainingCourse = {
  family: "after-the-sale",
  version: 1,
  title: "After the sale",
  about: "Cut and box a pizza, and find an order again.",
  step: 2,
  media_urls: { slicing: "/media/slicing.webm" },
  lessons: [
    {
      id: "slicing",
      kind: "video",
      title: "Eight even slices",
      minutes: 1,
      media: "slicing",
      body: "Four cuts, each through the **middle**.",
    },
    {
      id: "boxing",
      kind: "read",
      title: "Handing it over",
      body: "- Check the box against the slip.\n- Call the order's **number**, then the name.",
    },
    {
      id: "find",
      kind: "walkthrough",
      title: "Find an order",
      start: "orders",
      steps: [{ say: "These are today's orders. A paid one is refunded or reprinted from here." }],
    },
  ],
};

export function trainingSettings(today: string): TrainingSettings {
  const launch = addDays(today, -90);
  const passed = {
    lessons: firstShift.lessons.map(({ id }) => id),
    passed_at: `${addDays(today, -60)}T10:00:00Z`,
  };
  return {
    tips: trainingTips,
    settings: { gate_selling: true },
    courses: [firstShift, afterTheSale].map((course) => ({ ...course, launch })),
    done: Object.fromEntries(
      Object.values(staff).map((person) => [
        person.id,
        { [firstShift.family]: person === newHire ? { due: addDays(today, 3) } : passed },
      ]),
    ),
  };
}
