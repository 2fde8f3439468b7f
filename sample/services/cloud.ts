import { appInfo } from '@mavlin/device';
import { at, document } from '../service';

/**
 * Code packages are numbered from 1, the one that the app was installed with. ?update=2 offers a
 * newer one.
 */
const offered = Number(new URLSearchParams(globalThis.location?.search).get('update') ?? 1);

const packageFor = (os: 'android' | 'ios') => ({
  [`${os}BinaryVersionName`]: appInfo.version,
  [`${os}BundleVersionCode`]: offered,
  [`${os}BundleUrl`]: `https://updates.example/${os}/${offered}`,
});

export const cloud = [
  at('cloud').get('/mavlin.live-update/v1/apps/:appId', ({ params }) =>
    document({
      type: 'mavlin.live-update.apps',
      id: params['appId']!,
      attributes: { ...packageFor('android'), ...packageFor('ios') },
    }),
  ),
];
