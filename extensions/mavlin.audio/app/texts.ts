export const en = {
  mavlin: {
    audio: {
      playbackErrorTitle: 'Playback Error',
      playbackErrorMessage: 'Oops! Something went wrong during audio playback. Please try again.',
      liveStreamText: 'Live stream',
      playbackSpeedTitle: 'Playback speed',
      playbackSpeedOption05: '0.5x',
      playbackSpeedOption075: '0.75x',
      playbackSpeedOption1: '1x',
      playbackSpeedOption125: '1.25x',
      playbackSpeedOption15: '1.5x',
      playbackSpeedOption175: '1.75x',
      playbackSpeedOption2: '2x',
      normalRateCaption: '(normal)',
      repeatModeTitle: 'Repeat mode',
      repeatOff: 'Repeat off',
      repeatTrack: 'Repeat track',
      repeatQueue: 'Repeat playlist',
      repeatCaptionOff: 'Tracks play in order, no repeat. Stops after the last track is complete.',
      repeatCaptionTrack: 'Loops the current track.',
      repeatCaptionQueue:
        'Tracks play in order, no repeat. Playlist starts over after the last track is complete.',
      sleepTimerToastTitle: 'Sleep Timer Expired',
      sleepTimerToastMessage: 'Your audio player has completed its scheduled session.',
      settingsModalTitle: 'Settings',
      sleepTimerSettingsTitle: 'Sleep timer',
      timerOption5: '5 minutes',
      timerOption10: '10 minutes',
      timerOption15: '15 minutes',
      timerOption30: '30 minutes',
      timerOption45: '45 minutes',
      timerOption60: '60 minutes',
      turnOffTimerText: 'Turn off timer',
      timeLeftCaption: { one: '{{count}} minute left', other: '{{count}} minutes left' },
      queueTitle: 'Queue',
      nowPlayingTitle: 'Now playing',
      queueFinishedToastTitle: 'Playback status',
      queueFinishedToastMessage: 'Playlist has finished playing.',
      openPlayerButton: 'Open the player',
      closeButton: 'Close',
      backButton: 'Back',
      playButton: 'Play',
      pauseButton: 'Pause',
      previousButton: 'Previous',
      nextButton: 'Next',
      backwardButton: 'Back 10 seconds',
      forwardButton: 'Forward 30 seconds',
      positionSlider: 'Position',
      likeButton: 'Like',
    },
  },
} as const;

declare module '@mavlin/core' {
  interface Texts {
    'mavlin.audio': typeof en.mavlin.audio;
  }
}
