import { panels, type AlertButton, type AlertOptions } from './panels';
import { record } from './record';

export function alert(
  title: string,
  message = '',
  buttons: readonly AlertButton[] = [],
  { cancelable = false }: AlertOptions = {},
): void {
  record('alerts', { title, message });
  panels.show({
    kind: 'alert',
    title,
    message,
    buttons: buttons.length ? buttons : [{}],
    cancelable,
  });
}
