import { Asset, requestPermissionsAsync } from 'expo-media-library';
import { captureScreen } from 'react-native-view-shot';

/** Takes a picture of the whole screen. Returns the URL of the file. */
export const takeScreenshot = (): Promise<string> => captureScreen({ format: 'png' });

/** Saves a picture in the phone's gallery. iPhones and older Androids ask for permission first. */
export async function saveToGallery(file: string): Promise<void> {
  await requestPermissionsAsync(true);
  await Asset.create(file);
}
