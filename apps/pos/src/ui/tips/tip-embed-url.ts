// The address of a video site's own player for a link to one of its videos. Only the video's id is
// taken from the link, so no link can put another site into the frame.

const youTubeLink = /(?:youtube\.com\/(?:watch\?v=|embed\/|shorts\/)|youtu\.be\/)([\w-]{6,20})/;
const vimeoLink = /vimeo\.com\/(?:video\/)?(\d{3,12})/;

/** Null for any other address, which is played as a video file. */
export function tipEmbedUrl(url: string): string | null {
  const youTubeId = youTubeLink.exec(url)?.[1];
  if (youTubeId) {
    return `https://www.youtube-nocookie.com/embed/${youTubeId}?autoplay=1&mute=1&controls=0&playsinline=1&rel=0`;
  }
  const vimeoId = vimeoLink.exec(url)?.[1];
  return vimeoId ? `https://player.vimeo.com/video/${vimeoId}?autoplay=1&muted=1&background=1` : null;
}
