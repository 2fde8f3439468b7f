import type { ReactNode } from 'react';
import { View } from '@mavlin/ui';
import { connectPageScreen, PageScreen } from 'mavlin.page';
import { shareApp, ShareAppButton } from '../components/ShareAppButton';

/** A page with a button below its text that shares the app. */
class PageWithShareAppButton extends PageScreen {
  handleSharePress(): void {
    shareApp('shareAppMessage');
  }

  override renderActions(): ReactNode {
    return (
      <View styleName="md-gutter">
        <ShareAppButton onPress={this.handleSharePress} />
      </View>
    );
  }
}

export const PageWithShareAppButtonScreen = connectPageScreen(PageWithShareAppButton);
