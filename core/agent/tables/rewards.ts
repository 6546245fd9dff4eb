// Head office keeps the members and their points. The till remembers what it last heard of each phone, for
// the receipt and for when the link is down.
import { textArg } from "../../commands/arguments.ts";
import { CommandError } from "../../commands/command-error.ts";
import { isFullPhone, normalisePhone } from "../../customers/phone.ts";
import {
  rewardsConfig,
  rewardsJoinedEvent,
  rewardsPoints,
  rewardsReceiptLines,
} from "../../customers/rewards.ts";
import { translate } from "../../i18n/translate.ts";
import type { DerivedOrder } from "../../orders/derived-order.ts";
import type { AgentTable } from "../agent-table.ts";
import { askHeadOffice, type HeadOffice } from "../head-office.ts";
import { readRewardsStanding } from "../head-office-answers.ts";
import type { PageAgent } from "../page-agent.ts";
import { requireRecording, requireUnwiped } from "../record-drafts.ts";
import { recordCustomerEvent } from "./customers.ts";

interface Standing {
  member: boolean;
  points?: number;
  /** When head office was asked. */
  at: number;
}

export interface RewardsTable extends AgentTable {
  receiptLines(order: DerivedOrder): string[];
}

export function rewardsTable(agent: PageAgent, headOffice: HeadOffice): RewardsTable {
  const standings = new Map<string, Standing>();

  return {
    handlers: {
      async rewardsLookup(args) {
        requireUnwiped(agent);
        if (!rewardsConfig(agent.catalog)) return { on: false, member: false, points: 0, vouchers: [] };
        const phone = normalisePhone(textArg(args, "phone") ?? "");
        if (!isFullPhone(phone)) throw new CommandError(translate("Enter the full phone number"));

        const answer = await askHeadOffice(headOffice, "rewards.lookup", { phone });
        const known = standings.get(phone);
        if (!answer) return { offline: true, member: known?.member ?? false };
        const heard = readRewardsStanding(answer);
        // Head office may not have heard of a join yet: once a member, always a member.
        const member = heard.member || known?.member === true;
        const points = (heard.member ? heard.points : undefined) ?? known?.points;
        standings.set(phone, { member, points, at: agent.now() });
        return { ...heard, member };
      },

      async joinRewards(args) {
        requireRecording(agent);
        const brand = rewardsConfig(agent.catalog)?.brand;
        if (brand === undefined)
          throw new CommandError(translate("Rewards are not switched on for this brand"));
        const result = await recordCustomerEvent(agent, { ...args, brand }, rewardsJoinedEvent);
        const phone = normalisePhone(textArg(args, "phone") ?? "");
        standings.set(phone, { at: 0, ...standings.get(phone), member: true });
        return result;
      },
    },

    receiptLines(order) {
      const programme = rewardsConfig(agent.catalog);
      const standing = standings.get(normalisePhone(order.opened.customer?.phone ?? ""));
      if (!standing?.member) return [];
      const connected = headOffice.connected();
      // A balance heard after the close may hold this order's points already.
      const balance =
        connected && standing.at <= (order.closed_at ?? agent.now()) ? standing.points : undefined;
      return rewardsReceiptLines(programme, rewardsPoints(order, programme), balance, connected);
    },
  };
}
