import { FailedView } from 'mavlin.application';
import { StatusViewSkeleton } from '../status/skeletons';

interface Props {
  isFailed: boolean;
  onRetry: () => void;
}

/** Stands in for a status that is on its way, or could not be loaded. */
export const StatusPlaceholder = ({ isFailed, onRetry }: Props) =>
  isFailed ? <FailedView onRetry={onRetry} /> : <StatusViewSkeleton />;
