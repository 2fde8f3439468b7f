import { createContext, type ReactNode } from 'react';
import { after, priorities, setPriority } from '@mavlin/core';
import { ext } from '../ext';
import { LikeResource } from './LikeResource';

declare module '@mavlin/core' {
  interface AppContext {
    /** Undefined in an app without this extension. */
    readonly 'mavlin.social'?: { readonly LikeResource: typeof LikeResource };
  }
}

const value = { [ext()]: { LikeResource } };

/** Provides `LikeResource` to the screens of other extensions. */
export const SocialContext = createContext<typeof value | undefined>(undefined);

export const renderProvider = setPriority(
  (children: ReactNode) => <SocialContext value={value}>{children}</SocialContext>,
  after(priorities.REDUX),
);
