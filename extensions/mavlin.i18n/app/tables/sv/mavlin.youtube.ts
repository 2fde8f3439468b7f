export const youtube = {
  noKeyMessage: 'De här videorna behöver en nyckel som appen byggdes utan.',
  noChannelMessage: 'De här videorna går inte att hitta längre.',
  quotaMessage: 'Så många har tittat i dag att videorna behöver vila. De är tillbaka i morgon.',
};
