import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import type { App } from '@mavlin/core';
import {
  alert,
  animateNextLayout,
  onShake,
  platform,
  previewHost,
  saveToGallery,
  takeScreenshot,
} from '@mavlin/device';
import { Spinner } from '@mavlin/ui';
import { getAppId } from 'mavlin.application';
import { PERMISSION_TYPES, requestPermissions } from 'mavlin.permissions';
import { endPreview } from '../services/endPreview';
import { Flash } from './Flash';
import { layer } from './layer';
import { Menu } from './Menu';
import { Tip } from './Tip';
import { Watermark } from './Watermark';

const GALLERY_PERMISSION =
  platform === 'ios'
    ? PERMISSION_TYPES.IOS_PHOTO_LIBRARY
    : PERMISSION_TYPES.ANDROID_WRITE_EXTERNAL_STORAGE;

/**
 * What lies over the shown app; `capturing` is nothing at all, `working` the menu with a spinner.
 */
type Mode = 'tip' | 'idle' | 'menu' | 'capturing' | 'flash' | 'working';

/** While a screenshot is taken, and under the menu, nothing of the preview may be seen. */
const WATERMARKED: readonly Mode[] = ['tip', 'idle', 'flash'];

export function PreviewControls({ app }: { app: App }) {
  const [mode, setMode] = useState<Mode>('tip');
  const rest = useCallback(() => {
    setMode('idle');
  }, []);

  const dismissTip = useCallback(() => {
    animateNextLayout();
    rest();
  }, [rest]);

  const shaken = useEffectEvent(() => {
    if (mode === 'tip') dismissTip();
    else if (mode === 'menu' || mode === 'idle') setMode(mode === 'menu' ? 'idle' : 'menu');
  });

  useEffect(() => {
    void requestPermissions(GALLERY_PERMISSION);
  }, []);

  useEffect(
    () =>
      onShake(() => {
        shaken();
      }),
    [],
  );

  useEffect(() => {
    if (mode !== 'capturing') return;

    takeScreenshot().then(
      (picture) => {
        saveToGallery(picture).catch(console.warn);
        setMode('flash');
      },
      () => {
        alert('Oops, screenshot failed');
        rest();
      },
    );
  }, [mode, rest]);

  const end = (andThen: () => unknown) => () => {
    setMode('working');

    endPreview(app)
      .then(andThen)
      .catch(console.warn)
      .finally(() => {
        setMode('menu');
      });
  };

  return (
    <>
      {mode === 'flash' && <Flash onEnd={rest} />}
      {WATERMARKED.includes(mode) && <Watermark />}
      {(mode === 'menu' || mode === 'working') && (
        <Menu
          onDismissPress={end(() => previewHost.dismissPreviewedApp())}
          onReloadPress={end(() => previewHost.reloadPreviewedApp(getAppId()))}
          onClosePress={rest}
          onScreenshotPress={() => setMode('capturing')}
        />
      )}
      {mode === 'working' && <Spinner style={{ ...layer.waiting, color: 'white' }} />}
      {mode === 'tip' && <Tip onPress={dismissTip} />}
    </>
  );
}
