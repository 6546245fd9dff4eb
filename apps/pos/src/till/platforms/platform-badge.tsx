// A delivery platform's name, in its colour.
import type { AggregatorOffer } from "#core";
import { aggregatorNames } from "#frame/display/order-display.ts";
import "./platforms.css";

/**
 * Taken from the offer, so it follows the sources that an offer can have.
 */
export type Platform = AggregatorOffer["source"];

/**
 * The source picks both colour class and name.
 */
export function PlatformBadge(props: { source: Platform }) {
  return <span class={`badge platform-badge ch-edge-${props.source}`}>{aggregatorNames[props.source]}</span>;
}
