// Facts with a dot between them. Where the line breaks there, the dot goes: it is drawn on a space, and those fall away
// at the end of a line.
import { Index, Show } from "solid-js";
import "./styles/dotted-text.css";

/** The dot alone, between two parts of a sentence. Who reads or copies the text finds a real one. */
export function MiddleDot() {
  return (
    <>
      <span class="middle-dot"> </span>
      <span class="middle-dot-text">· </span>
    </>
  );
}

export function DottedText(props: { text: string }) {
  return (
    <Index each={props.text.split(" · ")}>
      {(fact, place) => (
        <>
          <Show when={place > 0}>
            <MiddleDot />
          </Show>
          <bdi class="fact">{fact()}</bdi>
        </>
      )}
    </Index>
  );
}
