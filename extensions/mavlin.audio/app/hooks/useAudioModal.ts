import { useCallback, useState } from 'react';

/** The full player, as the bar that opens it sees it. */
export function useAudioModal() {
  const [isShown, setShown] = useState(false);
  return {
    isShown,
    show: useCallback(() => {
      setShown(true);
    }, []),
    dismiss: useCallback(() => {
      setShown(false);
    }, []),
  };
}
