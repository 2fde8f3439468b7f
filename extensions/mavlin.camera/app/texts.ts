export const en = {
  mavlin: {
    camera: {
      cancelButtonLabel: 'Cancel',
      changePermissionsButton: 'Change permissions',
      codeMissingUrlMessage: "This code doesn't contain a valid url",
      codeScannedMessage: 'Scanned link: {{url}}',
      codeScannedTitle: 'QR Code scanned',
      missingPermissionAlertTitle: 'Missing permissions',
      openButtonLabel: 'Open',
      openSettingsButtonLabel: 'Open settings',
      permissionNotGranted: 'Camera permission not granted.',
    },
  },
} as const;

declare module '@mavlin/core' {
  interface Texts {
    'mavlin.camera': typeof en.mavlin.camera;
  }
}
