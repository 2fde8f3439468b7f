import { appInfo } from '@mavlin/device';
import { at, document } from '../service';

/**
 * Code packages are numbered from 1, the one that the app was installed with. ?update=2 offers a
 * newer one to whoever comes back to the app: until then it has the newest.
 */
const next = Number(new URLSearchParams(globalThis.location?.search).get('update') ?? 1);

let offered = 1;

const packageFor = (os: 'android' | 'ios') => ({
  [`${os}BinaryVersionName`]: appInfo.version,
  [`${os}BundleVersionCode`]: offered,
  [`${os}BundleUrl`]: `https://updates.example/${os}/${offered}`,
});

export const cloud = [
  at('cloud').get('/mavlin.live-update/v1/apps/:appId', ({ params }) => {
    const attributes = { ...packageFor('android'), ...packageFor('ios') };
    offered = next;

    return document({ type: 'mavlin.live-update.apps', id: params['appId']!, attributes });
  }),
];
