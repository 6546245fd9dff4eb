// Opens a camera, without sound.

function failedAs(failure: unknown, name: string): boolean {
  return failure instanceof Error && failure.name === name;
}

export function isCameraRefused(failure: unknown): boolean {
  return failedAs(failure, "NotAllowedError");
}

/** Any camera will do when there is none as asked for; after a refusal it does not ask again. */
async function openCamera(video: MediaTrackConstraints): Promise<MediaStream> {
  try {
    return await navigator.mediaDevices.getUserMedia({ video, audio: false });
  } catch (failure) {
    if (isCameraRefused(failure) || failedAs(failure, "SecurityError")) throw failure;
    return navigator.mediaDevices.getUserMedia({ video: true, audio: false });
  }
}

/** Settles once it plays. The camera is let go at `closed`, even one that opens only afterwards. */
export async function showCamera(
  video: HTMLVideoElement,
  wanted: MediaTrackConstraints,
  closed: AbortSignal,
): Promise<void> {
  const camera = await openCamera(wanted);
  for (const track of camera.getTracks()) whenClosed(closed, () => track.stop());
  if (closed.aborted) return;
  video.srcObject = camera;
  await video.play();
}

export function whenClosed(closed: AbortSignal, release: () => void): void {
  if (closed.aborted) release();
  else closed.addEventListener("abort", release);
}
