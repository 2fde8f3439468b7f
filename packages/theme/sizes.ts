import { windowSize } from '@mavlin/device';

/** The screen that sizes are given for; on another one they are scaled. */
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

/** For both sides of a tile: scaled by the width alone, so that it keeps its shape. */
export const dimensionRelativeToIphone = responsiveWidth;

/** What is read for long needs air between its lines, a title holds together. */
export const calculateLineHeight = (fontSize: number): number =>
  Math.round(fontSize * (fontSize < 18 ? 1.5 : 1.3));

export const NAVIGATION_BAR_HEIGHT = 56;
export const NAVIGATION_HEADER_HEIGHT = 56;
