import type { Collection, Item, One, Storage } from '@mavlin/vorsa-io';
import type { User } from 'mavlin.auth';

/** A member as the wall's service describes her. */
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

/** What somebody has written on the wall, or as a comment below it. */
export interface SocialStatus {
  readonly id: number;
  readonly text: string;
  /** HTML that a member may have written: only the kit's own view may render it. */
  readonly html_text: string;
  readonly created_at: string;
  readonly user: SocialUser;
  /** Of a comment: where it stands. */
  readonly in_reply_to_status_id?: number;
  /** Whether the one who is signed in likes it. */
  readonly liked: boolean;
  /** "yes" when she may delete it. */
  readonly deletable?: string;
  readonly mavlin_reply_count: number;
  readonly mavlin_favorited_by: { readonly count: number; readonly users: readonly SocialUser[] };
  readonly mavlin_attachments: readonly StatusAttachment[];
}

/** In the service's order. How the list stands is written on it: see `loadingState.ts`. */
export type Statuses = readonly SocialStatus[];

export type AttachmentType = 'image' | 'video' | 'gif';

/** The picture, video or GIF that goes with what somebody writes. */
export interface PostAttachment {
  readonly uri: string;
  readonly type: AttachmentType;
  /** In bytes. */
  readonly size: number;
  /** Whether it is as small as it gets, and can be sent. */
  readonly processed?: boolean;
}

/** Members who were chosen from the list while somebody wrote: their legacy ids by nick. */
export type Mentions = Readonly<Record<string, number>>;

/** What somebody writes, from its first letter until it stands on the wall. */
export interface SocialDraft {
  readonly id?: string;
  readonly statusText: string;
  readonly attachment?: PostAttachment;
  readonly mentions?: Mentions;
  /** Of a comment: the status below which it will stand. */
  readonly statusId?: number;
  /** Whose it is. Of one who had no account yet, it is whoever's comes next. */
  readonly ownerId?: string;
  readonly isSending?: boolean;
  /** In milliseconds. From then on it may have arrived, although no response has said so. */
  readonly sentAt?: number;
  /** What stood there when it was sent. None of it can be this one. */
  readonly formerIds?: readonly number[];
}

/** Of what the member wants to be told by a push message. */
export type SocialSettings = Item<{
  commentsOnMyStatuses?: boolean;
  likesOnMyStatuses?: boolean;
  taggedOnStatuses?: boolean;
  commentsOnCommentedStatuses?: boolean;
  commentsOnLikedStatuses?: boolean;
}>;

/** How an item of another extension is liked. */
export type LikedState = Item<{ liked?: boolean; likesCount?: number }>;

export interface SocialState {
  /** The wall, newest first. */
  statuses: Statuses;
  /** Those that were opened by themselves. The wall may not hold them, or not any more. */
  openedStatuses: Statuses;
  /** By the id of the status; the newest comes last. */
  comments: Readonly<Record<string, Statuses>>;
  /** By their ids. */
  drafts: Readonly<Record<string, SocialDraft>>;
  /** Whom each one who has signed in on this device doesn't want to see: legacy ids by her own. */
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

/** What one decides about the wall of an app. */
export interface WallSettings {
  readonly maxStatusLength: number;
  readonly enablePhotoAttachments: boolean;
  readonly enableVideoAttachments: boolean;
  readonly enableGifAttachments: boolean;
  readonly enableComments: boolean;
  readonly enableInteractions: boolean;
  /** Where reports go. Without it none can be made. */
  readonly reportUrl: string;
  /**
   * Is left out of the addresses that the asset store gives: the name of the folder behind it is a
   * host itself.
   */
  readonly assetStoreHost: string;
  /** A service that says what is behind a link. Without it links have no previews. */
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
