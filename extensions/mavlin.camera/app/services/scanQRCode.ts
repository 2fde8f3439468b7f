import { goBack, openInModal } from 'mavlin.navigation';
import { ext } from '../ext';

export interface ScanResult {
  data: string;
}

export interface ScannerParams {
  /** Called once, with the first code. Closing the screen is up to the caller. */
  onQRCodeScanned?: (result: ScanResult) => void;
  title?: string;
}

declare module '@mavlin/core' {
  interface Screens {
    'mavlin.camera.QRCodeScannerScreen': ScannerParams;
  }
}

/** Opens the scanner in a modal. The caller has to close it. */
export function navigateToQRCodeScannerScreen(
  onQRCodeScanned: ScannerParams['onQRCodeScanned'],
  title?: string,
): void {
  openInModal(ext('QRCodeScannerScreen'), { onQRCodeScanned, title });
}

/** Opens the scanner for one code. It is closed by the time `callback` gets the code's text. */
export function scanQRCode(callback: (text: string) => void, title?: string): void {
  navigateToQRCodeScannerScreen(({ data }) => {
    goBack();
    callback(data);
  }, title);
}
