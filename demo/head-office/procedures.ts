// The texts of the standard operating procedures, which reading lessons open.
import { ownEntry } from "#core";
import { sendJson } from "../local-server.ts";
import { procedures } from "../store/training.ts";
import type { OfficeSite, StandInHeadOffice } from "./head-office.ts";

export function procedureSite(office: StandInHeadOffice): OfficeSite {
  return {
    http(request, response) {
      // `/hq/sops/abc/text?x=1` gives `abc`. The id is still percent-encoded here, so an encoded
      // slash does not break the match.
      const id = /^\/hq\/sops\/([^/?]+)\/text(?:\?|$)/.exec(request.url ?? "")?.[1];
      if (id === undefined) return false;
      function send(text: string | undefined): void {
        if (text === undefined) sendJson(response, { error: "Not found" }, 404);
        else response.writeHead(200, { "content-type": "text/markdown; charset=utf-8" }).end(text);
      }
      // Decoding happens inside `reach`, so a malformed escape becomes a rejection and ends the
      // connection, where outside it would throw into the server's handler.
      office
        .reach(() => send(ownEntry(procedures, decodeURIComponent(id))), Infinity)
        .catch(() => response.destroy());
      return true;
    },
  };
}
