// The map service behind head office. It knows a few streets, and every house number in them.
import { addressKey } from "#core";
import { streets } from "../store/delivery.ts";

export function mapHits(text: string, limit: number): { line: string; lat: number; lng: number }[] {
  const number = /\d+/.exec(text)?.[0];
  const typed = addressKey(text.replace(/\d+/g, "")).split(" ").filter(Boolean);
  const fits = (name: string) =>
    typed.length > 0 && typed.every((start) => ` ${addressKey(name)}`.includes(` ${start}`));
  return streets
    .filter(({ name }) => fits(name))
    .slice(0, limit)
    .map(({ name, lat, lng }) => ({ line: number ? `${number} ${name}` : name, lat, lng }));
}
