/**
 * Gives the themes Hindi display names. The keys in titles are identifiers shared with the other
 * languages, so only their values are translated.
 */
export const theme = {
  titles: { Brisane: 'रेत', BrisaneBleu: 'समुद्र', BrisaneNoir: 'रात', BrisaneRose: 'गुलाब' },
  themeChangedAlertTitle: 'थीम बदल गई',
  themeChangedAlertMessage: 'आपकी चुनी हुई थीम दिखाने के लिए ऐप फिर से शुरू होगा।',
  themeChangedAlertConfirmationButton: 'फिर से शुरू करें',
};
