/**
 * Words the code scanner in Hindi, from asking for the camera to opening the link. {{url}} must
 * stay as written, since the scanned link replaces it.
 */
export const camera = {
  cancelButtonLabel: 'रद्द करें',
  changePermissionsButton: 'अनुमतियाँ बदलें',
  codeMissingUrlMessage: 'इस कोड में कोई लिंक नहीं है',
  codeScannedMessage: 'कोड का लिंक: {{url}}',
  codeScannedTitle: 'कोड स्कैन हो गया',
  missingPermissionAlertTitle: 'कैमरे की अनुमति नहीं है',
  openButtonLabel: 'खोलें',
  openSettingsButtonLabel: 'सेटिंग खोलें',
  permissionNotGranted: 'कोड पढ़ने के लिए ऐप को कैमरे की ज़रूरत है।',
};
