import { appInfo, platform } from '@mavlin/device';
import { isRecord } from '@mavlin/values';
import type { UpdateVersion } from '../state';

export interface CodePackage extends Required<UpdateVersion> {
  url: string;
}

/**
 * Returns the code package in a response of the cloud service, if it is for the installed version
 * of the app and newer than the last downloaded one.
 */
export function findNewPackage(status: unknown, current: UpdateVersion): CodePackage | undefined {
  const os = platform === 'ios' ? 'ios' : 'android';
  const attributes = isRecord(status) && isRecord(status['data']) && status['data']['attributes'];
  if (!isRecord(attributes)) throw new Error('The response contains no code package.');
  const {
    [`${os}BinaryVersionName`]: binaryVersionName,
    [`${os}BundleVersionCode`]: version,
    [`${os}BundleUrl`]: url,
  } = attributes;
  if (binaryVersionName !== appInfo.version || typeof version !== 'number') return undefined;

  // The numbers start again with each version of the app.
  const isSameApp = current.binaryVersionName === binaryVersionName;
  const currentVersion = isSameApp ? current.version : 1;
  if (version <= currentVersion) return undefined;

  // Without https, an attacker could replace the code.
  if (typeof url !== 'string' || !url.startsWith('https://')) {
    throw new Error(`A code package is fetched over https only, not from ${String(url)}.`);
  }

  return { binaryVersionName, version, url };
}
