import type { ReactNode } from 'react';
import type { AppStore } from '@mavlin/core';
import { StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';

export const StoreProvider = ({ store, children }: { store: AppStore; children?: ReactNode }) => (
  <Provider store={store}>
    <View style={styles.container}>{children}</View>
  </Provider>
);

const styles = StyleSheet.create({ container: { flex: 1 } });
