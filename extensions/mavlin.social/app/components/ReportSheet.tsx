import { ActionSheet } from '@mavlin/ui';
import type { Report } from '../services/reportContent';
import { text } from '../texts';

interface Props {
  active: boolean;
  onDismiss: () => void;
  onChoose: (reason: Report['reason']) => void;
}

/** Asks for the reason of a report. */
export function ReportSheet({ active, onDismiss, onChoose }: Props) {
  const option = (title: string, reason: Report['reason']) => ({
    title,
    onPress: () => onChoose(reason),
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
