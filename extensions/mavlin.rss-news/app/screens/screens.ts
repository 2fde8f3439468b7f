import { ext } from '../ext';
import { getNewsFeed } from '../state';
import { articleScreens } from './articleScreens';

export const screens = articleScreens(ext, getNewsFeed);
