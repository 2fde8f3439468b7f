import type { AppDispatch } from '@mavlin/core';
import { ActionSheet } from '@mavlin/ui';
import { useDispatch } from 'react-redux';
import { reportContent, type Report } from '../services/reportContent';
import { text } from '../texts';

interface Props extends Omit<Report, 'reason'> {
  active: boolean;
  onDismiss: () => void;
}

/** Asks what is wrong, and reports it. */
export function ReportSheet({ active, onDismiss, ...content }: Props) {
  const dispatch = useDispatch<AppDispatch>();
  const option = (title: string, reason: Report['reason']) => ({
    title,
    onPress: () => {
      void dispatch(reportContent({ ...content, reason }));
    },
  });

  return (
    <ActionSheet
      active={active}
      aria-label={text('reportActionSheetMessage').trim()}
      onDismiss={onDismiss}
      confirmOptions={[
        option(text('reportOptionSpam'), 'spam'),
        option(text('reportOptionInappropriate'), 'inappropriate'),
        option(text('reportOptionAbuse'), 'abuse'),
      ]}
      cancelOptions={[{ title: text('reportOptionCancel') }]}
    />
  );
}
