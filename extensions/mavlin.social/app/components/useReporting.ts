import type { AppDispatch } from '@mavlin/core';
import { useOneAtATime } from 'mavlin.application';
import { useDispatch } from 'react-redux';
import { reportContent, type Report } from '../services/reportContent';

/** Sends reports, one at a time. `isReporting` is true while one is being sent. */
export function useReporting() {
  const dispatch = useDispatch<AppDispatch>();
  const { isRunning: isReporting, run } = useOneAtATime();

  const report = (content: Report) => {
    void run(() => dispatch(reportContent(content)));
  };

  return { isReporting, report };
}
