// Records why a shift is swapped, missed or cancelled, once a manager has approved.
import { createSignal, Show } from "solid-js";
import { type RosterChangeKind, type RosteredShift, translate } from "#core";
import { run } from "#frame/commands/run.ts";
import { codeWord } from "#frame/display/code-words.ts";
import { Button } from "#ui/button.tsx";
import { Entry } from "#ui/entry.tsx";
import { isValidReason } from "#ui/reason-picker.tsx";
import { Sheet } from "#ui/sheet.tsx";
import { toast } from "#ui/toasts.tsx";
import { PersonSelect } from "./person-select.tsx";
import { createStaffList } from "./roster-feed.ts";
import { shiftText, shortDayLabel } from "./roster-texts.ts";

/**
 * The words for one kind of change, from its button on the roster to the example in the reason
 * field.
 */
interface ChangeTexts {
  button: string;
  /** What the manager is asked to approve. */
  what(name: string): string;
  title: string;
  example: string;
}

/**
 * A function and not a constant, so the texts are translated when they are asked for and not when
 * the module loads. The Record type makes a new kind of change fail to compile until it has its
 * texts here.
 */
export const changeTexts = (): Record<RosterChangeKind, ChangeTexts> => ({
  swap: {
    button: translate("Swap"),
    what: (name) => translate("Swap {name}'s shift", { name }),
    title: translate("Swap the shift"),
    example: translate("e.g. swapped with agreement"),
  },
  absent: {
    button: translate("Absent"),
    what: (name) => translate("Mark {name} absent", { name }),
    title: translate("Mark absent"),
    example: translate("e.g. no reason given"),
  },
  sick: {
    button: translate("Sick"),
    what: (name) => translate("Mark {name} off sick", { name }),
    title: translate("Mark off sick"),
    example: translate("e.g. phoned in sick"),
  },
  cancel: {
    button: translate("Cancel shift"),
    what: (name) => translate("Cancel {name}'s shift", { name }),
    title: translate("Cancel the shift"),
    example: translate("e.g. no reason given"),
  },
});

function savedText(name: string, kind: RosterChangeKind, standIn: string): string {
  if (kind === "swap") return translate("{name}'s shift now {x}'s", { name, x: standIn });
  return `${name}: ${kind === "cancel" ? translate("shift cancelled") : translate("marked {kind}", { kind: codeWord(kind) })}`;
}

export interface RosterChangeProps {
  shift: RosteredShift;
  kind: RosterChangeKind;
  manager: string;
  onClose: () => void;
}

/**
 * Opened after a manager's approval, for one shift and one kind of change. It does not alter the
 * roster on screen: it sends the command, and closing it makes the roster sheet fetch again.
 */
export function RosterChange(props: RosterChangeProps) {
  // Read once, which is enough because the roster sheet builds a new dialog for each change it
  // opens.
  const { shift, kind, onClose } = props;
  const staff = createStaffList();
  // The manager who approved opening the dialog, until an approval during the save brings another
  // name. The Save button shows whoever it is now.
  const [manager, setManager] = createSignal(props.manager);
  const [standInId, setStandInId] = createSignal<string>();
  const [reason, setReason] = createSignal("");

  async function save(): Promise<void> {
    if (!isValidReason(reason())) return toast(translate("Say why the roster is changing"), "err");
    // Stays undefined for the kinds other than a swap, since the picker is shown for a swap alone.
    // The command then has no to_staff and no to_name.
    const standIn = staff().find(({ id }) => id === standInId());
    if (kind === "swap" && !standIn) return toast(translate("Pick who works the shift instead"), "err");
    // Someone whose name is empty goes by their id, so both the record and the toast have
    // something to call them.
    const to_name = standIn && (standIn.name || standIn.id);
    // The staff fields name who has the shift now, the to_ fields who takes it over. The success
    // text goes along to run, so this method shows no toast of its own after a save.
    const saved = await run(
      "changeRoster",
      {
        shift_id: shift.id,
        day: shift.day,
        kind,
        staff_id: shift.staff,
        staff_name: shift.name,
        reason: reason().trim(),
        approved_by: manager(),
        to_staff: standIn?.id,
        to_name,
      },
      { okText: savedText(shift.name, kind, to_name ?? ""), onApproved: ({ name }) => setManager(name) },
    );
    if (saved) onClose();
  }

  return (
    <Sheet
      title={changeTexts()[kind].title}
      onClose={onClose}
      footer={
        <Button nextStep size="large" onPress={save}>
          {translate("Save · approved by {manager}", { manager: manager() })}
        </Button>
      }
    >
      <div class="stack">
        <p>
          <b>{shift.name}</b> ·{" "}
          <bdi>
            {shortDayLabel(shift.day)} {shiftText(shift)}
          </bdi>
        </p>
        <Show when={kind === "swap"}>
          <PersonSelect
            label={translate("Who works it instead")}
            people={staff().filter(({ id }) => id !== shift.staff)}
            value={standInId()}
            onChange={setStandInId}
          />
        </Show>
        <Entry
          label={translate("Reason")}
          placeholder={changeTexts()[kind].example}
          value={reason()}
          onText={setReason}
        />
        <Show when={kind === "sick"}>
          <p class="aside">
            {translate("A sick mark counts as a sick day against their sick leave in head office.")}
          </p>
        </Show>
        <p class="aside">
          {translate(
            "The change is saved on the till with your name and reason, and reaches head office with the next sync.",
          )}
        </p>
      </div>
    </Sheet>
  );
}
