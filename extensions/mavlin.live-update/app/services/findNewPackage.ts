import { appInfo, platform } from '@mavlin/device';
import { isRecord } from '@mavlin/values';
import type { UpdateVersion } from '../state';

export interface CodePackage extends Required<UpdateVersion> {
  address: string;
}

/**
 * The package that the cloud service offers, when it is for the installed app and newer than the
 * last one fetched.
 */
export function findNewPackage(status: unknown, current: UpdateVersion): CodePackage | undefined {
  const os = platform === 'ios' ? 'ios' : 'android';
  const offered = isRecord(status) && isRecord(status['data']) && status['data']['attributes'];
  if (!isRecord(offered)) throw new Error('The answer names no code package.');
  const {
    [`${os}BinaryVersionName`]: binaryVersionName,
    [`${os}BundleVersionCode`]: version,
    [`${os}BundleUrl`]: address,
  } = offered;
  if (binaryVersionName !== appInfo.version || typeof version !== 'number') return undefined;
  // The packages of another app version were counted anew.
  const isNewer = version > (current.binaryVersionName === binaryVersionName ? current.version : 1);
  if (!isNewer) return undefined;
  // What comes over an open line could be anybody's.
  if (typeof address !== 'string' || !address.startsWith('https://')) {
    throw new Error(`A code package is fetched over https only, not from ${String(address)}.`);
  }

  return { binaryVersionName, version, address };
}
