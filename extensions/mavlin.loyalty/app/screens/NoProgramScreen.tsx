import { useLayoutEffect } from 'react';
import type { ScreenProps } from '@mavlin/core';
import { connectStyle } from '@mavlin/theme';
import { EmptyStateView, Screen } from '@mavlin/ui';
import { ext } from '../ext';
import { text } from '../services/text';

export const NoProgramScreen = connectStyle(ext('NoProgramScreen'))(({
  navigation,
}: ScreenProps) => {
  useLayoutEffect(() => {
    navigation?.setOptions({ title: text('noProgramNavBarTitle') });
  }, [navigation]);

  return (
    <Screen styleName="full-screen paper">
      <EmptyStateView
        styleName="wide-subtitle"
        icon="gift"
        message={text('noProgramErrorMessage')}
      />
    </Screen>
  );
});
