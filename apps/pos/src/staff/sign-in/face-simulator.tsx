// For testers: a tap on a name stands for that person's face. It would let anybody in, so a build for
// stores leaves it out.
import { For, Show } from "solid-js";
import { translate } from "#core";
import { agentCommandDirect } from "#frame/agent/agent-command.ts";
import { realAgent } from "#frame/agent/agent-store.ts";
import { createAnswer } from "#ui/answer.tsx";
import { Button } from "#ui/button.tsx";

/**
 * Compared with the model the agent reports for its face reader; the simulator shows only when the
 * two are equal.
 */
export const simulatedReaderModel = "Mock reader";

function SimulatedCamera() {
  const faces = createAnswer(() => agentCommandDirect("faceList", {}, 10_000));
  // Undefined until a list has arrived, and after that only the people marked as here.
  const enrolled = () => faces.value()?.people.filter(({ here }) => here);
  // The person's id goes out as the token. The reply is dropped and a failure is swallowed: a tap
  // signs nobody in by itself.
  const show = (token: string) => agentCommandDirect("faceSim", { token }).catch(() => undefined);
  return (
    <div class="stack stack-tight">
      <p class="aside">{translate("Simulated camera (testing) — tap who is looking:")}</p>
      <div class="cells">
        <For each={enrolled()}>
          {({ id, name }) => (
            <Button size="small" onPress={() => show(id)}>
              {name}
            </Button>
          )}
        </For>
      </div>
      <Show when={!faces.loading() && !enrolled()?.length}>
        <p class="aside">{translate("No faces enrolled on this till yet (device menu → Staff faces).")}</p>
      </Show>
    </div>
  );
}

export function FaceSimulator() {
  // Vite fills in MODE when it builds, so in a production build this returns before the reader's
  // model is even looked at.
  if (import.meta.env.MODE === "production") return null;
  return (
    <Show when={realAgent.status?.face?.reader?.model === simulatedReaderModel}>
      <SimulatedCamera />
    </Show>
  );
}
