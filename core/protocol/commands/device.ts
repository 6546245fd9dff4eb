// The device itself: joining a store, its screens, its lock, and what it reports of its own health.
import type { ScreenSettings } from "../../kitchen/screen-settings.ts";
import type { DeviceRole } from "../agent-status.ts";
import type { Acts, Answers, NoArgs } from "./command.ts";

/** A code with which one new device may join the store. */
export interface JoinCodeOffer {
  code: string;
  port: number;
  /** Where this till can be reached, as "host:port". */
  hosts?: string[];
  /** The version of pairing that this till speaks. */
  pair_v?: number;
  expires: number;
}

/** Read out to head office, which answers with the digits that unlock the device. */
export interface DeviceAccessCode {
  code: string;
  expires_at: number;
}

export type BoardHealthReport = {
  screen: string;
  release?: string;
  /** The releases whose media are all cached. */
  ready: string[];
  media: { have: number; want: number };
  errors_1h: number;
  w: number;
  h: number;
  wall?: string;
  scene?: string;
  clock: { offset: number; rtt: number; source: "none" | "till" | "cloud" };
  at: number;
};

export interface DeviceServices {
  setScreen: Acts<Partial<Omit<ScreenSettings, "updated_at" | "by">> & { stations: string[] }>;
  reportUiError: Acts<{ message: string; where: string }>;
  boardHealth: Acts<BoardHealthReport>;

  createJoinCode: Answers<{ role?: DeviceRole }, JoinCodeOffer>;
  /** A refusal may carry the result `{ older }`: the address of a till with older pairing, to try again with. */
  pair: Acts<{ code: string; hosts?: string[]; host?: string; secure?: true; older?: string }>;
  allowScreen: Acts<{ request: string }>;
  denyScreen: Acts<{ request: string }>;
  removeScreen: Acts<{ screen: string }>;

  deviceAccessCode: Answers<NoArgs, DeviceAccessCode>;
  deviceUnlock: Acts<{ code: string }>;
  deviceLock: Acts<NoArgs>;
  /** The code arrives as the status's `adoption`. */
  requestAdoption: Acts<NoArgs>;
  promoteMain: Acts<NoArgs>;
  setBrowserScreens: Acts<{ allowed: boolean }>;
  kioskApprove: Answers<{ action: "unlock" | "release"; device: string }, { by: string }>;
}
