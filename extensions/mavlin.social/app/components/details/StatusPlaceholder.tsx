import { FailedView } from 'mavlin.application';
import { StatusViewSkeleton } from '../status/skeletons';

interface Props {
  isFailed: boolean;
  onRetry: () => void;
}

/** Shown while a status is loading, or if it failed to load. */
export const StatusPlaceholder = ({ isFailed, onRetry }: Props) =>
  isFailed ? <FailedView onRetry={onRetry} /> : <StatusViewSkeleton />;
