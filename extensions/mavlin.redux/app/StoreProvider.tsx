import type { ReactNode } from 'react';
import type { AppStore } from '@mavlin/core';
import { StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';

/** Makes the store available to everything inside it. */
export const StoreProvider = ({ store, children }: { store: AppStore; children?: ReactNode }) => (
  <Provider store={store}>
    <View style={styles.whole}>{children}</View>
  </Provider>
);

const styles = StyleSheet.create({ whole: { flex: 1 } });
