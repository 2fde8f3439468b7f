import type { AppState } from '@mavlin/core';
import { Button, Caption, Text } from '@mavlin/ui';
import { useSelector } from 'react-redux';
import { wasSent } from '../state';
import { text } from '../texts';

/** Whether this was sent: then it may be booked, and can't be changed any more. */
export const useIsSent = (transactionId: string): boolean =>
  useSelector((state: AppState) => wasSent(state, transactionId));

/** What to do when no answer comes, where the button is still at hand. */
export const pressAgain = (button: string): string => text('sendAgainMessage', { button });

interface Props {
  title: string;
  isSent: boolean;
  isRunning: boolean;
  onPress: () => void;
}

/** Has booked what the cashier has entered. Pressing it again is safe, and says so. */
export const SendButton = ({ title, isSent, isRunning, onPress }: Props) => (
  <>
    {isSent && !isRunning && (
      <Caption styleName="h-center sm-gutter-bottom">{pressAgain(title)}</Caption>
    )}
    <Button styleName="confirmation" disabled={isRunning} onPress={onPress}>
      <Text>{title}</Text>
    </Button>
  </>
);
