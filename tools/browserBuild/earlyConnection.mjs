/**
 * A release asks for its content once all scripts have run. By then the browser has reached the
 * service, which takes a phone a third of a second.
 * @param {{ EXPO_PUBLIC_SERVICE_DOMAIN?: string }} settings
 */
export const earlyConnection = ({ EXPO_PUBLIC_SERVICE_DOMAIN: domain }) => ({
  name: 'early connection',
  transformIndexHtml: () =>
    domain && [
      // With `crossorigin`, as the app's own requests: else they would open another connection.
      { tag: 'link', attrs: { rel: 'preconnect', href: `https://cms.${domain}`, crossorigin: '' } },
    ],
});
