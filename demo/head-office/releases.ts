// Head office's releases of the web bundle: the signed offer of the newest, and its file.
import { createHash, createPrivateKey, sign } from "node:crypto";
import type { IncomingMessage, ServerResponse } from "node:http";
import type { PrivateKeyRecord } from "#core";
import { compareVersions, type OtaManifest, type OtaOffer, otaMessagePrefix } from "#native/ota/ota-offer.ts";
import { sendJson } from "../local-server.ts";
import { newOfficeKey } from "./devices.ts";
import type { OfficeSite, StandInHeadOffice } from "./head-office.ts";

export function signOffer(manifest: string, url: string, key: PrivateKeyRecord): OtaOffer {
  const privateKey = createPrivateKey({ key: { ...key }, format: "jwk" });
  const signature = sign(null, Buffer.from(otaMessagePrefix + manifest), privateKey).toString("base64url");
  return { manifest, signature, url };
}

export class BundleReleases implements OfficeSite {
  newest: { version: string; offer: OtaOffer; file: Buffer } | undefined;
  /** The query of each device that has asked. */
  readonly asked: URLSearchParams[] = [];

  /** Only a build that was given the key's public half takes these bundles. */
  constructor(
    private readonly office: Pick<StandInHeadOffice, "reach">,
    private readonly key: PrivateKeyRecord = newOfficeKey(),
  ) {}

  /** `api` is the origin by which devices know this server. */
  publish(release: Pick<OtaManifest, "version" | "api"> & Partial<OtaManifest>): void {
    const { version } = release;
    const file = Buffer.from(`Korvu Till ${version}`);
    const manifest: OtaManifest = {
      app: "till",
      min_native: "1.0.0",
      sha256: createHash("sha256").update(file).digest("hex"),
      size: file.length,
      published: new Date().toISOString(),
      ...release,
    };
    const offer = signOffer(JSON.stringify(manifest), `/ota/till/${version}.zip`, this.key);
    this.newest = { version, offer, file };
  }

  http(request: IncomingMessage, response: ServerResponse): boolean {
    const url = new URL(request.url ?? "/", "http://office");
    if (!url.pathname.startsWith("/ota/")) return false;
    // The mobile app's pages have an origin of their own.
    response.setHeader("access-control-allow-origin", "*");
    this.office.reach(() => this.answer(url, response)).catch(() => response.destroy());
    return true;
  }

  private answer({ pathname, searchParams }: URL, response: ServerResponse): void {
    const { newest } = this;
    if (pathname === "/ota/till/latest") {
      this.asked.push(searchParams);
      const isNews = newest && compareVersions(newest.version, searchParams.get("v") ?? "") > 0;
      if (isNews) sendJson(response, newest.offer);
      else response.writeHead(204).end();
    } else if (pathname === newest?.offer.url) response.end(newest.file);
    else sendJson(response, { error: "Not found" }, 404);
  }
}
