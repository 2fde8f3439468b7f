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
import { useDismissWithScreen } from './useDismissWithScreen';

/** Overrides the browser's default style of a dialog. */
const RESET: CSSProperties = {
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
 * Gives the dialog the place and size of the app. In a wide window the app doesn't fill the window,
 * as a dialog would. Returns a function that stops following the app's size.
 */
function followAppFrame(dialog: HTMLElement): () => void {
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
  const observer = new ResizeObserver(fit);
  observer.observe(frame);

  return () => {
    observer.disconnect();
  };
}

const stopPropagation = (event: SyntheticEvent) => {
  event.stopPropagation();
};

/**
 * A modal layer over the whole app: the browser's own `dialog` element, which takes the focus,
 * returns it afterwards and makes everything else inert. It is rendered outside the app's element.
 * Within a screen that is then hidden, an invisible dialog would go on blocking the app.
 */
export function Layer({
  role = 'dialog',
  onDismiss,
  isLeaving = false,
  children,
  ...props
}: LayerProps) {
  const ref = useRef<HTMLDialogElement>(null);
  useDismissWithScreen(onDismiss);

  useLayoutEffect(() => {
    const dialog = ref.current;
    if (!dialog) return;
    const returnFocus = rememberFocus();
    dialog.showModal();
    const stopFollowing = followAppFrame(dialog);

    return () => {
      stopFollowing();
      dialog.close();
      // The browser returns the focus to the element that had it before. If there was none, the
      // focus stays in the closed dialog.
      if (dialog.contains(document.activeElement)) (document.activeElement as HTMLElement).blur();
      returnFocus();
    };
  }, []);

  const dismiss = useEffectEvent(() => {
    onDismiss?.();
  });

  // Subscribes only once: the back button must close the layer that was opened last, not the one
  // that was rendered last.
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

  const onCancel = (event: SyntheticEvent) => {
    event.preventDefault();
    // The event would also dismiss the dialog from which this one was opened.
    event.stopPropagation();
    onDismiss?.();
  };

  return createPortal(
    <dialog
      ref={ref}
      role={role}
      {...props}
      style={RESET}
      // In React, events bubble to the component that has rendered the portal: a click in the
      // dialog would also press the card from which it was opened.
      onClick={stopPropagation}
      onContextMenu={stopPropagation}
      onKeyDown={onKeyDown}
      onCancel={onCancel}
      // A browser may close the dialog although `cancel` was prevented. Only `onDismiss` may.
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
