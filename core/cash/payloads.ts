// What the drawer commands write beyond the schemas, by event type.
export interface CashPayloadDetails {
  DrawerCounted: { denominations: Record<string, number> };
}
