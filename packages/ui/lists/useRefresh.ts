import { useEffect, useEffectEvent, useState } from 'react';

const MOMENT = 300;

interface Refreshable {
  loading: boolean;
  /** Whether the last load has. */
  hasFailed: boolean;
  onRefresh?: () => void;
  onRefreshFailed?: () => void;
}

/**
 * Only a load that the user pulled for shows the sign at the top. A load that doesn't begin within
 * a moment takes it away again.
 */
export function useRefresh({ loading, hasFailed, onRefresh, onRefreshFailed }: Refreshable): {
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
    const timer = setTimeout(end, MOMENT);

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
