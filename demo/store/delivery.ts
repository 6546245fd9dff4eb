// Where the store delivers, who drives, and the streets that head office's map knows.
import type { DeliveryZone, Driver, HqSettings } from "#core";

const shop = { lat: -26.146, lng: 28.041 };

/** A square round the shop that reaches this many degrees each way; 0.01 is about a kilometre. */
function within(reach: number): DeliveryZone["polygon"] {
  return [
    [shop.lng - reach, shop.lat - reach],
    [shop.lng + reach, shop.lat - reach],
    [shop.lng + reach, shop.lat + reach],
    [shop.lng - reach, shop.lat + reach],
  ];
}

export const deliverySettings: HqSettings = {
  delivery: true,
  collection: true,
  delivery_fee: 3500,
  zones: [
    { id: "near", name: "Rosebank", fee: 1500, min_order: 8000, eta_min: 30, polygon: within(0.015) },
    {
      id: "far",
      name: "Northern suburbs",
      fee: 3500,
      min_order: 15_000,
      eta_min: 45,
      polygon: within(0.045),
    },
    {
      id: "rush",
      name: "Friday rush",
      fee: 2500,
      min_order: 12_000,
      eta_min: 55,
      polygon: within(0.025),
      variant: "peak",
      peak: { days: [5], from: "18:00", to: "20:30" },
    },
  ],
};

export const drivers: Driver[] = [
  { id: "drv-bongani", name: "Bongani", on_shift: true },
  { id: "drv-yusuf", name: "Yusuf", on_shift: true },
  { id: "drv-pieter", name: "Pieter", on_shift: false },
];

/** The first three lie in the near zone, the next three in the far one, and the last two in none. */
export const streets = [
  { name: "Tyrwhitt Avenue, Rosebank", lat: -26.1452, lng: 28.0398 },
  { name: "Oxford Road, Melrose", lat: -26.1389, lng: 28.0462 },
  { name: "Bolton Road, Parkwood", lat: -26.1503, lng: 28.0351 },
  { name: "Corlett Drive, Illovo", lat: -26.1291, lng: 28.0577 },
  { name: "Gleneagles Road, Greenside", lat: -26.1478, lng: 28.0092 },
  { name: "Grant Avenue, Norwood", lat: -26.1594, lng: 28.0768 },
  { name: "Main Road, Bryanston", lat: -26.0561, lng: 28.0236 },
  { name: "Vilakazi Street, Orlando West", lat: -26.2385, lng: 27.9089 },
];
