import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import { startNewRelease } from './newRelease';
import type { CodeScannerProps, ScannedCode } from './types';

/** Shows the picture of the back camera, and finds codes in it until the signal is aborted. */
async function scan(
  video: HTMLVideoElement,
  onCodes: (codes: readonly ScannedCode[]) => void,
  signal: AbortSignal,
): Promise<void> {
  // The reader is large, and loads while the camera starts.
  const reader = import('./watchCodes.web');
  const stream = await navigator.mediaDevices.getUserMedia({
    video: { facingMode: 'environment', width: { ideal: 1280 } },
  });

  const stop = () => {
    for (const track of stream.getTracks()) track.stop();
  };

  if (signal.aborted) return stop();
  signal.addEventListener('abort', stop);
  video.srcObject = stream;
  await (await reader).watchCodes(video, onCodes, signal);
}

/** Shows the picture of the back camera, and finds QR codes and bar codes in it. */
export function CodeScanner({ onCodes, style }: CodeScannerProps) {
  const video = useRef<HTMLVideoElement>(null);
  const report = useEffectEvent(onCodes);

  useEffect(() => {
    const controller = new AbortController();

    scan(
      video.current!,
      (codes) => {
        report(codes);
      },
      controller.signal,
    ).catch((error: unknown) => {
      if (controller.signal.aborted) return;
      console.warn('The code scanner could not be started.', error);
      void startNewRelease(error);
    });

    return () => {
      controller.abort();
    };
  }, []);

  return (
    <View style={style}>
      <video ref={video} autoPlay muted playsInline style={FILL} />
    </View>
  );
}

const FILL = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
  objectFit: 'cover',
} as const;
