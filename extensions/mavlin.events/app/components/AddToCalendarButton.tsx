import { I18n } from '@mavlin/core';
import { Button, Icon, Text } from '@mavlin/ui';
import { ext } from '../ext';
import { toMoment } from '../services/times';
import type { EventItem } from '../state';

interface Props {
  event: EventItem;
  onPress: () => void;
  hasText?: boolean;
  styleName?: string;
}

/** Renders nothing for an event without a date. */
export const AddToCalendarButton = ({
  event,
  onPress,
  hasText,
  styleName = 'clear tight',
}: Props) => {
  if (!toMoment(event.startTime)) return null;
  const text = I18n.t(ext('addToCalendarButton'));
  return (
    <Button styleName={styleName} onPress={onPress} aria-label={text}>
      <Icon name="add-event" />
      {hasText && <Text>{text}</Text>}
    </Button>
  );
};
