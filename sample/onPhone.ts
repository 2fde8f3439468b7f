import { TurboModuleRegistry, type TurboModule } from 'react-native';
import { isSampleHost } from './hosts';

interface SourceCode extends TurboModule {
  getConstants(): { scriptURL: string };
}

const { scriptURL } = TurboModuleRegistry.getEnforcing<SourceCode>('SourceCode').getConstants();

/**
 * Who serves the code answers for the sample services, too. So whatever way the one has come, in an
 * emulator, at the cable or over Wi-Fi, leads to the other.
 */
const [computer] = /^https?:\/\/[^/]+/.exec(scriptURL) ?? [];

if (!computer) {
  console.warn('The sample services are out of reach: no computer has served this code.');
}

const { fetch } = globalThis;

globalThis.fetch = (address, options) => {
  const [start, host = ''] = /^https:\/\/([^/?#]+)/.exec(String(address)) ?? [];
  if (!start || !isSampleHost(host)) return fetch(address, options);
  return fetch(String(address).replace(start, `${computer}/${host}`), options);
};
