import { Platform } from 'react-native';
import type { PlatformName } from './types';

/** The platform as which the app behaves. */
export const platform: PlatformName = Platform.OS === 'ios' ? 'ios' : 'android';
