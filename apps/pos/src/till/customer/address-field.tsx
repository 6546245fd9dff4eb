// The address line, with suggestions from the store's own addresses and from the map service.
import { createSignal, onCleanup } from "solid-js";
import { addressLine, debouncedSearch, longEnoughQuery, type ResultOf, translate } from "#core";
import { agentCommand } from "#frame/agent/agent-command.ts";
import { SearchField } from "#ui/search-field.tsx";

type Suggestions = ResultOf<"addressSuggest">;
type Suggestion = Suggestions["local"][number];

/**
 * Saved addresses come first, and a map result with the same line, whatever its case, is dropped:
 * "1 MAIN RD" goes when "1 Main Rd" is saved. The cut to eight comes last, so with six saved and
 * five new ones the last three map results are lost.
 */
function merged({ local, remote }: Suggestions): Suggestion[] {
  const saved = new Set(local.map(({ line }) => line.toLowerCase()));
  return [...local, ...remote.filter(({ line }) => !saved.has(line.toLowerCase()))].slice(0, 8);
}

export function AddressField(props: {
  line: string;
  readOnly: boolean;
  onText: (line: string) => void;
  onPick: (address: Suggestion) => void;
}) {
  const [answer, setAnswer] = createSignal<Suggestions>();
  const [open, setOpen] = createSignal(false);
  // A failed search counts as an empty answer; otherwise the note would stay at "Searching…".
  const search = debouncedSearch(
    (q) => agentCommand("addressSuggest", { q }, 6000).catch((): Suggestions => ({ local: [], remote: [] })),
    (_text, found) => setAnswer(found),
  );
  onCleanup(() => search.cancel());
  // The list, its note and the Escape handler all hang on this one condition.
  const listed = () => open() && !props.readOnly && longEnoughQuery(props.line);
  const hits = () => (listed() ? merged(answer() ?? { local: [], remote: [] }) : []);

  // While the text is long enough the earlier answer stays up until the next one comes. Text that
  // is too short cancels the search and forgets the answer.
  function type(line: string): void {
    props.onText(line);
    setOpen(true);
    if (longEnoughQuery(line)) {
      search.push(line);
      return;
    }
    search.cancel();
    setAnswer(undefined);
  }

  function focus(): void {
    setOpen(true);
    // The field must be marked open first, since listed() reads that. An answer still held is
    // shown again without a new search.
    if (!answer() && listed()) search.push(props.line);
  }

  function pick(address: Suggestion): void {
    // Cancelled before the parent is told, so that a search for the half-typed text does not
    // answer after the choice.
    search.cancel();
    setOpen(false);
    props.onPick(address);
  }

  function note(): string | undefined {
    if (!listed()) return undefined;
    if (!answer()) return translate("Searching…");
    const none = hits().length === 0 && translate("No matches. Keep typing, or drop the pin on the map.");
    return [none, answer()?.note && translate("Offline: showing saved addresses only.")]
      .filter(Boolean)
      .join(" ");
  }

  return (
    <SearchField
      class="customer-wide"
      label={translate("Address")}
      placeholder={translate("Start typing: 12 Regent Rd…")}
      value={props.line}
      readOnly={props.readOnly}
      onText={type}
      onFocus={focus}
      onEscape={listed() ? () => setOpen(false) : undefined}
      hits={hits()}
      onPick={pick}
      note={note()}
    >
      {(hit) => (
        <>
          <b>{addressLine(hit())}</b>
          <small>{hit().source === "saved" ? translate("Saved") : translate("Map")}</small>
        </>
      )}
    </SearchField>
  );
}
