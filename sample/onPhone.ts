import { TurboModuleRegistry, type TurboModule } from 'react-native';
import { isSampleHost } from './hosts';

interface SourceCode extends TurboModule {
  getConstants(): { scriptURL: string };
}

const { scriptURL } = TurboModuleRegistry.getEnforcing<SourceCode>('SourceCode').getConstants();

/**
 * The computer that serves this code runs the sample services, too. It is reached at the same URL,
 * whether the phone is an emulator, at a cable or in a Wi-Fi network.
 */
const [computer] = /^https?:\/\/[^/]+/.exec(scriptURL) ?? [];

if (!computer) {
  console.warn('The sample services are out of reach: no computer has served this code.');
}

const { fetch } = globalThis;

globalThis.fetch = (url, options) => {
  const [origin, host = ''] = /^https:\/\/([^/?#]+)/.exec(String(url)) ?? [];
  if (!origin || !isSampleHost(host)) return fetch(url, options);
  return fetch(String(url).replace(origin, `${computer}/${host}`), options);
};
