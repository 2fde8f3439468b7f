import { QRCodeScannerScreen } from './QRCodeScannerScreen';

export const screens = { QRCodeScannerScreen };
