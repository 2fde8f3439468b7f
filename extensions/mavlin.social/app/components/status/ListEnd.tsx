import { I18n } from '@mavlin/core';
import { Button, Caption, Text, View } from '@mavlin/ui';
import { hasNext, isBusy, isError } from '@mavlin/vorsa-io';
import type { Statuses } from '../../state';

interface Props {
  list: Statuses;
  /** Loads it from the beginning. */
  onRetry: () => void;
  onLoadMore: () => void;
}

/** Below a list of which not all could be loaded: says so, and lets her try again. */
export function ListEnd({ list, onRetry, onLoadMore }: Props) {
  if (!isError(list) || isBusy(list)) return null;
  return (
    <View styleName="vertical h-center lg-gutter">
      <Caption styleName="md-gutter-bottom">
        {I18n.t('mavlin.application.unexpectedErrorMessage')}
      </Caption>
      <Button onPress={hasNext(list) ? onLoadMore : onRetry}>
        <Text>{I18n.t('mavlin.application.tryAgainButton')}</Text>
      </Button>
    </View>
  );
}
