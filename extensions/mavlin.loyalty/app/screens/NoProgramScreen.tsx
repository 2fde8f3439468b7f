import type { ScreenProps } from '@mavlin/core';
import { connectStyle } from '@mavlin/theme';
import { EmptyStateView, Screen } from '@mavlin/ui';
import { useHeaderTitle } from 'mavlin.navigation';
import { ext } from '../ext';
import { text } from '../texts';

function PlainNoProgramScreen({ navigation }: ScreenProps) {
  useHeaderTitle(navigation, text('noProgramNavBarTitle'));

  return (
    <Screen styleName="full-screen paper">
      <EmptyStateView
        styleName="wide-subtitle"
        icon="gift"
        message={text('noProgramErrorMessage')}
      />
    </Screen>
  );
}

export const NoProgramScreen = connectStyle(ext('NoProgramScreen'))(PlainNoProgramScreen);
