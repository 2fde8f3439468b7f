import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import { startNewRelease } from './newRelease';
import type { CodeScannerProps, ScannedCode } from './types';

/** Shows what the back camera sees, and reads the codes in it until the signal ends both. */
async function scan(
  video: HTMLVideoElement,
  onCodes: (codes: readonly ScannedCode[]) => void,
  signal: AbortSignal,
): Promise<void> {
  // What reads the codes is heavy, and comes while the camera opens its eye.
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

/** The back camera, which looks for QR codes and bar codes as long as it is shown. */
export function CodeScanner({ onCodes, style }: CodeScannerProps) {
  const video = useRef<HTMLVideoElement>(null);
  const report = useEffectEvent(onCodes);

  useEffect(() => {
    const end = new AbortController();

    scan(
      video.current!,
      (codes) => {
        report(codes);
      },
      end.signal,
    ).catch((error: unknown) => {
      if (end.signal.aborted) return;
      console.warn('The camera finds no codes.', error);
      void startNewRelease(error);
    });

    return () => {
      end.abort();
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
