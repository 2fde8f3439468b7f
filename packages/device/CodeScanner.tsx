import { useRef, useState } from 'react';
import { View, type GestureResponderEvent } from 'react-native';
import { CameraView, type BarcodeScanningResult } from 'expo-camera';
import type { CodeScannerProps } from './types';

const KINDS = { barcodeTypes: ['qr', 'ean13'] } as const satisfies { barcodeTypes: string[] };
const FILL = { flex: 1 } as const;
/** How far two fingers of a hand can move apart, in points. That much zooms all the way. */
const FULL_ZOOM_DISTANCE = 300;

/** Shows the picture of the back camera, and finds codes in it. Two fingers zoom. */
export function CodeScanner({ onCodes, style }: CodeScannerProps) {
  const [zoom, setZoom] = useState(0);
  const pinch = useRef<{ distance: number; zoom: number }>(undefined);

  const zoomByPinch = ({
    nativeEvent: {
      touches: [one, other],
    },
  }: GestureResponderEvent): void => {
    if (!one || !other) {
      pinch.current = undefined;
      return;
    }

    const distance = Math.hypot(one.pageX - other.pageX, one.pageY - other.pageY);
    pinch.current ??= { distance, zoom };

    const change = (distance - pinch.current.distance) / FULL_ZOOM_DISTANCE;
    setZoom(Math.min(1, Math.max(0, pinch.current.zoom + change)));
  };

  const endPinch = () => {
    pinch.current = undefined;
  };

  const onScanned = ({ type, data, raw = data }: BarcodeScanningResult) => {
    // An iPhone leaves out a zero at the beginning.
    onCodes([{ value: type === 'ean13' ? raw.padStart(13, '0') : raw }]);
  };

  return (
    <View style={style} onTouchMove={zoomByPinch} onTouchEnd={endPinch}>
      <CameraView
        style={FILL}
        zoom={zoom}
        barcodeScannerSettings={KINDS}
        onBarcodeScanned={onScanned}
      />
    </View>
  );
}
