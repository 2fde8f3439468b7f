import type { HtmlAttachment } from '@mavlin/ui';
import { mediaUrl } from '@mavlin/values';
import type { Item } from '@mavlin/vorsa-io';

/** An item of a feed, as the proxy returns it. */
export type RssItem = Item<{
  /** Unlike the `id`, it stays the same when the proxy reads the feed again. */
  uuid?: string;
  title?: string;
  author?: string;
  /** HTML. */
  body?: string;
  summary?: string;
  /** The URL of the item on its website. */
  link?: string;
  /** An ISO 8601 date in UTC. */
  timeUpdated?: string;
  timeCreated?: string;
  imageAttachments?: readonly HtmlAttachment[];
  videoAttachments?: readonly HtmlAttachment[];
  audioAttachments?: readonly HtmlAttachment[];
}>;

export type AttachmentKind = 'image' | 'video' | 'audio';

type ItemWithAttachments = Pick<RssItem, `${AttachmentKind}Attachments`> | undefined;

export const getAttachments = (
  item: ItemWithAttachments,
  kind: AttachmentKind,
): readonly HtmlAttachment[] =>
  (item?.[`${kind}Attachments`] ?? []).map(({ src, thumbnailUrl, ...attachment }) => ({
    ...attachment,
    src: src && mediaUrl(src),
    thumbnailUrl: thumbnailUrl && mediaUrl(thumbnailUrl),
  }));

/** The first attachment, which represents the item. */
export const getLeadAttachment = (
  item: ItemWithAttachments,
  kind: AttachmentKind,
): HtmlAttachment | undefined => getAttachments(item, kind)[0];

export const isLeadAttachment = (
  item: ItemWithAttachments,
  attachmentId: string,
  kind: AttachmentKind,
): boolean => getLeadAttachment(item, kind)?.id === attachmentId;

export const getLeadImageUrl = (item: ItemWithAttachments): string | undefined =>
  getLeadAttachment(item, 'image')?.src;

/** All images except the lead one. */
export const getImageAttachments = (item: ItemWithAttachments): readonly HtmlAttachment[] =>
  getAttachments(item, 'image').filter(({ id }) => !isLeadAttachment(item, id, 'image'));
