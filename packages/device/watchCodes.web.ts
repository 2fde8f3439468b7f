import { prepareZXingModule, readBarcodes, type ReaderOptions } from 'zxing-wasm/reader';
import reader from 'zxing-wasm/reader/zxing_reader.wasm';
import type { ScannedCode } from './types';

prepareZXingModule({ overrides: { locateFile: () => reader } });

const KINDS: ReaderOptions = { formats: ['QRCode', 'EAN13'] };
const PAUSE_MS = 150;
/** The longer side of the picture that is searched, in pixels. */
const MAX_SIZE = 960;

/** Takes the current frame of the video, scaled down to make the search fast. */
function takePicture(video: HTMLVideoElement, canvas: OffscreenCanvas): ImageData {
  const scale = Math.min(1, MAX_SIZE / Math.max(video.videoWidth, video.videoHeight));
  const width = (canvas.width = Math.round(video.videoWidth * scale));
  const height = (canvas.height = Math.round(video.videoHeight * scale));
  const drawing = canvas.getContext('2d', { willReadFrequently: true })!;
  drawing.drawImage(video, 0, 0, width, height);
  return drawing.getImageData(0, 0, width, height);
}

/** Searches a running video for codes until the signal is aborted. */
export async function watchCodes(
  video: HTMLVideoElement,
  onCodes: (codes: readonly ScannedCode[]) => void,
  signal: AbortSignal,
): Promise<void> {
  const canvas = new OffscreenCanvas(1, 1);
  while (!signal.aborted) {
    const found = video.videoWidth ? await readBarcodes(takePicture(video, canvas), KINDS) : [];
    if (found.length && !signal.aborted) onCodes(found.map(({ text }) => ({ value: text })));

    await new Promise((resolve) => {
      setTimeout(resolve, PAUSE_MS);
    });
  }
}
