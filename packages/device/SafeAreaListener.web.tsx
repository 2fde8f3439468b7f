import type { SafeAreaListenerProps } from 'react-native-safe-area-context';

/** Nothing covers a page. */
export const SafeAreaListener = ({ children }: SafeAreaListenerProps) => children;
