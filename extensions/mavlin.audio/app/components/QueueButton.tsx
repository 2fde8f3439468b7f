import { I18n } from '@mavlin/core';
import { connectStyle, type Style } from '@mavlin/theme';
import { Button, Icon } from '@mavlin/ui';
import { ext } from '../ext';

function PlainQueueButton({
  onPress,
  style,
}: {
  onPress: () => void;
  style: { container?: Style };
}) {
  return (
    <Button
      styleName="clear tight"
      aria-label={I18n.t(ext('queueTitle'))}
      style={style.container}
      onPress={onPress}
    >
      <Icon name="queue" />
    </Button>
  );
}

export const QueueButton = connectStyle(ext('QueueButton'))(PlainQueueButton);
