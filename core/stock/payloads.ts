// What the stock commands write beyond the schemas, by event type.
export interface StockPayloadDetails {
  StockCounted: { location?: string };
}
