import { Platform } from 'react-native';

export type PlatformName = 'android' | 'ios' | 'web';

/** The phone that the app behaves as. */
export const platform: PlatformName = Platform.OS === 'ios' ? 'ios' : 'android';
