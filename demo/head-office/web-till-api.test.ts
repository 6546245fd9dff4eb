// The stand-ins that a web till speaks HTTP to, asked by the web till's own code.
import { createServer } from "node:http";
import { expect, onTestFinished, test, vi } from "vitest";
import { newSigningKeys } from "#core";
import { signedPost, webTillApi } from "../../apps/pos/src/webtill/client/api.ts";
import { registrationOf } from "../../apps/pos/src/webtill/client/registration.ts";
import { postEpos, printTestPage } from "../../apps/pos/src/webtill/printing/epos-printer.ts";
import { listen, stop } from "../local-server.ts";
import { openRestaurant } from "../restaurant.ts";

/**
 * Runs the web till's client code in Node against a real HTTP server on a free local port. `open`
 * replaces the global `fetch` with one that resolves relative paths against that server, as a
 * browser would against its origin, and undoes this when the test ends. A request that the
 * restaurant does not handle gets a bare HTML page with status 200, which the printing test uses
 * as something that is no printer.
 */
async function open() {
  const restaurant = await openRestaurant({ morning: false });
  const server = createServer(
    (request, response) => restaurant.http(request, response) || response.end("<html>"),
  );
  const host = `127.0.0.1:${await listen(server)}`;
  const plainFetch = fetch;
  vi.stubGlobal("fetch", (url: string, init: RequestInit) =>
    plainFetch(new URL(url, `http://${host}`), init),
  );
  onTestFinished(() => {
    vi.unstubAllGlobals();
    restaurant.close();
    stop(server);
  });
  return { ...restaurant, host };
}

test("a link works once, and head office answers only the key that was registered", async () => {
  const { webTills } = await open();
  const [keys, stranger] = [await newSigningKeys(), await newSigningKeys()];
  const setup = { link: webTills.invite("kds").link, role: "till", pubkey: keys.publicKey };
  const device = registrationOf((await webTillApi("register", setup)).body, keys.privateKey);
  // The set-up asked for a till, but the role that the link was made for wins.
  if (device?.role !== "kds") throw new Error("The link did not set up a kitchen screen");
  await expect(webTillApi("register", setup)).rejects.toThrow("has been used");

  expect((await signedPost(device, "lockout", { level: 1 }, { fails: 5 })).body).toEqual({ ok: true });
  await expect(signedPost({ ...device, privateKey: stranger.privateKey }, "refresh")).rejects.toThrow(
    "not known",
  );
  // "status" is signed but "request" is sent, so the text that head office rebuilds does not match
  // the signature.
  await expect(signedPost(device, "access", { action: "status" }, { action: "request" })).rejects.toThrow(
    "not known",
  );
});

test("printing fails in the printer's own words, and never posts to another path", async () => {
  const { printer, printerAddress: ip, host } = await open();
  await expect(postEpos({ ip, tls: false }, "<text>")).rejects.toThrow("SchemaError");
  await expect(printTestPage({ ip: host, tls: false })).rejects.toThrow("printer answered 200");
  // The `?` would turn the printer's own path into a query and post to `/collect` instead.
  await expect(printTestPage({ ip: `${host}/collect?`, tls: false })).rejects.toThrow(
    "Type only the printer's",
  );
  await expect(printTestPage({ ip: "127.0.0.1:1", tls: false })).rejects.toThrow("printer does not answer");
  printer.hasPaper = false;
  await expect(printTestPage({ ip, tls: false })).rejects.toThrow("EPTR_REC_EMPTY");
  // Covers every attempt above, not only the one without paper.
  expect(printer.printed).toEqual([]);
});
