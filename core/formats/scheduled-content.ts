// Content that head office publishes ahead of time, to take over from the standing content for a while.
import { omitAbsent } from "../values/records.ts";

interface Published<Content, Release> {
  content?: Content;
  release?: Release;
}

interface ContentWindow<Content, Release> extends Published<Content, Release> {
  id: string;
  from: number;
  to?: number;
}

export interface ContentSchedule<Content, Release> extends Published<Content, Release> {
  scheduled?: readonly ContentWindow<Content, Release>[];
}

interface ContentInForce<Content, Release> extends Published<Content, Release> {
  /** The id of the window that supplies it; the standing content has none. */
  window?: string;
}

/** Of the open windows the one that opened last wins, and of two such the one listed first. */
export function scheduledContent<Content, Release>(
  schedule: ContentSchedule<Content, Release>,
  instant: number,
): ContentInForce<Content, Release> {
  let latest: ContentWindow<Content, Release> | undefined;
  for (const candidate of schedule.scheduled ?? []) {
    const open = candidate.from <= instant && instant < (candidate.to ?? Infinity);
    if (open && (!latest || candidate.from > latest.from)) latest = candidate;
  }
  const { content, release } = latest ?? schedule;
  return omitAbsent({ content, release, window: latest?.id });
}
