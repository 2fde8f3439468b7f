import type { AppState } from '@mavlin/core';
import { Button, Caption, Text } from '@mavlin/ui';
import { useSelector } from 'react-redux';
import { isUnanswered } from '../state';
import { text } from '../texts';

/** Whether the transaction was sent. It may be booked then, so it can't be changed any more. */
export const useIsSent = (transactionId: string): boolean =>
  useSelector((state: AppState) => isUnanswered(state, transactionId));

/** The hint for a screen that stays open: press its button again when no response comes. */
export const pressAgain = (button: string): string => text('sendAgainMessage', { button });

interface Props {
  title: string;
  isSent: boolean;
  isRunning: boolean;
  onPress: () => void;
}

/** Sends what the cashier has entered. While no response has come, it says that a retry is safe. */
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
