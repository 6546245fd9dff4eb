// How a meal's booking stands. The state forgets those of earlier days once they are collected or closed off.
import type { MealBookingStatus } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";

export function bookingStatus(bookingId: string): MealBookingStatus | undefined {
  return agentStore.state?.meal_bookings?.find(({ id }) => id === bookingId)?.status;
}
