// Talks to a network receipt printer straight from the browser.
import { translate } from "#core";
import { eposTestPage } from "./epos-document.ts";

export interface PrinterSetting {
  /** The printer's host, as typed. */
  ip: string;
  tls: boolean;
}

/** A little longer than the printer is given for itself, so that its own error can arrive. */
const abortAfterMs = 12_000;

/** A host, with or without a port. Anything more could send receipts to another path or site. */
export function requirePrinterAddress(ip: string): void {
  if (!/^(\w[\w.-]*|\[[\da-f:]+\])(:\d{1,5})?$/i.test(ip)) {
    throw new Error(translate("Type only the printer's name or IP address, e.g. 192.168.1.50"));
  }
}

/** In place of the browser's own words, which say nothing to a cashier. */
function noAnswer(): never {
  throw new Error(translate("printer does not answer"));
}

export async function postEpos({ ip, tls }: PrinterSetting, document: string): Promise<void> {
  requirePrinterAddress(ip);
  const request = new AbortController();
  const timer = setTimeout(() => request.abort(), abortAfterMs);
  try {
    const response = await fetch(
      `${tls ? "https" : "http"}://${ip}/cgi-bin/epos/service.cgi?devid=local_printer&timeout=10000`,
      {
        method: "POST",
        headers: { "content-type": "text/xml; charset=utf-8", SOAPAction: '""' },
        body: document,
        signal: request.signal,
      },
    ).catch(noAnswer);
    const answer = await response.text().catch(noAnswer);
    if (response.ok && answer.includes('success="true"')) return;
    const code = /code="([^"]*)"/.exec(answer)?.[1];
    throw new Error(code || translate("printer answered {status}", { status: response.status }));
  } finally {
    clearTimeout(timer);
  }
}

export function printTestPage(setting: PrinterSetting): Promise<void> {
  return postEpos(setting, eposTestPage());
}
