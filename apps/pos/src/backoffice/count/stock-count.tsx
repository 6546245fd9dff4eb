// Counting the shelves: pick a location, enter what is there, then review it against the books and submit.
import { createEffect, createSignal, For, Match, on, Show, Switch } from "solid-js";
import { type DraftSummary, formatMoment, type StockItem, translate } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { fewNames } from "#frame/display/few-names.ts";
import { Button } from "#ui/button.tsx";
import { Pane } from "#ui/desk-sheet.tsx";
import { CheckBox } from "#ui/fields.tsx";
import { Task, Tasks } from "#ui/task.tsx";
import { WarningNote } from "#ui/warning-note.tsx";
import { hasManyLocations, itemsAtLocation, locName, stockLocationsOrMain } from "../forms/locations.ts";
import type { FormProps } from "../forms/office-run.ts";
import { stockedItems } from "../forms/stock-items.ts";
import { ViewSheet } from "../forms/view-sheet.tsx";
import { CountTools } from "../scanning/count-tools.tsx";
import type { CountScope } from "./count-list.ts";
import { CountReview } from "./count-review.tsx";
import { type CountSession, createCountSession, submittedElsewhere } from "./count-session.ts";
import { CountTally } from "./count-tally.tsx";

/**
 * Takes a stock count from choosing a location, through entering quantities, to reviewing and
 * submitting them. CountView holds the chosen scope: while there is none it shows the location
 * pick, and once there is one it mounts StockCount. That creates one count session and hands it to
 * the entry sheet, the obstacle note and the review, so all of them read the same entries. Moving
 * between entry and review only flips a signal. The review opens once something is entered,
 * nothing is unreadable and nothing is missing; a draft needs only the first two.
 */
function titleOf({ kind, location }: CountScope): string {
  const title = kind === "full" ? translate("Full stock count") : translate("Essential count");
  return location ? `${title} · ${locName(location)}` : title;
}

/** Whether there is a location to pick is settled at the start: a new catalogue must not end a count. */
export function CountView(props: FormProps & Omit<CountScope, "location">) {
  // Destructuring reads both props once, so kind and preset stay fixed for as long as this view is
  // mounted.
  const { kind, preset } = props;
  const picks = hasManyLocations() && !preset;
  // Without a pick the scope is there from the first render and the fallback never shows. A blank
  // preset location becomes undefined, so that "no location" has a single form in the scope.
  const [scope, setScope] = createSignal<CountScope | undefined>(
    picks ? undefined : { kind, preset, location: preset?.location || undefined },
  );
  // Keyed, so that a new scope object builds a new StockCount. That component reads its scope only
  // once, when it creates its session, and would otherwise go on with the old one.
  return (
    <Show
      when={scope()}
      keyed
      fallback={
        <CountLocationPick
          kind={kind}
          onPick={(location) => setScope({ kind, location })}
          done={props.done}
        />
      }
    >
      {(chosen) => (
        <StockCount scope={chosen} stepsBefore={picks ? 1 : 0} run={props.run} done={props.done} />
      )}
    </Show>
  );
}

function locationNote(id: string): string {
  // An item without a count at this location gives 0, and missing rows give an empty list.
  const times = (agentStore.state?.stock?.rows ?? []).map(
    ({ locs }) => locs?.find(({ location }) => location === id)?.last_count?.at ?? 0,
  );
  // The newest count of any one item stands for the whole location: times of 0, 500 and 300 give
  // 500. The leading 0 matters for an empty list, where Math.max alone would return -Infinity,
  // which is truthy and would be formatted as a date.
  const last = Math.max(0, ...times);
  // An item that lives in one location but also lies in another is included in the number of both.
  return translate("{length} items · {x}", {
    length: itemsAtLocation(id, stockedItems()).length,
    x: last
      ? translate("last counted {toLocaleDateString}", { toLocaleDateString: formatMoment(last, "date") })
      : translate("not counted yet"),
  });
}

function CountLocationPick(props: {
  kind: CountScope["kind"];
  onPick: (location: string) => void;
  done: () => void;
}) {
  // The total of 3 is fixed because this sheet appears only when there is a pick, and the two
  // steps of StockCount follow it.
  return (
    <ViewSheet title={titleOf({ kind: props.kind })} onClose={props.done} step={{ at: 1, of: 3 }}>
      <div class="stack">
        <p class="lead">
          {translate(
            "Which location are you counting? Each location is counted on its own sheet, at any time.",
          )}
        </p>
        <Tasks>
          <For each={stockLocationsOrMain()}>
            {({ id, name }) => <Task name={name} note={locationNote(id)} onPress={() => props.onPick(id)} />}
          </For>
        </Tasks>
      </div>
    </ViewSheet>
  );
}

