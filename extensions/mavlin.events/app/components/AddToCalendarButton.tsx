import { I18n } from '@mavlin/core';
import { Button, Icon, Text } from '@mavlin/ui';
import { ext } from '../ext';

interface Props { onPress: () => void; hasText?: boolean; styleName?: string }

export const AddToCalendarButton = ({ onPress, hasText, styleName = 'clear tight' }: Props) => {
  const text = I18n.t(ext('addToCalendarButton'));
  return (
    <Button styleName={styleName} onPress={onPress} aria-label={text}>
      <Icon name="add-event" />
      {hasText && <Text>{text}</Text>}
    </Button>
  );
};
