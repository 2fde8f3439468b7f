import { createContext, type ReactNode } from 'react';
import { after, priorities, setPriority } from '@mavlin/core';
import { ext } from '../ext';
import { LikeResource } from './LikeResource';

declare module '@mavlin/core' {
  interface AppContext {
    /** Missing in an app without the wall. */
    readonly 'mavlin.social'?: { readonly LikeResource: typeof LikeResource };
  }
}

const value = { [ext()]: { LikeResource } };

/** What the wall offers to every screen, through the app's context. */
export const SocialContext = createContext<typeof value | undefined>(undefined);

export const renderProvider = setPriority(
  (children: ReactNode) => <SocialContext value={value}>{children}</SocialContext>,
  after(priorities.REDUX),
);
