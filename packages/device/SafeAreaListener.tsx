/** Reports how much of the screen the phone's own bars cover, and each change of it. */
export { SafeAreaListener } from 'react-native-safe-area-context';
