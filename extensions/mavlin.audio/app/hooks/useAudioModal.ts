import { useCallback, useState } from 'react';

/** Shows and hides the full player. */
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
