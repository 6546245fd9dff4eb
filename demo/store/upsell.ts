// What the till suggests beside an order.
import type { UpsellSettings } from "#core";

export const upsell: UpsellSettings = {
  ai: true,
  cfg: {
    enabled: true,
    sources: { prompt: true, assoc: true, context: true, history: true },
    holdout_pct: 0,
    max_shown: 3,
    prompts: [
      { id: "feast", kind: "meal", on: { categories: ["pizzas"] }, offer: { deal: "D-FAMILY" } },
      {
        id: "chips",
        kind: "addon",
        on: { skus: ["SD-WINGS"] },
        offer: { skus: ["SD-CHIPS"] },
        text: "Chips with the wings?",
      },
    ],
    context: [
      { id: "thirsty", kind: "missing", missing: ["drinks"], offer: { categories: ["drinks"] } },
      { id: "sharing", kind: "group", min_covers: 4, offer: { skus: ["SD-GARLIC"] } },
      { id: "pudding", kind: "time", dayparts: ["evening"], offer: { categories: ["desserts"] } },
    ],
  },
  rules: [
    { a: "PZ-MARG", b: "SD-GARLIC", confidence: 0.34, lift: 2.1 },
    { a: "PZ-PEP", b: "SD-WINGS", confidence: 0.28, lift: 2.6 },
    { a: "PZ-MEAT", b: "DR-COKE2L", confidence: 0.41, lift: 1.9 },
    { a: "PZ-VEG", b: "DS-BROWNIE", confidence: 0.19, lift: 1.5 },
  ],
};

/** How often each suggestion is taken, by which head office ranks them. */
export const takeRates: Record<string, number> = {
  "deal:D-FAMILY": 0.22,
  "sku:SD-GARLIC": 0.19,
  "sku:DR-COKE330": 0.17,
  "sku:SD-CHIPS": 0.14,
  "sku:DR-COKE2L": 0.11,
  "sku:SD-WINGS": 0.08,
  "sku:DS-BROWNIE": 0.06,
};
