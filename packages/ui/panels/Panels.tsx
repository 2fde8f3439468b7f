import { useSyncExternalStore } from 'react';
import { panels, type ShownPanel } from '@mavlin/device';
import { say } from '../words';
import { AlertDialog } from './AlertDialog';
import { SharePanel } from './SharePanel';
import { Toasts } from './Toasts';
import { useToastEnd } from './useToastEnd';

const BrowserSettings = ({ id, onClose }: Extract<ShownPanel, { kind: 'browserSettings' }>) => (
  <AlertDialog
    kind="alert"
    id={id}
    title=""
    message={say('browserSettings')}
    buttons={[{ onPress: onClose }]}
    cancelable={false}
  />
);

/** Renders what the device has to show over the app. Stands once, at the app's root. */
export function Panels() {
  const shown = useSyncExternalStore(panels.subscribe, panels.getShown, panels.getShown);
  // One question at a time; the others wait for their turn.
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
