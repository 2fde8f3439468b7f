import { goBack, openInModal } from 'mavlin.navigation';
import { ext } from '../ext';

export interface ScanResult {
  data: string;
}

export interface ScannerParams {
  /** Gets the first code. The screen then waits to be closed. */
  onQRCodeScanned?: (result: ScanResult) => void;
  title?: string;
}

declare module '@mavlin/core' {
  interface Screens {
    'mavlin.camera.QRCodeScannerScreen': ScannerParams;
  }
}

/** Opens the scanner over the whole app, and leaves it to the caller to close it. */
export function navigateToQRCodeScannerScreen(
  onQRCodeScanned: ScannerParams['onQRCodeScanned'],
  title?: string,
): void {
  openInModal(ext('QRCodeScannerScreen'), { onQRCodeScanned, title });
}

/** Has the user scan one code. The scanner is closed again when `callback` gets its text. */
export function scanQRCode(callback: (text: string) => void, title?: string): void {
  navigateToQRCodeScannerScreen(({ data }) => {
    goBack();
    callback(data);
  }, title);
}
