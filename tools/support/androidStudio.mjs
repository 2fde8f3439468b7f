import { existsSync } from 'node:fs';
import { homedir } from 'node:os';
import { join } from 'node:path';

/** Where Android Studio keeps them unless it was told otherwise. On Linux it lies anywhere. */
const PLACES = {
  darwin: {
    ANDROID_HOME: join(homedir(), 'Library/Android/sdk'),
    JAVA_HOME: '/Applications/Android Studio.app/Contents/jbr/Contents/Home',
  },
  linux: { ANDROID_HOME: join(homedir(), 'Android/Sdk') },
  win32: {
    ANDROID_HOME: join(homedir(), 'AppData/Local/Android/Sdk'),
    JAVA_HOME: 'C:/Program Files/Android/Android Studio/jbr',
  },
};

/** What the build of an Android app has to be told and this machine has not set. */
export const findAndroidStudio = () =>
  Object.fromEntries(
    Object.entries(PLACES[process.platform] ?? {}).filter(
      ([name, place]) => !process.env[name] && existsSync(place),
    ),
  );
