// The screens that were allowed earlier, in the device menu.
import { Show } from "solid-js";
import { type AgentStatus, translate } from "#core";
import { realAgent } from "#frame/agent/agent-store.ts";
import { askManager } from "#frame/commands/ask-manager.ts";
import { run } from "#frame/commands/run.ts";
import { Button } from "#ui/button.tsx";
import { ago } from "#ui/clock.ts";
import { Keyed } from "#ui/keyed.tsx";
import { shownName } from "./shown-name.ts";

/**
 * Taken from the agent's status type, so that a change to its fields shows up here when types are
 * checked. NonNullable is needed because the list may be absent.
 */
type PairedScreen = NonNullable<AgentStatus["paired_screens"]>[number];

/**
 * Being online wins over any last-seen time. Without a usable time the text is "Not seen yet", so
 * ago() is called only with a value.
 */
function presence({ online, seen }: PairedScreen): string {
  if (online) return translate("Connected now");
  return seen ? translate("Last seen {ago}", { ago: ago(seen) }) : translate("Not seen yet");
}

async function remove(screen: PairedScreen): Promise<void> {
  // Worked out once, before the wait for the manager, so that the question and the confirmation
  // name the screen alike.
  const name = shownName(screen);
  const manager = await askManager(
    translate(
      "Remove {name}? It disconnects from every till and must be allowed again. A manager must approve.",
      { name },
    ),
  );
  // Without a manager nothing is sent, and the screen stays in the list.
  if (!manager) return;
  await run(
    "removeScreen",
    { screen: screen.id, approved_by: manager.name },
    { okText: translate("{name} removed", { name }) },
  );
}

export function PairedScreens() {
  // A missing status and a missing list both become an empty one, which hides the heading along
  // with the rows.
  const screens = () => realAgent.status?.paired_screens ?? [];
  // The screen's id serves as the row's key. Each row gets an accessor, so Remove acts on the
  // entry as it is when pressed.
  return (
    <Show when={screens().length > 0}>
      <h3>{translate("Screens on other devices")}</h3>
      <ul class="ruled">
        <Keyed each={screens().map((screen) => ({ ...screen, key: screen.id }))}>
          {(screen) => (
            <li class="spread">
              <div>
                <bdi>{shownName(screen())}</bdi>
                <p class="aside">
                  {translate("{x} · allowed by {by}", { x: presence(screen()), by: screen().by })}
                </p>
              </div>
              <Button tone="danger" size="small" onPress={() => remove(screen())}>
                {translate("Remove…")}
              </Button>
            </li>
          )}
        </Keyed>
      </ul>
    </Show>
  );
}
