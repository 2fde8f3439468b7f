import { useEffect, useEffectEvent, useMemo } from 'react';
import { View } from 'react-native';
import { appInfo, onAppState, platform, WebPage } from '@mavlin/device';
import { useIsInFront } from './useIsInFront';

/** `WebPage` reports a failure only by rendering something in place of the page. */
function Failure({ onError }: { onError: () => void }) {
  useEffect(onError, [onError]);
  return <View />;
}

interface Props {
  uri: string;
  onError: () => void;
  /** The video is out of sight, so the user couldn't turn its sound off. */
  onLeave: () => void;
}

/** A web page that plays one video. */
export function VideoPage({ uri, onError, onLeave }: Props) {
  const leave = useEffectEvent(onLeave);
  const isInFront = useIsInFront();

  useEffect(() => {
    if (!isInFront) leave();
  }, [isInFront]);

  // On Android the page would go on playing in the background.
  useEffect(
    () =>
      platform === 'android'
        ? onAppState((state) => {
            if (state === 'background') leave();
          })
        : undefined,
    [],
  );

  // Some services play only with a referrer, which a browser sends by itself.
  const source = useMemo(
    () => ({ uri, headers: { Referer: `https://${appInfo.packageId}` } }),
    [uri],
  );

  return <WebPage autoplays source={source} renderError={() => <Failure onError={onError} />} />;
}
