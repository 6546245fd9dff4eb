// What is below par, and what to do about it.
import { Show } from "solid-js";
import { type ParPrompt, translate } from "#core";
import { Button } from "#ui/button.tsx";
import { Keyed } from "#ui/keyed.tsx";
import { Prompt, Prompts } from "#ui/task.tsx";
import { dismissParPrompt, type MakePrompt, type MovePrompt } from "./par-prompts.ts";
import styles from "./prepare.module.css";

export interface ParPromptListProps {
  prompts: readonly ParPrompt[];
  /**
   * Without the handler for its kind, a prompt has no start button but can still be dismissed. The
   * same goes for `onMove`.
   */
  onMake?: (prompt: MakePrompt) => void;
  onMove?: (prompt: MovePrompt) => void;
  /**
   * Shortens the texts: for an item named Dough, "Make Dough: " and " on Dough" are each removed
   * once, where they occur. The "Dismiss" label keeps the full text, so a screen reader still
   * hears which item it is about.
   */
  compact?: boolean;
}

export function ParPromptList(props: ParPromptListProps) {
  const titleOf = ({ kind, name }: ParPrompt) =>
    kind === "make" ? translate("Make {name}", { name }) : translate("Move {name}", { name });
  /** In one line with its title, it need not name the item again. */
  const textOf = ({ text, name }: ParPrompt) =>
    props.compact ? text.replace(`Make ${name}: `, "").replace(` on ${name}`, "") : text;
  // The check of `kind` also narrows the type, so each handler gets the prompt shape it expects.
  const start = (prompt: ParPrompt) =>
    prompt.kind === "make" ? props.onMake?.(prompt) : props.onMove?.(prompt);

  // Each prompt is copied with its `id` as `key`, by which `Keyed` can tell the same prompt in a
  // new array. Dismissing does not touch `props.prompts`; it records a stamp, and
  // `activeParPrompts` then leaves the prompt out.
  return (
    <div class={props.compact ? styles.compact : undefined}>
      <Prompts>
        <Keyed still each={props.prompts.map((prompt) => ({ ...prompt, key: prompt.id }))}>
          {(prompt, isGone) => (
            <Prompt title={titleOf(prompt())} text={textOf(prompt())} isGone={isGone()}>
              <Show when={prompt().kind === "make" ? props.onMake : props.onMove}>
                <Button nextStep size="small" onPress={() => start(prompt())}>
                  {prompt().kind === "make" ? translate("Make a batch") : translate("Move it")}
                </Button>
              </Show>
              <Button
                tone="plain"
                size="small"
                aria-label={translate("Dismiss: {text}", { text: prompt().text })}
                onPress={() => dismissParPrompt(prompt())}
              >
                {translate("Dismiss")}
              </Button>
            </Prompt>
          )}
        </Keyed>
      </Prompts>
    </div>
  );
}
