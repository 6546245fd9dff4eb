// Draws QR codes. Few screens do, so the encoder is no part of the first load.
import { lazyModule } from "./lazy.tsx";

const loadEncoder = lazyModule(() => import("uqr"), ["till", "kds"]);

/** An SVG document that fills its box: black on white, error correction M, a quiet zone of `border` modules. */
export async function qrSvg(text: string, border = 1): Promise<string> {
  const { size, data } = (await loadEncoder()).encode(text, { ecc: "M", border });
  const squares = data.flatMap((row, y) => row.map((dark, x) => (dark ? `M${x} ${y}h1v1h-1z` : "")));
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${size} ${size}" shape-rendering="crispEdges">` +
    `<path fill="#fff" d="M0 0h${size}v${size}H0z"/><path d="${squares.join("")}"/></svg>`
  );
}
