import { soundOutput } from '@mavlin/device';
import { QueuePlayer } from './QueuePlayer';

/** The one player of the app. */
export const TrackPlayer = new QueuePlayer(soundOutput);
