import { useSyncExternalStore } from 'react';
import { panels, type ShownPanel } from '@mavlin/device';
import { translate } from '../words';
import { AlertDialog } from './AlertDialog';
import { SharePanel } from './SharePanel';
import { Toasts } from './Toasts';
import { useToastEnd } from './useToastEnd';

const BrowserSettings = ({ id, onClose }: Extract<ShownPanel, { kind: 'browserSettings' }>) => (
  <AlertDialog
    kind="alert"
    id={id}
    title=""
    message={translate('browserSettings')}
    buttons={[{ onPress: onClose }]}
    cancelable={false}
  />
);

/**
 * Renders the alerts, share panels and toasts that the functions of `@mavlin/device` open. It is
 * rendered once, at the root of the app.
 */
export function Panels() {
  const shown = useSyncExternalStore(panels.subscribe, panels.getShown, panels.getShown);
  // Only one dialog at a time. The others follow when it has been closed.
  const first = shown.find((panel) => panel.kind !== 'toast');
  useToastEnd(shown.find((panel) => panel.kind === 'toast'));

  return (
    <>
      {first?.kind === 'alert' && <AlertDialog key={first.id} {...first} />}
      {first?.kind === 'browserSettings' && <BrowserSettings key={first.id} {...first} />}
      {first?.kind === 'share' && <SharePanel key={first.id} {...first} />}
      <Toasts />
    </>
  );
}
