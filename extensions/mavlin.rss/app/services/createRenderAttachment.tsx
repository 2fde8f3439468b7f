import { MvAttachment, type HtmlProps } from '@mavlin/ui';
import { isLeadAttachment, type AttachmentKind, type RssItem } from './rssItem';

/**
 * For the HTML of an item: its lead file is shown above the text already, the others stand where
 * the text names them.
 */
export const createRenderAttachment = (
  item: RssItem,
  kind: AttachmentKind,
): NonNullable<HtmlProps['renderElement']> =>
  function renderAttachment(element, style, renderElement) {
    const { name, attributes } = element;
    const id = attributes['id'];
    if (name !== 'attachment' || !id) return undefined;
    return isLeadAttachment(item, id, kind) ? null : (
      <MvAttachment element={element} style={style} renderElement={renderElement} resource={item} />
    );
  };
