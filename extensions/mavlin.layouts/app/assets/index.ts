import noImagePlaceholder from './images/no-image-placeholder.png';

/** Pictures that lists and details of every extension share. */
export const assets = { noImagePlaceholder };
