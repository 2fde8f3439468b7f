const OWN = "script-src 'self'";
const GOOGLE_TAG = 'https://www.googletagmanager.com/gtag/js';

/**
 * The page's policy in index.html lets run only the app's own files. Where the owner has named a
 * Google tag, it also allows that one script: packages/device/analytics.web.ts loads it.
 * @param {{ EXPO_PUBLIC_GOOGLE_TAG?: string }} settings
 */
export const securityPolicy = ({ EXPO_PUBLIC_GOOGLE_TAG: tag }) => ({
  name: 'security policy',
  transformIndexHtml(page) {
    if (!page.includes(OWN)) throw new Error(`index.html has no policy with "${OWN}".`);
    return tag ? page.replace(OWN, `${OWN} ${GOOGLE_TAG}`) : page;
  },
});
