import { panels, type ToastContent } from './panels';
import { record } from './record';

function show(tone: 'info' | 'success' | 'error', content: ToastContent): void {
  record('toasts', content);
  panels.show({ kind: 'toast', tone, content });
}

/** Shows short messages that disappear by themselves. */
export const Toast = {
  showInfo: (content: ToastContent): void => {
    show('info', content);
  },
  showSuccess: (content: ToastContent): void => {
    show('success', content);
  },
  showError: (content: ToastContent): void => {
    show('error', content);
  },
};
