// Covers the till for somebody whose courses come before selling.
import { For } from "solid-js";
import { translate } from "#core";
import { askManager } from "#frame/commands/ask-manager.ts";
import { Button } from "#ui/button.tsx";
import { Sheet } from "#ui/sheet.tsx";
import type { Operator } from "../operator.ts";
import { openTraining } from "./open-training.ts";
import { allowUntrainedSale, gateCourses } from "./selling-gate.ts";
import styles from "./training.module.css";
import { currentPerson, signOutPerson } from "./training-state.ts";

/**
 * Id and name are taken at the press, so the question and the check after it concern the same
 * person, even if somebody else signs in while the manager's answer is awaited.
 */
async function askToSell({ id, name }: Operator): Promise<void> {
  const approval = await askManager(
    translate("{name} has not finished their training. Let them sell for this sign-in?", { name }),
  );
  // If Sam asks, signs out and Ann signs in before the approval comes, the ids differ and the
  // approval is dropped instead of letting Ann sell. A refused or cancelled question changes
  // nothing.
  if (approval && currentPerson()?.id === id) allowUntrainedSale(approval.name);
}

/**
 * Nothing here closes the sheet: it goes once the caller's condition no longer holds, after the
 * courses, an approval or a sign-out.
 */
export function TrainingGate(props: { person: Operator }) {
  return (
    <Sheet layer="training" title={translate("Finish your training first")}>
      <div class="stack">
        <p>
          {translate("{name}, these courses come before selling on this till:", { name: props.person.name })}
        </p>
        <ul class={`well ${styles.titles}`}>
          <For each={gateCourses()}>
            {(title) => (
              <li>
                <bdi>{title}</bdi>
              </li>
            )}
          </For>
        </ul>
        <Button nextStep size="large" onPress={() => openTraining(props.person)}>
          {translate("Start training")}
        </Button>
        <Button onPress={() => askToSell(props.person)}>{translate("Manager lets me sell")}</Button>
        <Button kind="rapid" tone="ghost" onPress={signOutPerson}>
          {translate("Sign out")}
        </Button>
      </div>
    </Sheet>
  );
}
