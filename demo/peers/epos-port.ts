// The receipt printer's network port, for web tills. It is another origin than the page's, so a browser asks
// before it posts.
import { createServer, type IncomingMessage, type ServerResponse } from "node:http";
import { text as readText } from "node:stream/consumers";
import { listen, stop } from "../local-server.ts";
import { paperOf } from "./epos-paper.ts";
import type { ReceiptPrinter } from "./receipt-printer.ts";

/**
 * Serves a receipt printer over HTTP on the local machine, under a single path. `answer` deals
 * with the browser's preflight and with requests of the wrong form, then `print` turns the body
 * into paper or an error code. A job that the printer refuses still gets status 200, with the code
 * inside the XML reply. Each written reply carries these headers, without which a browser would
 * keep it from the page.
 */
const crossOrigin = {
  "access-control-allow-origin": "*",
  "access-control-allow-methods": "POST",
  "access-control-allow-headers": "content-type, soapaction",
  "access-control-allow-private-network": "true",
};

/** The printer's error code; "" once it has printed. */
function print(printer: ReceiptPrinter, device: string | null, document: string): string {
  // The order of the checks decides which code wins: an unreadable document for an unknown device
  // reports the device.
  const lines = paperOf(document);
  if (device !== "local_printer") return "DeviceNotFound";
  if (!lines) return "SchemaError";
  if (!printer.hasPaper) return "EPTR_REC_EMPTY";
  printer.lines(lines);
  return "";
}

async function answer(printer: ReceiptPrinter, request: IncomingMessage, response: ServerResponse) {
  const { pathname, searchParams } = new URL(request.url ?? "/", "http://printer");
  if (pathname !== "/cgi-bin/epos/service.cgi") return response.writeHead(404, crossOrigin).end();
  // Answered before the header check, because a preflight does not carry the `soapaction` header
  // itself.
  if (request.method === "OPTIONS") return response.writeHead(204, crossOrigin).end();
  const isSoap = request.headers["content-type"]?.startsWith("text/xml") && request.headers.soapaction;
  if (request.method !== "POST" || !isSoap) return response.writeHead(400, crossOrigin).end();

  const code = print(printer, searchParams.get("devid"), await readText(request));
  return response
    .writeHead(200, { ...crossOrigin, "content-type": "text/xml; charset=utf-8" })
    .end(
      '<s:Envelope xmlns:s="http://schemas.xmlsoap.org/soap/envelope/"><s:Body>' +
        `<response success="${!code}" code="${code}"/></s:Body></s:Envelope>`,
    );
}

/** `address` is what a manager types into the web till's settings. */
export async function openEposPort(printer: ReceiptPrinter, port?: number) {
  const server = createServer((request, response) => {
    // A body that breaks off rejects here, and the connection is dropped instead of leaving the
    // rejection unhandled.
    answer(printer, request, response).catch(() => response.destroy());
  });
  return { address: `127.0.0.1:${await listen(server, port)}`, stop: () => stop(server) };
}
