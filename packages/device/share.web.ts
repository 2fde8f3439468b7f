import { panels, type ShareContent } from './panels';
import { record } from './record';

export function share(content: ShareContent): void {
  record('shared', content);
  const { title, message: text, url } = content;
  const data = { title, text, url };
  if (navigator.canShare?.(data)) navigator.share(data).catch(() => { /* the user closed it */ });
  else panels.show({ kind: 'share', content });
}
