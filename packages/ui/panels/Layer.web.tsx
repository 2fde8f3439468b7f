import {
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  type CSSProperties,
  type KeyboardEvent,
  type SyntheticEvent,
} from 'react';
import { createPortal } from 'react-dom';
import { onBackPress, rememberFocus } from '@mavlin/device';
import { ItemName } from '../itemName';
import type { LayerProps } from './layerProps';
import { DialogToasts } from './Toasts';
import { useEndWithScreen } from './useEndWithScreen';

const PLAIN: CSSProperties = {
  position: 'fixed',
  maxWidth: 'none',
  maxHeight: 'none',
  margin: 0,
  padding: 0,
  border: 0,
  outline: 'none',
  display: 'flex',
  flexDirection: 'column',
  overflow: 'hidden',
  background: 'none',
};

/**
 * The browser lays an open dialog over its whole window, but the app may stand in the frame of a
 * phone.
 */
function keepInFrame(dialog: HTMLElement): () => void {
  const frame = document.getElementById('root');
  if (!frame) return () => undefined;

  const fit = () => {
    const { left, top, width, height } = frame.getBoundingClientRect();
    Object.assign(dialog.style, {
      left: `${left}px`,
      top: `${top}px`,
      width: `${width}px`,
      height: `${height}px`,
      borderRadius: getComputedStyle(frame).borderRadius,
    });
  };

  fit();
  const watch = new ResizeObserver(fit);
  watch.observe(frame);

  return () => {
    watch.disconnect();
  };
}

const stopHere = (event: SyntheticEvent) => {
  event.stopPropagation();
};

/**
 * The browser's own dialog: it takes the focus, gives it back afterwards and keeps everything else
 * out of reach. It stands beside the app: in a screen that gets hidden it would keep the rest out of
 * reach unseen.
 */
export function Layer({
  role = 'dialog',
  onDismiss,
  isLeaving = false,
  children,
  ...props
}: LayerProps) {
  const ref = useRef<HTMLDialogElement>(null);
  useEndWithScreen(onDismiss);

  useLayoutEffect(() => {
    const dialog = ref.current;
    if (!dialog) return;
    const returnFocus = rememberFocus();
    dialog.showModal();
    const stop = keepInFrame(dialog);

    return () => {
      stop();
      dialog.close();
      // The browser gives the focus back to what had it, but leaves it here when nothing had it.
      if (dialog.contains(document.activeElement)) (document.activeElement as HTMLElement).blur();
      returnFocus();
    };
  }, []);

  const dismiss = useEffectEvent(() => {
    onDismiss?.();
  });

  // Once: the button belongs to the layer that was opened last, not to the one that was rendered
  // last.
  useEffect(
    () =>
      onBackPress(() => {
        dismiss();
        return true;
      }),
    [],
  );

  const onKeyDown = (event: KeyboardEvent) => {
    event.stopPropagation();
    if (event.key !== 'Escape') return;
    event.preventDefault();
    onDismiss?.();
  };

  return createPortal(
    <dialog
      ref={ref}
      role={role}
      {...props}
      style={PLAIN}
      // React would hand them on to what has opened the layer: a card that is a link would open.
      onClick={stopHere}
      onContextMenu={stopHere}
      onKeyDown={onKeyDown}
      onCancel={(event) => {
        event.preventDefault();
        // Else the dialog from which this one was opened would go, too.
        event.stopPropagation();
        onDismiss?.();
      }}
      // The browser may close it in spite of that, but a question stays until it is answered.
      onClose={() => {
        ref.current?.showModal();
      }}
    >
      <ItemName value="">{children}</ItemName>
      {!isLeaving && <DialogToasts />}
    </dialog>,
    document.body,
  );
}
