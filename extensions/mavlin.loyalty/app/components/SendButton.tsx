import type { AppState } from '@mavlin/core';
import { Button, Caption, Text } from '@mavlin/ui';
import { useSelector } from 'react-redux';
import { getUnanswered, type LoyaltyAuthorization, type LoyaltyReward } from '../state';
import { text } from '../texts';

/** Whether this was sent without an answer: then it may be booked, and can't be changed any more. */
export const useIsSent = (
  authorization: LoyaltyAuthorization | undefined,
  reward?: LoyaltyReward,
): boolean =>
  useSelector((state: AppState) => {
    const unanswered = authorization && getUnanswered(state, authorization, reward);
    return !!unanswered && !unanswered.isAwaited;
  });

/** What to do when no answer comes, where the button is still at hand. */
export const pressAgain = (button: string): string => text('sendAgainMessage', { button });

interface Props {
  title: string;
  isSent: boolean;
  disabled: boolean;
  onPress: () => void;
}

/** Has booked what the cashier has entered. Pressing it again is safe, and says so. */
export const SendButton = ({ title, isSent, ...props }: Props) => (
  <>
    {isSent && <Caption styleName="h-center sm-gutter-bottom">{pressAgain(title)}</Caption>}
    <Button styleName="confirmation" {...props}>
      <Text>{title}</Text>
    </Button>
  </>
);
