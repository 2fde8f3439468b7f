import type { HtmlAttachment } from '@mavlin/ui';
import type { Item } from '@mavlin/vorsa-io';

/** One item of a feed, as the proxy gives it. */
export type RssItem = Item<{
  /** Stays the same when the proxy reads the feed anew. */
  uuid?: string;
  title?: string;
  author?: string;
  /** HTML. */
  body?: string;
  summary?: string;
  /** Its page on the web. */
  link?: string;
  /** In UTC. */
  timeUpdated?: string;
  timeCreated?: string;
  imageAttachments?: readonly HtmlAttachment[];
  videoAttachments?: readonly HtmlAttachment[];
  audioAttachments?: readonly HtmlAttachment[];
}>;

export type AttachmentKind = 'image' | 'video' | 'audio';

type WithFiles = Pick<RssItem, `${AttachmentKind}Attachments`> | undefined;

export const getAttachments = (item: WithFiles, kind: AttachmentKind): readonly HtmlAttachment[] =>
  item?.[`${kind}Attachments`] ?? [];

/** The file that stands for the whole item. */
export const getLeadAttachment = (
  item: WithFiles,
  kind: AttachmentKind,
): HtmlAttachment | undefined => getAttachments(item, kind)[0];

export const isLeadAttachment = (
  item: WithFiles,
  attachmentId: string,
  kind: AttachmentKind,
): boolean => getLeadAttachment(item, kind)?.id === attachmentId;

export const getLeadImageUrl = (item: WithFiles): string | undefined =>
  getLeadAttachment(item, 'image')?.src;

/** All pictures but the lead one. */
export const getImageAttachments = (item: WithFiles): readonly HtmlAttachment[] =>
  getAttachments(item, 'image').filter(({ id }) => !isLeadAttachment(item, id, 'image'));
