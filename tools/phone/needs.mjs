/**
 * What the parts of packages/device need from the phones' projects. Nothing else may stand there.
 * Most of it is written by the plugins in app.json and the libraries themselves.
 *
 * Android wants `permissions` and `services`; iPhones want `reasons` (the texts that say why the app
 * asks), `backgroundModes`, and by name the `questions` that react-native-permissions may put.
 */
export const needs = {
  CodeScanner: { permissions: ['CAMERA'], reasons: ['Camera'], questions: ['Camera'] },
  PdfPage: { permissions: ['WAKE_LOCK'] },
  // What she opens may want to know her again.
  WebPage: {
    permissions: ['INTERNET'],
    reasons: ['UserTracking'],
    questions: ['AppTrackingTransparency'],
  },
  // Nobody is asked for reminders. Apple wants a text for what a library could ask.
  calendar: {
    reasons: ['Calendars', 'CalendarsFullAccess', 'Reminders', 'RemindersFullAccess'],
  },
  feelTap: { permissions: ['VIBRATE'] },
  liveUpdater: { permissions: ['ACCESS_NETWORK_STATE'] },
  localNotifications: {
    permissions: ['POST_NOTIFICATIONS', 'RECEIVE_BOOT_COMPLETED', 'SCHEDULE_EXACT_ALARM'],
  },
  // The same here.
  onShake: { reasons: ['Motion'] },
  // The wall shows its writer her newest pictures and videos.
  photoLibrary: {
    permissions: [
      'READ_EXTERNAL_STORAGE',
      'READ_MEDIA_IMAGES',
      'READ_MEDIA_VIDEO',
      'READ_MEDIA_VISUAL_USER_SELECTED',
    ],
    reasons: ['PhotoLibrary'],
  },
  // The camera also takes videos.
  pickPhotos: { permissions: ['CAMERA'], reasons: ['Camera', 'Microphone', 'PhotoLibrary'] },
  position: {
    permissions: ['ACCESS_COARSE_LOCATION', 'ACCESS_FINE_LOCATION'],
    reasons: ['LocationWhenInUse'],
    questions: ['LocationWhenInUse'],
  },
  // "fetch" comes with the library that runs code for a message.
  pushService: { backgroundModes: ['fetch', 'remote-notification'] },
  screenshot: {
    permissions: ['WRITE_EXTERNAL_STORAGE'],
    reasons: ['PhotoLibraryAdd'],
    questions: ['PhotoLibrary'],
  },
  soundOutput: {
    permissions: [
      'FOREGROUND_SERVICE',
      'FOREGROUND_SERVICE_MEDIA_PLAYBACK',
      'MODIFY_AUDIO_SETTINGS',
    ],
    services: ['expo.modules.audio.service.AudioControlsService'],
    backgroundModes: ['audio'],
  },
};
