// The store's name and mark, and what stands above and below the lines of a receipt.
import type { HqSettings } from "#core";

/**
 * Drawn on a grid of 48 and shown at 96, so each unit in the paths is two pixels.
 */
const pizzaSlice = `<svg xmlns="http://www.w3.org/2000/svg" width="96" height="96" viewBox="0 0 48 48">
<circle cx="24" cy="24" r="24" fill="#b93a26"/><path d="M12 15q12-7 24 0L24 41z" fill="#ffd98a"/>
<path d="M12 15q12-7 24 0" fill="none" stroke="#e09b45" stroke-width="4" stroke-linecap="round"/>
<g fill="#b93a26"><circle cx="20" cy="20" r="2.4"/><circle cx="28" cy="22" r="2.2"/><circle cx="23.5" cy="29" r="2"/></g>
</svg>`;

/**
 * The logo is embedded in the setting itself and needs no file. `btoa` throws on characters beyond
 * Latin-1, so the drawing has to stay within them; it runs once, when the module loads.
 */
export const receiptSettings: HqSettings = {
  store_name: "Korvu Demo Pizza Rosebank",
  branding: { name: "Korvu Demo Pizza", logo: `data:image/svg+xml;base64,${btoa(pizzaSlice)}` },
  receipt: {
    address: "27 Cradock Avenue, Rosebank, Johannesburg",
    header: ["Tel 011 555 0100"],
    vat_no: "4000000000",
    tax_invoice: true,
    big_number: true,
    footer_title: "Grazie!",
    footer: ["Hand-stretched, every day from 09:00."],
    qr_url: "https://pizza.example/feedback",
    qr_label: "Tell us how we did",
  },
};
