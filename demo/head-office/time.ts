// Head office's clock, by which screens on its origin keep in step.
import { sendJson } from "../local-server.ts";
import type { Premises } from "../premises.ts";
import type { OfficeSite, StandInHeadOffice } from "./head-office.ts";

export function timeSite(office: StandInHeadOffice, { now }: Premises): OfficeSite {
  return {
    http(request, response) {
      if (request.url?.split("?")[0] !== "/time") return false;
      office.reach(now).then(
        (t) => sendJson(response, { t }),
        () => response.destroy(),
      );
      return true;
    },
  };
}
