// What staff meet around the selling: the gates, the floor, training, and the ends of the day.
import { test } from "vitest";
import { staff } from "../../../demo/store/staff.ts";
import { newHire } from "../../../demo/store/training.ts";
import { signIn } from "../cashier.ts";
import { useApp } from "../harness.ts";
import { dialog, happen, pin, type Route, type Step, screen, tour, unfolding } from "./tour.ts";

const app = useApp({ production: true });
/**
 * Holds no page of its own, only how to find the dialog, so two tests can use the same one.
 */
const gate = dialog("Sign in to sell");
/**
 * Signs in completely, for routes that need a manager at work and have no interest in the gate
 * itself.
 */
const managerSignsIn: Step = ({ page }) => signIn(page, staff.manager);

/**
 * The first route gets past the gate that all later ones would be stuck behind. The wrong PIN is
 * typed before the right one, so the gate is audited with its message too. The last two routes
 * change what nothing here puts back: "phone" leaves the page 390 pixels wide, and "lost link"
 * sends the agent away. Routes that need the wide layout or a working till belong above them.
 */
const service: Record<string, Route> = {
  gate: [gate, pin({ pin: "9999" }), dialog("Sign in to sell", "Wrong PIN"), managerSignsIn],
  floor: ["Tables", happen("call 3 bill"), screen("Table 3 asked for the bill")],
  "free table": ["6, Free", dialog(/Free/)],
  "seated table": [
    "3, Bill printed",
    dialog(/3/, "Print bill"),
    "Move to another table",
    dialog(/3/),
    "Back",
    "Transfer to a waiter",
    dialog(/3/, "Transfer"),
  ],
  "table's order": [
    "5, In kitchen",
    "Open order",
    screen(/^Seat$/),
    unfolding(".order", "Clear"),
    dialog("Manager approval"),
  ],
  "bar tabs": ["Bar tabs", screen("Kagiso"), "Open tab", screen("Name the tab first")],
  platforms: [
    happen("offer mrd"),
    dialog("New Mr D order"),
    "Reject…",
    dialog("New Mr D order", "Why reject it?"),
    "Back",
    /^Accept/,
    happen("order ubereats"),
    screen("Uber Eats order received"),
    "Dismiss",
  ],
  phone: [
    ({ page }) => page.setViewportSize({ width: 390, height: 844 }),
    "Counter",
    "Desserts",
    /^Chocolate Brownie/,
    screen(/^View order \(1/),
    /^View order/,
    screen("Tap a line"),
  ],
  "lost link": [({ restaurant }) => restaurant.agent.goAway(), screen(/lost its connection/)],
};

test("the gate, the floor, and what comes in from outside", async () => {
  const restaurant = await app.restaurant();
  await tour({ page: await app.open("/"), restaurant }, service);
});

test("the start and the end of a day", async () => {
  const restaurant = await app.restaurant({ morning: false, signedIn: false });
  const { id, name } = staff.manager;
  // Goes straight to the agent, past the page, so that somebody is still clocked in when the day
  // is to be closed. The route presses "Clock them out now" soon after.
  const clockIn = () => restaurant.agent.run("clockIn", { staff_id: id, staff_name: name });
  // One route and not several, because the tour presses Escape on open dialogs between routes, and
  // this day runs on through its dialogs. The manager's PIN is typed twice: once to open the day
  // and once more when closing asks for it.
  const day: Route = [
    screen("No trading day is open"),
    "Open trading day",
    gate,
    pin(staff.manager),
    dialog("Opening float for this till"),
    "This till takes no cash",
    clockIn,
    unfolding(".topbar", "Close day"),
    "Clock them out now",
    dialog(/^Close trading day/, "Everything is done"),
    "Close day",
    dialog("Sign in on the till first"),
    pin(staff.manager),
    screen(/^Day .* closed/),
  ];
  await tour({ page: await app.open("/"), restaurant }, { day });
});

/**
 * The dialog keeps the name "Training" from page to page, so the text is what tells the tour that
 * the next page has come. Without it the audit could run on the page before.
 */
const training = (showing: string | RegExp) => dialog("Training", showing);

/**
 * Who is signed in carries over. The new hire's route ends with "Sign out", which gives the
 * manager in "video" a gate to sign in at, and "practice" goes on as that manager. The quiz is
 * answered with "At the cash-up" on purpose, to have the "Not quite" page audited.
 */
const lessons: Record<string, Route> = {
  entry: ["Training", training("Enter your PIN"), "Cancel"],
  "a new hire's course": [
    pin(newHire),
    dialog("Finish your training first"),
    "Start training",
    training("Your training"),
    /Your first shift/,
    training("Two questions"),
    "Start",
    training("Handling cash"),
    "I've read it",
    "Next lesson",
    training("Start on the till"),
    "Start on the till",
    screen("Step 1 of"),
    "Next",
    screen("Step 2 of"),
    "Stop",
    "← Back",
    /Two questions/,
    training("When do you close"),
    "At the cash-up",
    "Check",
    training("Not quite"),
    "Next question",
    training("pick all that apply"),
    "← Back",
    /Show a manager/,
    training("Greets the guest"),
    "Close",
    "Sign out",
  ],
  video: [managerSignsIn, unfolding(".topbar", "Training"), /After the sale/, "Start", training("Four cuts")],
  practice: [unfolding(".topbar", "Training"), "Start practising", screen("Nothing here is a real sale")],
};

test("training", async () => {
  const restaurant = await app.restaurant();
  await tour({ page: await app.open("/"), restaurant }, lessons);
});
