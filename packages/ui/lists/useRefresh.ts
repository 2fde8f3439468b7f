import { useEffect, useEffectEvent, useState } from 'react';

/** How long a load may take to begin after the user has pulled the list down. */
const START_MS = 300;

interface Options {
  loading: boolean;
  /** Whether the last load has failed. */
  hasFailed: boolean;
  onRefresh?: () => void;
  onRefreshFailed?: () => void;
}

/**
 * The state of pull to refresh. `refreshing` is true only for a load that the user has started by
 * pulling, and ends soon if no load begins.
 */
export function useRefresh({ loading, hasFailed, onRefresh, onRefreshFailed }: Options): {
  refreshing: boolean;
  refresh: () => void;
} {
  const [refreshing, setRefreshing] = useState(false);

  const end = useEffectEvent(() => {
    setRefreshing(false);
    if (hasFailed) onRefreshFailed?.();
  });

  useEffect(() => {
    if (!refreshing || loading) return;
    const timer = setTimeout(end, START_MS);

    return () => {
      clearTimeout(timer);
    };
  }, [loading, refreshing]);

  const refresh = () => {
    setRefreshing(true);
    onRefresh?.();
  };

  return { refreshing, refresh };
}
