import { appInfo } from '@mavlin/device';
import { at, document } from '../service';

/**
 * Code packages are numbered from 1, the one that the app was installed with. With ?update=2 the
 * app finds a newer one at its second request, which it sends when somebody comes back to it.
 */
const newest = Number(new URLSearchParams(globalThis.location?.search).get('update') ?? 1);

let offered = 1;

const packageFor = (os: 'android' | 'ios') => ({
  [`${os}BinaryVersionName`]: appInfo.version,
  [`${os}BundleVersionCode`]: offered,
  [`${os}BundleUrl`]: `https://updates.example/${os}/${offered}`,
});

export const cloud = [
  at('cloud').get('/mavlin.live-update/v1/apps/:appId', ({ params }) => {
    const attributes = { ...packageFor('android'), ...packageFor('ios') };
    offered = newest;

    return document({ type: 'mavlin.live-update.apps', id: params['appId']!, attributes });
  }),
];
