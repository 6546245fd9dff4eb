// What the drawer commands write beyond the schemas, by event type.

export interface CashPayloadDetails {
  DrawerCounted: {
    /** How many of each note and coin, by its value in cents. */
    denominations: Record<string, number>;
    variance_reason?: string;
    untipped?: { count: number; total: number; orders: number[] };
  };
}
