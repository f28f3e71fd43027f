import { loadCodeReader } from './loadCodeReader'

const camera = { facingMode: 'environment', width: { ideal: 1280 }, height: { ideal: 720 } }

const showCamera = async (video: HTMLVideoElement, signal: AbortSignal) => {
  const stream = await navigator.mediaDevices.getUserMedia({ video: camera })
  const stop = () => {
    // The last picture stays until the scanner has gone.
    video.pause()
    for (const track of stream.getTracks()) track.stop()
  }
  if (signal.aborted) return stop()
  signal.addEventListener('abort', stop)
  video.srcObject = stream
}

/** Shows what the camera of a browser sees, and reads the codes in it. */
export const scanVideo = async (
  video: HTMLVideoElement,
  onCode: (text: string) => void,
  signal: AbortSignal,
) => {
  const [readCode] = await Promise.all([loadCodeReader(), showCamera(video, signal)])
  while (!signal.aborted) {
    // Most pictures hold no code, and the first ones are none yet.
    const text = await readCode(video).catch(() => undefined)
    if (text) onCode(text)
    await new Promise(resolve => setTimeout(resolve, 100))
  }
}
