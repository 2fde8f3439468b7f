import { TrackPlayer } from '../../player';
import { NowPlayingHeader } from './NowPlayingHeader';
import { QueueList } from './QueueList';

async function playFrom(index: number): Promise<void> {
  await TrackPlayer.skip(index);
  await TrackPlayer.play();
}

export const QueueView = () => (
  <>
    <NowPlayingHeader />
    <QueueList onItemPress={(index) => void playFrom(index)} />
  </>
);
