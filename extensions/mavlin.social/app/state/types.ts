import type { Collection, Item, One, Storage } from '@mavlin/vorsa-io';
import type { User } from 'mavlin.auth';

/** A member, in the format of the wall's service. */
export interface SocialUser {
  /** The legacy id of her account. */
  readonly id: number;
  readonly name: string;
  readonly first_name: string;
  readonly last_name: string;
  readonly screen_name: string;
  readonly profile_image_url: string;
  readonly email?: string;
}

export interface StatusAttachment {
  readonly url?: string;
  readonly url_large?: string;
}

/** A post on the wall, or a comment on one. */
export interface SocialStatus {
  readonly id: number;
  readonly text: string;
  /** Untrusted HTML: only `StatusText` may render it. */
  readonly html_text: string;
  readonly created_at: string;
  readonly user: SocialUser;
  /** Of a comment: the id of the status that it is on. */
  readonly in_reply_to_status_id?: number;
  /** Whether the signed-in user likes it. */
  readonly liked: boolean;
  /** "yes" if the signed-in user may delete it. */
  readonly deletable?: string;
  readonly mavlin_reply_count: number;
  readonly mavlin_favorited_by: { readonly count: number; readonly users: readonly SocialUser[] };
  readonly mavlin_attachments: readonly StatusAttachment[];
}

/** In the service's order. Lists have a loading state: see `loadingState.ts`. */
export type Statuses = readonly SocialStatus[];

export type AttachmentType = 'image' | 'video' | 'gif';

/** The picture, video or GIF of a status or comment that is being written. */
export interface PostAttachment {
  readonly uri: string;
  readonly type: AttachmentType;
  /** In bytes. */
  readonly size: number;
  /** Whether it has been compressed and can be sent. */
  readonly processed?: boolean;
}

/** The members who were chosen from the list of suggestions: legacy ids by nick. */
export type Mentions = Readonly<Record<string, number>>;

/** A status or comment, from its first letter until it has been posted. */
export interface SocialDraft {
  readonly id?: string;
  readonly statusText: string;
  readonly attachment?: PostAttachment;
  readonly mentions?: Mentions;
  /** Of a comment: the id of the status that it is on. */
  readonly statusId?: number;
  /** The id of its author's account. Without one, the draft belongs to whoever signs in next. */
  readonly ownerId?: string;
  readonly isSending?: boolean;
  /**
   * The time of the last attempt, in milliseconds. The post may have arrived although the response
   * was lost.
   */
  readonly sentAt?: number;
  /**
   * The ids of the posts that were there before it was sent, so that an older one with the same
   * text isn't taken for it.
   */
  readonly formerIds?: readonly number[];
}

/** Which push messages the member wants. */
export type SocialSettings = Item<{
  commentsOnMyStatuses?: boolean;
  likesOnMyStatuses?: boolean;
  taggedOnStatuses?: boolean;
  commentsOnCommentedStatuses?: boolean;
  commentsOnLikedStatuses?: boolean;
}>;

/** Whether the user likes an item of another extension, and how many others do. */
export type LikedState = Item<{ liked?: boolean; likesCount?: number }>;

export interface SocialState {
  /** The wall, newest first. */
  statuses: Statuses;
  /** Statuses that were opened on their own. They may not be on the loaded part of the wall. */
  openedStatuses: Statuses;
  /** By the id of the status, the newest last. */
  comments: Readonly<Record<string, Statuses>>;
  /** By id. */
  drafts: Readonly<Record<string, SocialDraft>>;
  /**
   * The members whom each user of this device has blocked: legacy ids by the user's own legacy id.
   */
  blockedUsers: Readonly<Record<string, readonly string[]>>;
  users: Collection<User>;
  usersInGroups: Collection<User>;
  allBlockedUsers: Collection<User>;
  searchUsers: Collection<User>;
  settings: Storage;
  userSettings: One<SocialSettings>;
  likedResources: Storage;
}

declare module '@mavlin/core' {
  interface AppState {
    'mavlin.social': SocialState;
  }
}

/** The wall's settings in the app's configuration. */
export interface WallSettings {
  readonly maxStatusLength: number;
  readonly enablePhotoAttachments: boolean;
  readonly enableVideoAttachments: boolean;
  readonly enableGifAttachments: boolean;
  readonly enableComments: boolean;
  readonly enableInteractions: boolean;
  /** The URL to which reports are sent. Without it, reporting is not offered. */
  readonly reportUrl: string;
  /**
   * Removed from the URLs of uploaded files: the folder that follows it is itself the name of a
   * host.
   */
  readonly assetStoreHost: string;
  /**
   * The URL of a service that returns the metadata of a link. Without it, links have no previews.
   */
  readonly linkPreviewUrl: string;
}

declare module '@mavlin/core' {
  interface ExtensionOptions {
    'mavlin.social': WallSettings;
  }
  interface ShortcutSettings {
    mavlinSocial?: { likeEnabled?: boolean };
  }
}
