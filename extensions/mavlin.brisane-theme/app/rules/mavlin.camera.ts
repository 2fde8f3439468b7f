import { defineRules, type Style } from '@mavlin/theme';

export const rules = (): Style =>
  defineRules({
    'mavlin.camera.QRCodeScanner': {
      cameraContainer: { flex: 1, alignItems: 'center', justifyContent: 'center' },
      cameraView: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
      cameraFocusFrame: { width: 175, height: 165, resizeMode: 'contain' },
    },
  });
