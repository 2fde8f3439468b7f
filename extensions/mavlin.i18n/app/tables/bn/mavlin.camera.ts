/**
 * Bengali code scanning texts. {{url}} takes the scanned link; a code without one has its own
 * message, with no slot.
 */
export const camera = {
  cancelButtonLabel: 'বাতিল করুন',
  changePermissionsButton: 'অনুমতি বদলান',
  codeMissingUrlMessage: 'এই কোডে কোনো লিংক নেই',
  codeScannedMessage: 'কোডের লিংক: {{url}}',
  codeScannedTitle: 'কোড পড়া হয়েছে',
  missingPermissionAlertTitle: 'ক্যামেরার অনুমতি নেই',
  openButtonLabel: 'খুলুন',
  openSettingsButtonLabel: 'সেটিংস খুলুন',
  permissionNotGranted: 'কোড পড়তে অ্যাপের ক্যামেরা দরকার।',
};
