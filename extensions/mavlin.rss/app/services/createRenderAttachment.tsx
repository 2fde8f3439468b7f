import { MvAttachment, type HtmlRenderer } from '@mavlin/ui';
import { isLeadAttachment, type AttachmentKind, type RssItem } from './rssItem';

/** For the HTML of an item: its lead file is shown above the text already, the others stand where the text names them. */
export const createRenderAttachment = (item: RssItem, kind: AttachmentKind): HtmlRenderer => function renderAttachment(props) {
  const { name, attributes } = props.element, id = attributes['id'];
  if (name !== 'attachment' || !id) return undefined;
  return isLeadAttachment(item, id, kind) ? null : <MvAttachment {...props} resource={item} />;
};
