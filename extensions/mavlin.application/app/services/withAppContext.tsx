import { AppContextProvider, type Decorator } from '@mavlin/core';
import { View } from '@mavlin/ui';

/** Renders the headers and footers that extensions add to every screen. */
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
