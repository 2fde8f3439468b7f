/** Tells how much of the screen the phone's own bars cover, at first and with each change. */
export { SafeAreaListener } from 'react-native-safe-area-context';
