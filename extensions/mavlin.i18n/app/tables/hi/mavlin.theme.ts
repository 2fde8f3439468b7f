export const theme = {
  themeChangedAlertTitle: 'थीम बदल गई',
  themeChangedAlertMessage: 'आपकी चुनी हुई थीम दिखाने के लिए ऐप फिर से शुरू होगा।',
  themeChangedAlertConfirmationButton: 'फिर से शुरू करें',
};
