import { useEffect, useMemo } from 'react';
import { View } from 'react-native';
import { appInfo, WebPage } from '@mavlin/device';

function Failure({ tell }: { tell: () => void }) {
  useEffect(tell, [tell]);
  return <View />;
}

/** The page of a publisher that plays one video. */
export function PlayingPage({ uri, onError }: { uri: string; onError: () => void }) {
  // Some play only for who says where the page is shown. A browser says so by itself.
  const source = useMemo(() => ({ uri, headers: { Referer: `https://${appInfo.packageId}` } }), [uri]);
  return <WebPage source={source} renderError={() => <Failure tell={onError} />} />;
}
