// Who works here, what each may do, and when they are expected.
import {
  addDays,
  builtInRoles,
  type HqSettings,
  type Role,
  type RosterShift,
  type RosterSync,
  type StaffMember,
  weekDays,
  weekStart,
} from "#core";

export type StaffWithPin = StaffMember & { pin: string };

export const staff = {
  manager: { id: "st-thandi", name: "Thandi Nkosi", role: "manager", pin: "1234" },
  supervisor: { id: "st-sipho", name: "Sipho Dube", role: "supervisor", pin: "2222" },
  cashier: { id: "st-lerato", name: "Lerato Molefe", role: "cashier", pin: "1111" },
  waiter: { id: "st-marco", name: "Marco Ferreira", role: "waiter", pin: "3333" },
  casual: { id: "st-aisha", name: "Aisha Patel", role: "cashier", pin: "4444" },
  baker: { id: "st-themba", name: "Themba Zulu", role: "cashier", pin: "5555" },
} satisfies Record<string, StaffWithPin>;

const waiter: Role = {
  id: "waiter",
  name: "Waiter",
  perms: {
    ...builtInRoles.find(({ id }) => id === "cashier")?.perms,
    refund: "no",
    no_sale: "no",
    close_day: "no",
    stock_access: "no",
  },
};

export function staffSettings(today: string): HqSettings {
  const year = today.slice(0, 4);
  const public_holidays = [
    "01-01",
    "03-21",
    "04-27",
    "05-01",
    "06-16",
    "08-09",
    "09-24",
    "12-16",
    "12-25",
    "12-26",
  ];
  return {
    till_roles: [...builtInRoles, waiter],
    labour: {
      rules: { paid_breaks: false, public_holidays: public_holidays.map((day) => `${year}-${day}`) },
    },
  };
}

/** `off` counts the days of the week from 0, Monday. */
const usualHours = [
  { person: staff.manager, start: "08:00", end: "17:00", off: [6] },
  { person: staff.supervisor, start: "14:00", end: "23:00", off: [0] },
  { person: staff.cashier, start: "08:30", end: "16:30", off: [1] },
  { person: staff.waiter, start: "11:00", end: "21:00", off: [0, 2] },
  { person: staff.casual, start: "17:00", end: "22:00", off: [0, 1, 2, 3] },
  { person: staff.baker, start: "22:00", end: "06:00", off: [5, 6] },
];

function shiftsOf(monday: string): RosterShift[] {
  return weekDays(monday).flatMap((day, weekday) =>
    usualHours
      .filter(({ off }) => !off.includes(weekday))
      .map(({ person: { id, name, role }, start, end }) => ({
        id: `${id}-${day}`,
        staff: id,
        name,
        role,
        day,
        start,
        end,
        break_min: 30,
      })),
  );
}

/** This week's and the next. */
export function roster(today: string, tz: string): RosterSync {
  const monday = weekStart(today);
  return {
    tz,
    rules: { enforce_roster: true },
    salaried: [staff.manager.id],
    casual: [staff.casual.id],
    weeks: [monday, addDays(monday, 7)].map((week) => ({ week, shifts: shiftsOf(week) })),
  };
}
