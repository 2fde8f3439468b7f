import { existsSync } from 'node:fs';
import { homedir } from 'node:os';
import { join } from 'node:path';

/**
 * The default places. On Linux, Android Studio itself has none, so `JAVA_HOME` is missing there.
 */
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

/** The environment variables that an Android build needs, as far as they are not set already. */
export const findAndroidStudio = () =>
  Object.fromEntries(
    Object.entries(PLACES[process.platform] ?? {}).filter(
      ([name, place]) => !process.env[name] && existsSync(place),
    ),
  );
