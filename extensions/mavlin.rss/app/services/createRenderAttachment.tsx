import { MvAttachment, type HtmlProps } from '@mavlin/ui';
import { getAttachments, isLeadAttachment, type AttachmentKind, type RssItem } from './rssItem';

/**
 * Makes the `renderElement` for the HTML of an item. It renders the attachments inside the text,
 * except for the lead one, which the screen shows above it.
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
      <MvAttachment
        element={element}
        style={style}
        renderElement={renderElement}
        resource={{
          imageAttachments: getAttachments(item, 'image'),
          videoAttachments: getAttachments(item, 'video'),
        }}
      />
    );
  };