function StockCount(props: FormProps & { scope: CountScope; stepsBefore: number }) {
  // Created in the component body, outside the Switch, so that the session outlives both sheets
  // and going back from the review finds the same entries.
  const count = createCountSession(props.scope, props.run);
  const [reviewing, setReviewing] = createSignal(false);
  // Missing items are left out on purpose: they hold back the review, but a half-finished count
  // can still be saved as a draft.
  const sendable = () => count.entries().size > 0 && count.unreadable().length === 0;

  // What was reviewed is no longer there.
  createEffect(on(count.submitted, () => setReviewing(false), { defer: true }));

  async function submit(): Promise<void> {
    // The view closes only on a truthy result. After any other the review stays open, and
    // submitting can be tried again.
    if (await count.submit()) props.done();
  }

  // After a location pick stepsBefore is 1, so entry is step 2 of 3 and review 3 of 3. Without one
  // they are 1 of 2 and 2 of 2.
  const step = (at: number) => ({ at: props.stepsBefore + at, of: props.stepsBefore + 2 });
  // A component rather than a stored element, as Solid's JSX creates real DOM nodes and each
  // footer needs a button of its own.
  const SaveDraft = () => (
    <Button size="large" disabled={!sendable()} onPress={count.saveDraft}>
      {translate("Save draft")}
    </Button>
  );

  return (
    <Switch>
      <Match when={!reviewing()}>
        <ViewSheet
          title={titleOf(count)}
          onClose={props.done}
          side="start"
          step={step(1)}
          footer={
            <>
              <Obstacle count={count} />
              <SaveDraft />
              <Button
                nextStep
                size="large"
                disabled={!sendable() || count.missing().length > 0}
                onPress={() => setReviewing(true)}
              >
                {translate("Review count")}
              </Button>
            </>
          }
        >
          <Counting count={count} />
        </ViewSheet>
      </Match>
      <Match when={reviewing()}>
        <ViewSheet
          title={titleOf(count)}
          onClose={props.done}
          side="top"
          step={step(2)}
          footer={
            <>
              {/* First, as "Review count" was last: a second tap there would submit what nobody has reviewed. */}
              <Button nextStep size="large" onPress={submit}>
                {translate("Submit to head office")}
              </Button>
              <SaveDraft />
              <Button size="large" onPress={() => setReviewing(false)}>
                {translate("Back to counting")}
              </Button>
            </>
          }
        >
          <CountReview count={count} />
        </ViewSheet>
      </Match>
    </Switch>
  );
}

/** The texts have a place of its own for how many more there are. */
const someNames = (items: readonly StockItem[]) => ({ join: fewNames(items.map(({ name }) => name)), x: "" });

/** What stands in the way of the review. */
function Obstacle(props: { count: CountSession }) {
  // Unreadable entries are named first because they block the draft as well as the review. The
  // missing items show once those are put right.
  function text(): string | undefined {
    const { unreadable, missing } = props.count;
    if (unreadable().length > 0) return translate("Not a number: {join}{x}", someNames(unreadable()));
    return missing().length > 0 ? translate("Still to count: {join}{x}", someNames(missing())) : undefined;
  }
  // It keeps its room when there is none, so that the buttons beside it stay where they are.
  return (
    <div>
      <Show when={text()}>{(said) => <WarningNote>{said()}</WarningNote>}</Show>
    </div>
  );
}

function whatToCount({ kind, location }: CountScope): string {
  if (kind === "essential") {
    return translate("Count the items head office and your store chose. Required items must be counted.");
  }
  // There is no location when the store has just one, or when a preset names none.
  return location
    ? translate("Count everything in {locName}.", { locName: locName(location) })
    : translate("Count everything in each area.");
}

function draftText({ by, at, saves }: DraftSummary): string {
  return translate(
    "Carrying on the draft {by} saved {toLocaleString} ({saves} {x}). Save again any time; submit when the count is done.",
    {
      by,
      toLocaleString: formatMoment(at, "weekdayTime"),
      saves,
      x: saves === 1 ? translate("save") : translate("saves"),
    },
  );
}

function presetText({ ask, by }: NonNullable<CountScope["preset"]>): string {
  return ask
    ? translate("The owner asked for these to be counted ({by}). Count each one, then review and submit.", {
        by,
      })
    : translate(
        "Head office uploaded this count sheet ({by}). Check the numbers, change anything that is wrong, then review and submit.",
        { by },
      );
}

function Counting(props: { count: CountSession }) {
  // Taking the session out of props is fine, as StockCount never replaces it. Its signals must
  // still be called inside the JSX below, or the notes and the list would not update.
  const { count } = props;
  return (
    <>
      <Pane kind="side">
        <p class="lead">{translate("{x} Enter full packs and anything loose.", { x: whatToCount(count) })}</p>
        {count.carriedOn && <p class="aside">{draftText(count.carriedOn)}</p>}
        {count.preset && <p class="aside">{presetText(count.preset)}</p>}
        <Show when={count.submitted().size > 0}>
          <WarningNote>{submittedElsewhere()}</WarningNote>
        </Show>
        <Show when={count.restored()}>
          <WarningNote>{translate("Carrying on what was counted on this till and not saved.")}</WarningNote>
          <Button size="small" onPress={count.dropUnsaved}>
            {translate("Start again")}
          </Button>
        </Show>
        <Show when={count.location}>
          <CheckBox switch checked={count.showEvery()} onChange={count.setShowEvery}>
            {translate("Show every item, not only what is usually kept here")}
          </CheckBox>
        </Show>
        <CountTools location={count.location} onScan={count.scan} onImport={count.importSheet} />
      </Pane>
      <Show
        when={count.items().length > 0}
        fallback={
          <Pane>
            <p class="muted">{translate("Head office hasn't set an essential list for this store yet.")}</p>
          </Pane>
        }
      >
        <Pane kind="list">
          <CountTally count={count} />
        </Pane>
      </Show>
    </>
  );
}
