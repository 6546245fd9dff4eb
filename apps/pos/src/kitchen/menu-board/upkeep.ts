// What a board does unseen: it keeps its media in step with head office's list, and says how it is doing.
import { type Accessor, createEffect, createMemo } from "solid-js";
import {
  type BoardHealthReport,
  type MediaSource,
  omitAbsent,
  scheduledContent,
  signageMediaFiles,
} from "#core";
import { agentCommand } from "#frame/agent/agent-command.ts";
import { agentStore } from "#frame/agent/agent-store.ts";
import { keepUnchanged } from "#frame/agent/keep-unchanged.ts";
import { linkStatus } from "#frame/agent/link-state.ts";
import { isBoardPreview, isWebTill } from "#frame/page/page.ts";
import { createTimer } from "#ui/timer.ts";
import { mediaCache } from "../signage/media-cache.ts";
import { readyReleases } from "../signage/media-plan.ts";
import { clockSync, syncedNow } from "../signage/synced-clock.ts";

declare global {
  interface Window {
    /** For the web till's heartbeat. There once a board has been shown on the page. */
    __korvuBoardHealth?: () => BoardHealthReport[];
  }
}

const mediaSyncPeriodMs = 120_000;
const boardHealthFirstMs = 5000;
const boardHealthPeriodMs = 30_000;

export function keepMediaCached(): void {
  // Before a catalogue has come, nothing is known to be wanted, and a sync would drop what is needed most.
  const wanted = createMemo<MediaSource[] | undefined>((before) => {
    const { catalog } = agentStore;
    return catalog ? keepUnchanged(before, signageMediaFiles(catalog.hq?.boards)) : undefined;
  });

  function sync(): void {
    const media = wanted();
    if (media) void mediaCache.syncMediaCache(media);
  }
  createEffect(sync);
  createTimer().every(mediaSyncPeriodMs, sync);
}

type Playing = Pick<BoardHealthReport, "screen" | "wall" | "scene">;

function boardHealthRecord(playing: Playing): BoardHealthReport {
  const boards = agentStore.catalog?.hq?.boards ?? {};
  const wanted = signageMediaFiles(boards);
  const cached = mediaCache.cachedFiles();
  return omitAbsent({
    ...playing,
    release: scheduledContent(boards, syncedNow()).release?.id,
    ready: readyReleases(boards, cached),
    media: { have: wanted.filter(({ file }) => cached.has(file)).length, want: wanted.length },
    errors_1h: mediaCache.recentMediaFailures(),
    w: window.innerWidth,
    h: window.innerHeight,
    clock: clockSync(),
    at: Date.now(),
  });
}

export function reportHealth(playing: Accessor<Playing>): void {
  const reports = () => (playing().screen ? [boardHealthRecord(playing())] : []);
  window.__korvuBoardHealth = reports;
  if (isBoardPreview || isWebTill) return;

  function send(): void {
    if (linkStatus() !== "open") return;
    // A lost report is not worth a word to the guests: the next one follows shortly.
    for (const report of reports()) agentCommand("boardHealth", report).catch(() => undefined);
  }
  createTimer().after(boardHealthFirstMs, send);
  createTimer().every(boardHealthPeriodMs, send);
}
