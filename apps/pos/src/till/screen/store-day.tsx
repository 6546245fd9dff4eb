// The till through its store's day: the open-day screen, selling, and the open-day screen again. What somebody has
// open is theirs, not the screen's behind it, so sheets and sign-in gate outlast that: another till can close the
// day in the middle of a delivery. So does the customer display, whose customer may still be paying.
import { createEffect, createMemo, createSignal, on, onCleanup, Show } from "solid-js";
import { dotted, translate } from "#core";
import { currentBusinessDay } from "#frame/agent/agent-store.ts";
import { openQuestion } from "#frame/commands/ask-manager.ts";
import { LayerWithin, workIsOpen } from "#ui/layers.ts";
import { setSheetsNote } from "#ui/sheet.tsx";
import { CustomerDisplayFeed } from "../../kitchen/index.ts";
import { type Operator, SignInGate, signInPending, signOutWhenIdle } from "../../staff/index.ts";
import { SheetRouter } from "../sheets/sheet-router.tsx";
import type { Sheets } from "../sheets/till-sheet.ts";
import { needsClockIn } from "./banners.tsx";
import { createLeftWork, sheetOfOperator } from "./left-work.ts";
import { OpenDayScreen } from "./open-day-screen.tsx";
import { OpeningFloat } from "./opening-float.tsx";
import { OrderScreen } from "./order-screen.tsx";
import { createTillControls } from "./till-controls.ts";

export function StoreDay() {
  const till = createTillControls();
  signOutWhenIdle();
  keepWorkPastTheDay(till);
  return (
    <>
      <LayerWithin.Provider value="sheet">
        <Show when={currentBusinessDay()} fallback={<OpenDayScreen />}>
          <OrderScreen till={till} />
        </Show>
        <SheetRouter till={till} />
        <OpeningFloat
          paused={till.sheet() !== null || openQuestion() !== undefined || signInPending()}
          sheets={till}
        />
      </LayerWithin.Provider>
      <Gate sheets={till} />
      <CustomerDisplayFeed paying={till.sheet()?.k === "pay"} />
    </>
  );
}

/** As the day is closed, a sheet that holds no work goes with it. Any other stays, and says what has happened. */
function keepWorkPastTheDay({ sheet, close }: Sheets): void {
  const [closed, setClosed] = createSignal<string>();
  createEffect(
    on(createMemo(currentBusinessDay), (day, before) => {
      const open = sheet();
      if (!day && open && !workIsOpen()) close(open);
      setClosed(day ? undefined : before);
    }),
  );
  createEffect(() => {
    const what = closed() && workIsOpen() && translate("Trading day {d} closed", { d: closed() });
    setSheetsNote(what ? dotted(what, translate("Save or close what is open first.")) : undefined);
  });
  onCleanup(() => setSheetsNote(undefined));
}

function Gate(props: { sheets: Sheets }) {
  const { sheets } = props;
  const leftWork = createLeftWork(sheets);
  // Anybody may open the day, or use a sheet that has a sign-in of its own.
  const needsNobody = () => !currentBusinessDay() || (sheets.sheet() !== null && !sheetOfOperator(sheets));
  function openClock(person?: Operator): void {
    leftWork.discard();
    sheets.open({ k: "clock", person });
  }
  return (
    <SignInGate
      onClock={openClock}
      // The time clock would take the place of the work that they have come back to.
      needsClockIn={(person) => person.id !== leftWork.owner()?.id && needsClockIn(person)}
      paused={!leftWork.owner() && needsNobody()}
      workLeftBy={leftWork.owner()?.name}
    />
  );
}
