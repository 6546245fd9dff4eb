// Signing in by face, with the simulated camera that only development and test builds have.
import { expect, test } from "vitest";
import { staff } from "../../demo/store/staff.ts";
import { press, sees, signIn } from "./cashier.ts";
import { openDeviceMenu } from "./device-menu.ts";
import { useApp } from "./harness.ts";

/**
 * Enrols a cashier's face under the manager's sign-in, then has the agent end that session and
 * signs in anew at the gate that returns. Both parts need the same tab, since a sign-in lasts as
 * long as it does.
 */
const app = useApp();
const { casual: cashier, manager } = staff;

test("an enrolled face signs in, and a session that the agent has ended brings the gate back", async () => {
  const { agent, readers, store } = await app.restaurant();
  const till = await app.open("/");
  await signIn(till, manager);
  await press(await openDeviceMenu(till), "Staff faces…");
  await press(till.getByRole("listitem").filter({ hasText: cashier.name }), "Enrol");
  await till.getByRole("checkbox", { name: /agrees/ }).check();
  await press(till, "Start");
  for (const capture of [1, 2, 3]) {
    await sees(till, `Capture ${capture} of 3`);
    await press(till, "Simulate a capture");
  }
  await sees(till, `consent recorded by ${manager.name}`);
  expect(store.log.at(-1)).toMatchObject({
    type: "FaceConsent",
    data: { staff: cashier.id, action: "given" },
  });

  await till.reload();
  // The reload alone would keep the manager signed in. The session to end is taken from the
  // enrolment command that it authorised.
  agent.model.sessions?.end?.(String(agent.commands("faceEnroll")[0]?.operator_session));
  await press(till, "Desserts");
  await press(till, /^Chocolate Brownie/);
  await sees(till, "Or look at the camera");
  // The manager's face was not enrolled here, so it must be turned away before the cashier's is
  // accepted.
  readers.face.present(manager.id);
  await sees(till, "Not recognised");
  await press(till, cashier.name);
  await sees(till, `Selling as ${cashier.name}`);
});
