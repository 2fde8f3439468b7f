import {
  createScopedResolver,
  defineRules,
  inverseColorBrightnessForAmount,
  responsiveHeight as height,
  responsiveWidth as width,
  type Style,
} from '@mavlin/theme';

const resolve = createScopedResolver('mavlin.podcast');
const centred = { alignItems: 'center', justifyContent: 'center' };

export function rules(): Style {
  const small = resolve<number>('smallGutter') ?? 8;
  const medium = resolve<number>('mediumGutter') ?? 16;
  const window = resolve<number>('sizes.window.width') ?? 375;
  // Visible around a picture, and until it has been loaded.
  const backgroundColor = inverseColorBrightnessForAmount(resolve<string>('paperColor'), 10);
  const square = (side: number) => ({ width: side, height: side });
  const round = { ...square(height(56)), borderRadius: height(28), ...centred };
  const cell = window / 2 - 2 * medium;
  const onButton = resolve('buttonText.color');
  const button = { ...round, marginTop: medium, backgroundColor: resolve('buttonBackgroundColor') };

  // Lets the user scroll the last episode above the floating button.
  const list = {
    listContent: { paddingBottom: height(88) },
    gridContent: { paddingBottom: height(88) },
  };

  return defineRules({
    ...Object.fromEntries(
      ['List', 'Grid', 'LargeGrid', 'FeaturedImageList'].map((name) => [
        `mavlin.podcast.Episodes${name}Screen`,
        { list },
      ]),
    ),
    'mavlin.podcast.EpisodeProgress': {
      progressBar: {
        container: { height: height(10) },
        progressContainer: {
          backgroundColor: resolve('progressBarContainerBackgroundColor'),
          borderColor: resolve('progressBarBorderColor'),
          borderWidth: Number(resolve('progressBarBorderWidth')) || 0,
        },
        completeProgressBarBackground: {
          backgroundColor: resolve('completeProgressBackgroundColor'),
        },
      },
    },
    'mavlin.podcast.ListEpisodeView': {
      artwork: { ...square(width(65)), borderRadius: 4, backgroundColor },
      episodeProgress: {
        container: {
          paddingHorizontal: medium,
          paddingBottom: small,
          backgroundColor: resolve('paperColor'),
        },
      },
    },
    'mavlin.podcast.FeaturedEpisodeView': {
      actionButtonContainer: { position: 'absolute', top: small, right: small },
      episodeProgressContainer: {
        position: 'absolute',
        bottom: height(3),
        left: width(25),
        right: width(25),
      },
      title: { textAlign: 'center' },
    },
    'mavlin.podcast.GridEpisodeView': {
      image: { width: '100%', height: width(85), backgroundColor },
    },
    'mavlin.podcast.LargeGridEpisodeView': {
      image: { ...square(cell), alignSelf: 'center', borderRadius: 6, backgroundColor },
    },
    'mavlin.podcast.EpisodeDetailsScreen': {
      artwork: { width: '100%', height: width(280), backgroundColor },
    },
    'mavlin.podcast.PodcastEpisodePlayer': {
      playbackControl: {
        container: button,
        spinnerContainer: button,
        icon: { ...square(height(30)), fontSize: height(30), color: onButton },
        spinner: { color: onButton },
      },
    },
    'mavlin.podcast.PlayPodcastButton': {
      playButton: {
        ...round,
        position: 'absolute',
        right: medium,
        bottom: medium,
        backgroundColor: resolve('controlsContainerBackgroundColor'),
        borderWidth: 1,
        borderColor: resolve('controlsPrimaryColor'),
      },
      icon: { fontSize: height(28), color: resolve('controlsPrimaryColor') },
    },
  });
}
