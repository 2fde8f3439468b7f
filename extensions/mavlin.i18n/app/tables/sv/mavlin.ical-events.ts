export const icalEvents = {
  noUrlMessage: 'Ange adressen till kalendern och ladda om appen.',
};
