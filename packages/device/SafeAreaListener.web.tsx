import type { SafeAreaListenerProps } from 'react-native-safe-area-context';

/** Reports nothing, since no bars cover a page. */
export const SafeAreaListener = ({ children }: SafeAreaListenerProps) => children;
