export const liveUpdate = {
  newContentAlertTitle: 'Nytt innehåll',
  newContentAlertMessage: 'Det finns nytt innehåll i appen. Vill du ladda det nu?',
  laterButton: 'Senare',
  acceptButton: 'Ja',
};
