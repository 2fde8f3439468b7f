import { configuration } from './configuration';
import { content } from './content';
import { media } from './media';

/** Everything that answers the app when it runs by itself. */
export const handlers = [...configuration, ...content, ...media];
