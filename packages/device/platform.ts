import { Platform } from 'react-native';
import type { PlatformName } from './types';

/** The phone that the app behaves as. */
export const platform: PlatformName = Platform.OS === 'ios' ? 'ios' : 'android';
