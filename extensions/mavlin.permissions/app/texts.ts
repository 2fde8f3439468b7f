export const en = {
  mavlin: {
    permissions: {
      cancel: 'Cancel',
      missingPermissionsTitle: 'Missing Permissions',
      missingPermissionsMessage: 'Please enable necessary permissions in device settings',
      alarmPermissionRationale:
        'To schedule local notifications, the app needs alarm permission enabled in the settings. You can turn this permission on or off at any time.',
      openSettings: 'Go to Settings',
    },
  },
};

declare module '@mavlin/core' {
  interface Texts {
    'mavlin.permissions': typeof en.mavlin.permissions;
  }
}
