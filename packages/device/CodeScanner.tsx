import { useRef, useState } from 'react';
import { View, type GestureResponderEvent } from 'react-native';
import { CameraView, type BarcodeScanningResult } from 'expo-camera';
import type { CodeScannerProps } from './types';

const KINDS = { barcodeTypes: ['qr', 'ean13'] } as const satisfies { barcodeTypes: string[] };
const FILL = { flex: 1 } as const;

/**
 * The back camera, which looks for QR codes and bar codes as long as it is shown. Two fingers bring
 * what is far away nearer.
 */
export function CodeScanner({ onCodes, style }: CodeScannerProps) {
  const [zoom, setZoom] = useState(0);
  const pinch = useRef<{ distance: number; zoom: number }>(undefined);

  const follow = ({
    nativeEvent: {
      touches: [one, other],
    },
  }: GestureResponderEvent): void => {
    if (!one || !other) return void (pinch.current = undefined);
    const distance = Math.hypot(one.pageX - other.pageX, one.pageY - other.pageY);
    pinch.current ??= { distance, zoom };
    // Fingers that move apart by as much as a hand can hold go all the way.
    setZoom(
      Math.min(1, Math.max(0, pinch.current.zoom + (distance - pinch.current.distance) / 300)),
    );
  };

  return (
    <View
      style={style}
      onTouchMove={follow}
      onTouchEnd={() => {
        pinch.current = undefined;
      }}
    >
      <CameraView
        style={FILL}
        zoom={zoom}
        barcodeScannerSettings={KINDS}
        onBarcodeScanned={({ data }: BarcodeScanningResult) => onCodes([{ value: data }])}
      />
    </View>
  );
}
