const OWN = "script-src 'self'";
const GOOGLE_TAG = 'https://www.googletagmanager.com/gtag/js';

/**
 * The Content-Security-Policy in index.html allows only the app's own scripts. With a Google tag in
 * the settings it also allows that one: packages/device/analytics.web.ts loads it.
 * @param {{ EXPO_PUBLIC_GOOGLE_TAG?: string }} settings
 */
export const securityPolicy = ({ EXPO_PUBLIC_GOOGLE_TAG: tag }) => ({
  name: 'security policy',
  transformIndexHtml(page) {
    if (!page.includes(OWN)) throw new Error(`index.html has no policy with "${OWN}".`);
    return tag ? page.replace(OWN, `${OWN} ${GOOGLE_TAG}`) : page;
  },
});
