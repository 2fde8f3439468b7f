import { setStringAsync } from 'expo-clipboard';
import { record } from './record';

export async function copyText(text: string): Promise<void> {
  await setStringAsync(text);
  record('copied', text);
}
