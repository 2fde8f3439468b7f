import { assets } from './assets';
import { accountsService } from './auth';
import { blog } from './blog';
import { cloud } from './cloud';
import { configuration } from './configuration';
import { content } from './content';
import { deals } from './deals';
import { gifService } from './gifs';
import { loyalty } from './loyalty';
import { maps } from './maps';
import { media } from './media';
import { notifications } from './notifications';
import { places } from './places';
import { proxy } from './proxy';
import { social } from './social';
import { videoService } from './videoService';
import { site } from './www';

/** The handlers of all sample services. */
export const handlers = [
  ...accountsService,
  ...assets,
  ...blog,
  ...cloud,
  ...configuration,
  ...content,
  ...deals,
  gifService,
  ...loyalty,
  ...maps,
  ...media,
  ...notifications,
  ...places,
  ...proxy,
  ...social,
  ...videoService,
  ...site,
];
