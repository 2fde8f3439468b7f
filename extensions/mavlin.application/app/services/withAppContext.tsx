import { AppContextProvider, type Decorator } from '@mavlin/core';
import { View } from '@mavlin/ui';

/** Renders what the extensions' contexts put above and below every screen. */
export const withAppContext: Decorator = (Screen) =>
  function ResultComponent(props) {
    return (
      <AppContextProvider>
        {({ renderContentHeader, renderContentFooter }) => (
          <View styleName="flexible">
            {renderContentHeader?.()}
            <Screen {...props} />
            {renderContentFooter?.()}
          </View>
        )}
      </AppContextProvider>
    );
  };
