import { useEffect, useEffectEvent, useMemo } from 'react';
import { View } from 'react-native';
import { appInfo, onAppState, platform, WebPage } from '@mavlin/device';
import { useIsInFront } from './useIsInFront';

function Failure({ tell }: { tell: () => void }) {
  useEffect(tell, [tell]);
  return <View />;
}

interface Props {
  uri: string;
  onError: () => void;
  /** The user is elsewhere, where she could not turn its sound off. */
  onLeave: () => void;
}

/** The page of a publisher that plays one video. */
export function PlayingPage({ uri, onError, onLeave }: Props) {
  const leave = useEffectEvent(onLeave);
  const isInFront = useIsInFront();

  useEffect(() => {
    if (!isInFront) leave();
  }, [isInFront]);

  // Android would let the page play on.
  useEffect(
    () =>
      platform === 'android'
        ? onAppState((state) => {
            if (state === 'background') leave();
          })
        : undefined,
    [],
  );

  // Some play only for who says where the page is shown. A browser says so by itself.
  const source = useMemo(
    () => ({ uri, headers: { Referer: `https://${appInfo.packageId}` } }),
    [uri],
  );

  return <WebPage playsAtOnce source={source} renderError={() => <Failure tell={onError} />} />;
}
