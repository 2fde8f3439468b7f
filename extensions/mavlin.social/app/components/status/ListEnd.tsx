import { I18n } from '@mavlin/core';
import { Button, Caption, Text, View } from '@mavlin/ui';
import { hasNext, isBusy, isError } from '@mavlin/vorsa-io';
import { useFailureReason } from 'mavlin.application';
import type { Statuses } from '../../state';

interface Props {
  list: Statuses;
  /** Loads it from the beginning. */
  onRetry: () => void;
  onLoadMore: () => void;
}

/** Below a list of which not all could be loaded: says so, and lets her try again. */
export const ListEnd = ({ list, onRetry, onLoadMore }: Props) =>
  isError(list) && !isBusy(list) ? (
    <FailedEnd onRetry={hasNext(list) ? onLoadMore : onRetry} />
  ) : null;

const FailedEnd = ({ onRetry }: Pick<Props, 'onRetry'>) => (
  <View styleName="vertical h-center lg-gutter">
    <Caption styleName="md-gutter-bottom">{useFailureReason()}</Caption>
    <Button onPress={onRetry}>
      <Text>{I18n.t('mavlin.application.tryAgainButton')}</Text>
    </Button>
  </View>
);
