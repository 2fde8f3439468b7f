import { dimensionRelativeToIphone, resolveVariable, type Style } from '@mavlin/theme';
import type { ScrollDriver } from '../scroll';
import { gutters } from './gutters';

// In points on a screen 375 wide. The skeletons that stand in for lists use the same measures, so
// nothing moves when the content comes.
const SIZES: Readonly<Record<string, readonly [width: number | string, height: number]>> = {
  'small-avatar': [40, 40],
  small: [67, 67],
  medium: [145, 92],
  'medium-wide': ['100%', 88],
  'medium-portrait': [120, 160],
  'medium-square': [145, 145],
  large: ['100%', 300],
  'large-wide': ['100%', 238],
  'large-banner': ['100%', 200],
  'large-ultra-wide': ['100%', 130],
  'large-square': ['100%', 375],
  'large-portrait': ['100%', 500],
  featured: ['100%', 345],
};

const scaled = (length: number | string) =>
  typeof length === 'number' ? dimensionRelativeToIphone(length) : length;

// The picture at a page's top stays behind a little as the page scrolls, and grows when it is
// pulled down.
const heroPicture = (driver: ScrollDriver) => ({
  transform: [
    {
      translateY: driver.interpolate({
        inputRange: [0, 400],
        outputRange: [0, 120],
        extrapolate: 'clamp',
      }),
    },
    {
      scale: driver.interpolate({
        inputRange: [-100, 0],
        outputRange: [1.25, 1],
        extrapolate: 'clamp',
      }),
    },
  ],
});

const heroTitle = (driver: ScrollDriver) => ({
  opacity: driver.interpolate({ inputRange: [80, 280], outputRange: [1, 0], extrapolate: 'clamp' }),
});

const sizes = (): Style =>
  Object.fromEntries(
    Object.entries(SIZES).map(([name, [width, height]]) => [
      `.${name}`,
      { width: scaled(width), height: scaled(height) },
    ]),
  );

export function pictureRules(): Style {
  const onPicture = { color: resolveVariable('imageOverlayTextColor') };
  const picture = {
    overflow: 'hidden',
    heroAnimation: heroPicture,
    ...sizes(),
    '.small-avatar': { width: scaled(40), height: scaled(40), borderRadius: scaled(20) },
    '.rounded-corners': { borderRadius: 4 },
    '.placeholder': { backgroundColor: resolveVariable('lineColor') },
    '.fill-parent': { INCLUDE: ['fillParent'] },
    ...gutters('margin'),
  };

  return {
    'mavlin.ui.Image': picture,
    'mavlin.ui.ImageBackground': {
      ...picture,
      alignItems: 'center',
      justifyContent: 'center',
      'mavlin.ui.Tile': {
        flex: 1,
        alignSelf: 'stretch',
        justifyContent: 'flex-end',
        padding: resolveVariable('mediumGutter'),
        backgroundColor: 'transparent',
        heroAnimation: heroTitle,
        // Where letters stand it is dark enough for them, also on a white picture.
        veil: {
          colors: ['rgba(0, 0, 0, 0.05)', 'rgba(0, 0, 0, 0.55)', 'rgba(0, 0, 0, 0.65)'],
          locations: [0, 0.55, 1],
        },
        '.text-centric': {
          justifyContent: 'center',
          veil: {
            colors: ['rgba(0, 0, 0, 0.45)', 'rgba(0, 0, 0, 0.55)', 'rgba(0, 0, 0, 0.45)'],
            locations: [0, 0.5, 1],
          },
        },
      },
      'mavlin.ui.Button': {
        '.clear': { 'mavlin.ui.Icon': onPicture, 'mavlin.ui.Text': onPicture },
      },
      'mavlin.ui.Title': onPicture,
      'mavlin.ui.Heading': onPicture,
      'mavlin.ui.Subtitle': onPicture,
      'mavlin.ui.Text': onPicture,
      'mavlin.ui.Caption': onPicture,
      'mavlin.ui.Icon': onPicture,
    },
  };
}
