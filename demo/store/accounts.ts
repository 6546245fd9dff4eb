// Businesses that eat now and pay at the end of the month, with what each owed before today.
import type { HouseAccount } from "#core";

export const houseAccounts: HouseAccount[] = [
  { id: "acc-architects", name: "Baobab Architects", balance: 124_500, limit: 500_000 },
  { id: "acc-clinic", name: "Rosebank Day Clinic", balance: 86_000, limit: 300_000, ref_required: true },
  { id: "acc-school", name: "Parkwood Primary School", balance: 0, limit: null, ref_required: true },
  { id: "acc-motors", name: "Oxford Road Motors", balance: 194_000, limit: 200_000 },
  {
    id: "acc-attorneys",
    name: "Dlamini, Steyn & Partners Attorneys",
    balance: 312_000,
    limit: 800_000,
    overdue: 148_000,
  },
  {
    id: "acc-films",
    name: "Highveld Film Crew",
    balance: 455_000,
    limit: 400_000,
    overdue: 455_000,
    on_hold: true,
  },
  { id: "acc-runners", name: "Zoo Lake Running Club", balance: -35_000, limit: 100_000 },
];
