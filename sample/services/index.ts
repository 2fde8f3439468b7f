import { accountsService } from './auth';
import { cloud } from './cloud';
import { configuration } from './configuration';
import { content } from './content';
import { media } from './media';
import { proxy } from './proxy';
import { site } from './www';

/** Everything that answers the app when it runs by itself. */
export const handlers = [...accountsService, ...cloud, ...configuration, ...content, ...media, ...proxy, ...site];
