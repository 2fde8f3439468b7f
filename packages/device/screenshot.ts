import { Asset, requestPermissionsAsync } from 'expo-media-library';
import { captureScreen } from 'react-native-view-shot';

/** A picture of all that the screen shows, as a file. */
export const takeScreenshot = (): Promise<string> => captureScreen({ format: 'png' });

/** Puts a picture into the user's own gallery. iPhones and older Androids ask her first. */
export async function saveToGallery(file: string): Promise<void> {
  await requestPermissionsAsync(true);
  await Asset.create(file);
}
