// The pictures and videos that signage uses, so that a screen can fetch them before their hour comes.
import type {
  BoardLayout,
  MediaSource,
  SignageConfig,
  SignageContent,
  VideoWallScene,
} from "../catalog/signage.ts";
import { indexBy } from "../values/collections.ts";

function mediaOfLayout(layout: BoardLayout | undefined): MediaSource[] {
  return (layout?.regions ?? []).flatMap(({ src }) => src ?? []);
}

function mediaOfScene({ cell, fly, cells, items }: VideoWallScene): MediaSource[] {
  const all = [cell, fly, ...(cells ?? []), ...(items ?? [])];
  return all.flatMap((each) => (each?.kind === "media" && each.src ? each.src : []));
}

function mediaOfContent(content: SignageContent | undefined): MediaSource[] {
  const scenes = (content?.walls ?? []).flatMap((design) => design.scenes ?? []);
  return [...(content?.layouts ?? []).flatMap(mediaOfLayout), ...scenes.flatMap(mediaOfScene)];
}

function oncePerFile(media: MediaSource[]): MediaSource[] {
  return [...indexBy(media, ({ file }) => file).values()].filter(({ file }) => file);
}

/** Of screens, the standing content and every window, past or coming. A file's first record counts. */
export function signageMediaFiles(config: SignageConfig | undefined): MediaSource[] {
  return oncePerFile([
    ...(config?.screens ?? []).flatMap((entry) => mediaOfLayout(entry.layout_def)),
    ...mediaOfContent(config?.content),
    ...(config?.scheduled ?? []).flatMap(({ content }) => mediaOfContent(content)),
  ]);
}

export function contentMediaFiles(content: SignageContent | undefined): string[] {
  return oncePerFile(mediaOfContent(content)).map(({ file }) => file);
}
