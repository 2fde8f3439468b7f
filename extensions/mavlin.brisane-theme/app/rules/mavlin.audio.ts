import { isIos } from '@mavlin/core';
import {
  changeColorAlpha,
  createScopedResolver,
  defineRules,
  responsiveHeight,
  responsiveWidth as width,
  safeAreaInsets,
  type Style,
} from '@mavlin/theme';
import { textFont } from './textFont';

const resolve = createScopedResolver('mavlin.audio');
/** Scales with the height of the screen, but not below the size that the lowest phones need. */
const height = (value: number): number => value * Math.max(0.7, responsiveHeight(1));

const square = (side: number) => ({
  width: height(side),
  height: height(side),
  fontSize: height(side),
});

const centred = { alignItems: 'center', justifyContent: 'center' };
const row = { flexDirection: 'row', alignItems: 'center' };
/** The smallest size that is easy to hit with a finger. */
const TOUCH = 44;

export function rules(): Style {
  const small = resolve<number>('smallGutter') ?? 8;
  const medium = resolve<number>('mediumGutter') ?? 16;
  const large = resolve<number>('largeGutter') ?? 24;
  const bar = resolve<string>('playerBannerBackgroundColor');
  const barIcons = resolve<string>('playerBannerIconsColor');
  const barText = resolve('playerBannerMetadataTextColor');
  const sheet = resolve('playerModalBackgroundColor');
  const controls = resolve<string>('playerModalControlsColor');
  const sheetText = resolve('playerModalMetadataTextColor');
  const sheetTitle = resolve('playerModalTitleColor');
  const sheetIcons = resolve('playerModalCloseIconColor');
  const accent = resolve<string>('primaryButtonText.color');
  const bold = textFont(resolve, 'text', '700');
  const title = textFont(resolve, 'title', '700');
  const side = (resolve<number>('sizes.window.width') ?? 375) - height(30);
  const line = { height: height(2), borderWidth: 0 };

  // The player's sheets have their own colours, which the kit's components on them need too. A dark
  // player in a light theme would otherwise have light rows and dark text.
  const onSheet = {
    'mavlin.ui.Row': { backgroundColor: 'transparent' },
    'mavlin.ui.Title': { color: sheetTitle },
    'mavlin.ui.Text': { color: controls },
    'mavlin.ui.Caption': { color: sheetText },
    'mavlin.ui.Icon': { color: controls },
  };
  const grip = { backgroundColor: changeColorAlpha(controls, 0.2) };

  const atEdge = (bottom: number) => ({ container: { bottom } });

  return defineRules({
    'mavlin.audio.AudioBanner': {
      playerContainer: {
        ...row,
        backgroundColor: bar,
        paddingHorizontal: medium,
        paddingVertical: small,
        borderTopWidth: 1,
        borderTopColor: resolve('lineColor'),
      },
      playerContainerWithPadding: { paddingBottom: small + safeAreaInsets.bottom },
      metadataContainer: { flex: 1, minHeight: TOUCH, justifyContent: 'center' },
      metadata: {
        trackInfoContainer: { flex: 1 },
        audioBarsContainer: { width: height(40), ...centred },
        audioBarColor: { backgroundColor: barIcons },
      },
      controlsContainer: row,
      playbackControl: { icon: { color: barIcons }, spinner: { color: barIcons } },
      closeIcon: { color: barIcons },
      progressBarBottom: atEdge(0),
      progressBarBottomWithPadding: atEdge(safeAreaInsets.bottom),
    },
    'mavlin.audio.Metadata': {
      container: { flexDirection: 'row' },
      dataContainer: { ...row, flex: 1 },
      artworkContainer: { marginRight: medium },
      artwork: { ...square(40), borderRadius: 5 },
      placeholder: { ...square(25), margin: height(7.5), color: barText },
      trackInfoContainer: { justifyContent: 'center' },
      audioBarsSize: {
        width: width(4),
        height: height(15),
        marginHorizontal: width(1),
        heightInterpolationConfig: { inputRangeValue: [0.4, 1], outputRangeMultiplier: [0.4, 1] },
      },
      title: { ...bold, color: barText, fontSize: 14, lineHeight: 20 },
      subtitle: {
        ...textFont(resolve, 'text', '400'),
        color: barText,
        fontSize: 12,
        lineHeight: 17,
      },
    },
    'mavlin.audio.TrackProgressBar': {
      container: { position: 'absolute', left: 0, right: 0, height: line.height },
      progressContainer: { ...line, padding: 0, backgroundColor: bar },
      progressBar: line,
      completeProgressBarBackground: { backgroundColor: resolve('featuredColor') },
    },
    'mavlin.audio.ProgressBar': {
      container: { height: height(20), justifyContent: 'center' },
      progressContainer: {
        width: '100%',
        height: height(7),
        padding: height(1),
        justifyContent: 'center',
        borderRadius: height(5),
        borderWidth: 0.2,
        borderColor: resolve('backgroundColor'),
        backgroundColor: resolve('paperColor'),
      },
      progressBar: { height: height(5), borderRadius: height(5) },
      completeProgressBarBackground: { backgroundColor: resolve('featuredColor') },
    },
    'mavlin.audio.SleepTimer': {
      container: {
        position: 'absolute',
        top: height(-15),
        right: width(5),
        ...square(30),
        borderRadius: height(8),
        backgroundColor: barIcons,
        ...centred,
      },
      icon: { ...square(12), color: bar },
      text: { ...bold, color: bar, fontSize: 11, lineHeight: 13 },
    },
    'mavlin.audio.LikeButton': {
      container: { ...centred, minWidth: TOUCH, minHeight: TOUCH },
      icon: square(30),
      likedIcon: { color: barIcons },
      unlikedIcon: { color: changeColorAlpha(barIcons, 0.3) },
    },
    'mavlin.audio.AnimatedAudioBars': {
      container: { flexDirection: 'row', alignItems: 'flex-end', height: height(15) },
      barSize: {
        width: width(4),
        marginHorizontal: width(1),
        heightInterpolationConfig: { inputRangeValue: [0.4, 1], outputRangeMultiplier: [0.4, 1] },
      },
      barColor: { backgroundColor: controls },
    },

    'mavlin.audio.AudioModal': {
      ...onSheet,
      modal: {
        height: '100%',
        maxHeight: '100%',
        paddingHorizontal: 0,
        paddingBottom: 0,
        paddingTop: safeAreaInsets.top,
        backgroundColor: sheet,
        borderTopLeftRadius: isIos ? 30 : 0,
        borderTopRightRadius: isIos ? 30 : 0,
        grip,
      },
      screenContainer: {
        flex: 1,
        paddingHorizontal: medium,
        paddingBottom: height(isIos ? 40 : 20),
      },
      container: { flex: 1, alignItems: 'center' },
    },
    'mavlin.audio.Header': {
      container: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: medium },
      closeModalIcon: { ...square(30), color: sheetIcons },
      titleContainer: { flex: 1, minHeight: TOUCH, justifyContent: 'center' },
      title: { ...title, color: sheetTitle, textAlign: 'center' },
      liveStreamText: {
        color: resolve('playerModalSubtitleColor'),
        textAlign: 'center',
        marginBottom: large,
      },
    },
    'mavlin.audio.AudioPlayerView': {
      metadata: {
        container: { flex: 1, alignSelf: 'stretch' },
        dataContainer: { flexDirection: 'column', ...centred, paddingVertical: height(3) },
        // Smaller on a low screen, to leave room for the texts and controls.
        artworkContainer: {
          height: Math.min(side, height(360)),
          aspectRatio: 1,
          flexShrink: 1,
          ...centred,
          marginRight: 0,
          borderRadius: 20,
          shadowColor: '#222',
          shadowOffset: { width: 1, height: 2 },
          shadowRadius: 5,
          shadowOpacity: 0.4,
        },
        artwork: { width: '100%', height: '100%', borderRadius: 20 },
        placeholder: { ...square(180), color: sheetText },
        trackInfoContainer: { alignSelf: 'stretch', marginTop: height(30) },
        title: { ...bold, color: sheetTitle, fontSize: 18, lineHeight: 26 },
        subtitle: { ...bold, color: sheetText, fontSize: 14, lineHeight: 20 },
        likeButton: {
          icon: square(40),
          likedIcon: { color: controls },
          unlikedIcon: { color: changeColorAlpha(controls, 0.3) },
        },
      },
      controls: {
        jumpTimeBackwardControl: { icon: { color: controls } },
        jumpTimeForwardControl: { icon: { color: controls } },
        playbackButton: { icon: { color: controls }, spinner: { color: controls } },
      },
    },

    'mavlin.audio.PlaybackControl': {
      container: { ...centred, minWidth: TOUCH, minHeight: TOUCH },
      icon: square(30),
      spinnerContainer: { width: TOUCH, height: TOUCH, ...centred },
      disabled: { opacity: 0.5 },
    },
    'mavlin.audio.JumpTimeControl': {
      container: { width: TOUCH, height: TOUCH },
      icon: { ...square(30), color: accent },
      disabled: { opacity: 0.5 },
    },
    'mavlin.audio.SkipTrackControl': {
      skipIcon: { ...square(36), color: controls },
      disabled: { opacity: 0.5 },
    },
    'mavlin.audio.ProgressControl': {
      slider: { height: TOUCH, marginVertical: (height(40) - TOUCH) / 2 },
      sliderColors: {
        minimumTrackTintColor: changeColorAlpha(accent, 0.6),
        maximumTrackTintColor: changeColorAlpha(accent, 0.4),
        ...(!isIos && { thumbTintColor: accent }),
      },
      timeDisplay: { lineHeight: height(15) },
      disabled: { opacity: 0.5 },
    },
    'mavlin.audio.TrackAudioControls': {
      playbackButton: {
        container: { width: height(70), height: height(70) },
        spinnerContainer: square(70),
        icon: square(56),
      },
      skipToPrevButton: { marginLeft: medium, transform: [{ rotate: '180deg' }] },
      skipToNextButton: { marginRight: medium },
    },
    'mavlin.audio.LiveStreamAudioControls': {
      playbackButton: {
        spinnerContainer: { width: '100%', height: height(70), ...centred },
        icon: square(70),
      },
    },
    'mavlin.audio.QueueButton': { container: { width: TOUCH, height: TOUCH } },

    'mavlin.audio.QueueList': { container: { width: '100%' } },
    'mavlin.audio.QueueListHeader': {
      title: { ...title, color: sheetTitle, marginVertical: medium },
    },
    'mavlin.audio.NowPlayingHeader': {
      listTitle: { ...title, color: sheetTitle },
      queuePositionCaption: {
        ...textFont(resolve, 'caption', '700'),
        color: sheetTitle,
        lineHeight: height(30),
      },
      bottomMargin: { marginBottom: small },
      progressBar: {
        container: { bottom: 0 },
        progressContainer: { ...line, backgroundColor: sheet },
      },
      dividerShadow: { marginHorizontal: -medium },
    },
    'mavlin.audio.QueueListItem': {
      container: { ...row, minHeight: 60, paddingVertical: small },
      image: { ...square(40), borderRadius: 6 },
      title: { ...bold, color: sheetTitle },
      artist: { color: sheetText },
      playbackButton: {
        ...square(24),
        borderRadius: height(12),
        borderColor: controls,
        ...centred,
        marginLeft: medium,
      },
      playbackButtonBorder: { borderWidth: 1 },
      playbackIcon: { ...square(14), color: controls },
    },

    'mavlin.audio.PlaybackSettings': { icon: { color: sheetIcons } },
    'mavlin.audio.SettingsModal': {
      ...onSheet,
      modal: { backgroundColor: sheet, grip },
      // High enough to show every option on a low screen.
      bottomSheetHeight: { minHeight: height(430) },
      headerContainer: { height: TOUCH, ...centred },
      headerBackButton: { position: 'absolute', left: 0 },
      headerBackIcon: { color: controls },
    },
    'mavlin.audio.SettingsOption': {
      container: { ...row, gap: medium, minHeight: 56 },
      icon: { ...square(22), color: controls },
      text: { color: controls },
      arrowIcon: { ...square(20), color: controls },
    },
    'mavlin.audio.PlaybackSpeedOption': { optionText: { color: controls } },
    'mavlin.audio.RadioOption': {
      container: { ...row, minHeight: 50, paddingVertical: small },
      radioOutterCircle: {
        ...square(18),
        borderRadius: height(9),
        borderWidth: 1,
        borderColor: controls,
        ...centred,
      },
      radioInnerCircle: { ...square(10), borderRadius: height(5), backgroundColor: controls },
    },
    'mavlin.audio.RepeatModeSettingsView': { caption: { paddingRight: medium } },
    'mavlin.audio.SleepTimerSettingsView': {
      turnOffTimerButton: {
        width: width(220),
        minHeight: height(50),
        alignSelf: 'center',
        marginTop: medium,
        backgroundColor: controls,
        borderWidth: 0,
      },
      turnOffText: { ...bold, color: sheet },
      turnOffCaption: { color: sheet },
    },
  });
}
