/**
 * Asks in Hindi for a calendar address and an app reload.
 */
export const icalEvents = {
  noUrlMessage: 'कृपया कैलेंडर का पता दें और ऐप फिर से लोड करें।',
};
