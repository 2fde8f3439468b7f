import type { AppDispatch } from '@mavlin/core';
import { useOneAtATime } from 'mavlin.application';
import { useDispatch } from 'react-redux';
import { reportContent, type Report } from '../services/reportContent';

/** Reports something, and says so as long as it is on its way: nobody has to send it twice. */
export function useReporting() {
  const dispatch = useDispatch<AppDispatch>();
  const { isRunning: isReporting, run } = useOneAtATime();

  const report = (content: Report) => {
    void run(() => dispatch(reportContent(content)));
  };

  return { isReporting, report };
}
