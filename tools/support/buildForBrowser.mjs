import { expo, finished } from './expo.mjs';

/** Writes the browser build to a folder, with the sample services or, for a release, without them. */
export async function buildForBrowser({ release = false, folder = 'dist' } = {}) {
  const env = { EXPO_PUBLIC_RELEASE: String(release) };
  await finished(expo(['export', '--platform', 'web', '--output-dir', folder], { env, stdio: ['ignore', 'pipe', 'pipe'] }));
}
