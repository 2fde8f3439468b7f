import type { Deal } from '../state';

export const getDealImages = ({ image1, image2, image3 }: Deal): readonly string[] =>
  [image1, image2, image3].flatMap((image) => image || []);
