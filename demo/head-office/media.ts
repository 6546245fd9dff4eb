// The pictures and videos that head office hosts: the files of media/, under /media/.
import { readdirSync, readFileSync } from "node:fs";
import { extname } from "node:path";
import { sendJson } from "../local-server.ts";
import type { OfficeSite, StandInHeadOffice } from "./head-office.ts";

/**
 * Built from this module's own URL, so the folder is found whatever directory the demo is started
 * from.
 */
const folder = new URL("media/", import.meta.url);
const contentTypes: Record<string, string> = { ".webp": "image/webp", ".webm": "video/webm" };

/**
 * The names are read once, when the site is made. A file added to the folder later gets a 404, and
 * only a listed name reaches the disk.
 */
export function mediaSite(office: StandInHeadOffice): OfficeSite {
  const files = readdirSync(folder);
  return {
    http(request, response) {
      const file = /^\/media\/([^?]*)/.exec(request.url ?? "")?.[1];
      if (file === undefined) return false;
      function send(name: string): void {
        response.writeHead(200, {
          "content-type": contentTypes[extname(name)],
          "cache-control": "max-age=3600",
        });
        response.end(readFileSync(new URL(name, folder)));
      }
      // `Infinity` means that a slow line delays a picture by `slowMs` but never times it out.
      // While the internet is gone `reach` rejects, and the browser sees a broken connection
      // instead of a status.
      office
        .reach(
          () => (files.includes(file) ? send(file) : sendJson(response, { error: "Not found" }, 404)),
          Infinity,
        )
        .catch(() => response.destroy());
      return true;
    },
  };
}
