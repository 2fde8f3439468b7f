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
 * What is shown above the app: nothing while `capturing`, and the menu with a spinner while
 * `working`.
 */
type Mode = 'tip' | 'idle' | 'menu' | 'capturing' | 'flash' | 'working';

/** The watermark must not be on a screenshot, nor behind the menu. */
const MODES_WITH_WATERMARK: readonly Mode[] = ['tip', 'idle', 'flash'];

/** The tip, the menu and the watermark above the app. */
export function PreviewControls({ app }: { app: App }) {
  const [mode, setMode] = useState<Mode>('tip');
  const setIdle = useCallback(() => {
    setMode('idle');
  }, []);

  const dismissTip = useCallback(() => {
    animateNextLayout();
    setIdle();
  }, [setIdle]);

  const handleShake = useEffectEvent(() => {
    if (mode === 'tip') dismissTip();
    else if (mode === 'menu') setMode('idle');
    else if (mode === 'idle') setMode('menu');
  });

  useEffect(() => {
    void requestPermissions(GALLERY_PERMISSION);
  }, []);

  useEffect(
    () =>
      onShake(() => {
        handleShake();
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
        setIdle();
      },
    );
  }, [mode, setIdle]);

  const endPreviewAnd = (next: () => unknown) => () => {
    setMode('working');

    endPreview(app)
      .then(next)
      .catch(console.warn)
      .finally(() => {
        setMode('menu');
      });
  };

  return (
    <>
      {mode === 'flash' && <Flash onEnd={setIdle} />}
      {MODES_WITH_WATERMARK.includes(mode) && <Watermark />}
      {(mode === 'menu' || mode === 'working') && (
        <Menu
          onDismissPress={endPreviewAnd(() => previewHost.dismissPreviewedApp())}
          onReloadPress={endPreviewAnd(() => previewHost.reloadPreviewedApp(getAppId()))}
          onClosePress={setIdle}
          onScreenshotPress={() => setMode('capturing')}
        />
      )}
      {mode === 'working' && <Spinner style={{ ...layer.waiting, color: 'white' }} />}
      {mode === 'tip' && <Tip onPress={dismissTip} />}
    </>
  );
}
