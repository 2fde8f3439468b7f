import { windowSize } from '@mavlin/device';

/** The screen that the theme's sizes are meant for. On others they are scaled. */
const REFERENCE = { width: 375, height: 812 };

export const getSizeRelativeToReference = (
  value: number,
  referenceLength: number,
  actualLength: number,
): number => (value * actualLength) / referenceLength;

export const responsiveWidth = (value: number): number =>
  getSizeRelativeToReference(value, REFERENCE.width, windowSize.width);

export const responsiveHeight = (value: number): number =>
  getSizeRelativeToReference(value, REFERENCE.height, windowSize.height);

/** For width and height alike: scales by the screen's width, which keeps the aspect ratio. */
export const dimensionRelativeToIphone = responsiveWidth;

/** Body text gets more space between its lines than titles. */
export const calculateLineHeight = (fontSize: number): number =>
  Math.round(fontSize * (fontSize < 18 ? 1.5 : 1.3));

export const NAVIGATION_BAR_HEIGHT = 56;
export const NAVIGATION_HEADER_HEIGHT = 56;
