/**
 * Connects to the content service while the scripts still load. A release sends its first request
 * after that, and connecting takes a phone a third of a second.
 * @param {{ EXPO_PUBLIC_SERVICE_DOMAIN?: string }} settings
 */
export const earlyConnection = ({ EXPO_PUBLIC_SERVICE_DOMAIN: domain }) => ({
  name: 'early connection',
  transformIndexHtml: () =>
    domain && [
      // The app's requests have CORS, and use only a connection that was opened with it.
      { tag: 'link', attrs: { rel: 'preconnect', href: `https://cms.${domain}`, crossorigin: '' } },
    ],
});
