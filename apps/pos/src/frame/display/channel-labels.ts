// The sales channels by name, the same on every screen.
import { ownEntry, type SalesChannel, translate } from "#core";

export const orderChannelLabels = (): Record<SalesChannel, string> => ({
  counter: translate("Counter"),
  table: translate("Table"),
  bar: translate("Bar"),
  phone: translate("Phone"),
  kiosk: translate("Kiosk"),
  web: translate("Online|web order"),
  app: translate("App"),
  whatsapp: translate("WhatsApp"),
  ubereats: translate("Uber Eats"),
  mrd: translate("Mr D"),
});

/** One that only a newer agent knows shows as it is. */
export function channelName(channel: string): string {
  return ownEntry(orderChannelLabels(), channel) ?? channel;
}
