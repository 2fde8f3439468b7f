import { panels, type ShareContent } from './panels';
import { record } from './record';
import { withoutEmpty } from './shareContent';

export function share(content: ShareContent): void {
  record('shared', content);
  const { title, message: text, url } = withoutEmpty(content);
  const data = { title, text, url };

  const offer = () => {
    panels.show({ kind: 'share', content });
  };

  if (!navigator.canShare?.(data)) {
    offer();
  } else {
    navigator.share(data).catch(({ name }: Error) => {
      // Else the user has closed it.
      if (name !== 'AbortError') offer();
    });
  }
}
