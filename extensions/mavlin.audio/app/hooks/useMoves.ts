import { useEffect, useRef, useState } from 'react';
import { TrackPlayer, type AudioTrack } from '../player';
import { convertSecondsToTimeDisplay } from '../services/convertSecondsToTimeDisplay';
import { useProgressTracking } from './useProgressTracking';
import { useTrackPlayer } from './useTrackPlayer';

/** Presses that follow each other so closely make one jump. */
const TOGETHER_MS = 500;

/**
 * Moving within a track and between tracks. While the player is on its way, no other move begins.
 */
export function useMoves(track: AudioTrack | undefined) {
  const { position, duration } = useProgressTracking({ track });
  const { onSeekComplete } = useTrackPlayer({ track });
  const [isMoving, setMoving] = useState(false);
  const jump = useRef({
    seconds: 0,
    timer: undefined as ReturnType<typeof setTimeout> | undefined,
  });
  const latest = useRef({ position, duration });

  useEffect(() => {
    latest.current = { position, duration };
  }, [position, duration]);

  async function move(work: () => Promise<unknown>): Promise<void> {
    setMoving(true);

    await work().catch((error: unknown) => {
      console.warn('The player could not move.', error);
    });

    setMoving(false);
  }

  return {
    position,
    duration,
    isMoving,
    seek: (part: number) => {
      void move(() => onSeekComplete(part * duration));
    },
    skip: (work: () => Promise<void>) => {
      void move(() => work().then(() => TrackPlayer.play()));
    },
    jump(seconds: number): void {
      const isAtEnd =
        convertSecondsToTimeDisplay(position) === convertSecondsToTimeDisplay(duration);
      if (seconds > 0 && isAtEnd) return;
      clearTimeout(jump.current.timer);
      jump.current.seconds += seconds;

      jump.current.timer = setTimeout(() => {
        const { position: from, duration: end } = latest.current;
        const target = from + jump.current.seconds;
        jump.current.seconds = 0;
        void move(() => onSeekComplete(Math.max(0, end ? Math.min(end, target) : target)));
      }, TOGETHER_MS);
    },
  };
}
