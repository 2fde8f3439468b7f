export const SETTINGS_VIEW = {
  ROOT: 'ROOT',
  PLAYBACK_SPEED: 'PLAYBACK_SPEED',
  REPEAT_MODE: 'REPEAT_MODE',
  SLEEP_TIMER: 'SLEEP_TIMER',
} as const;

export type SettingsView = (typeof SETTINGS_VIEW)[keyof typeof SETTINGS_VIEW];

export const TITLES = {
  [SETTINGS_VIEW.ROOT]: 'settingsModalTitle',
  [SETTINGS_VIEW.PLAYBACK_SPEED]: 'playbackSpeedTitle',
  [SETTINGS_VIEW.REPEAT_MODE]: 'repeatModeTitle',
  [SETTINGS_VIEW.SLEEP_TIMER]: 'sleepTimerSettingsTitle',
} as const satisfies Record<SettingsView, string>;
