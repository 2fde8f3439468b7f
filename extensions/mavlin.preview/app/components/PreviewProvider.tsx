import { memo, Suspense, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { App } from '@mavlin/core';
import { lazyPart } from '@mavlin/ui';

const PreviewControls = lazyPart(async () => (await import('./PreviewControls')).PreviewControls);

/** Renders the app with the controls of the preview above it. */
export const PreviewProvider = memo(function PreviewProvider({
  app,
  children,
}: {
  app: App;
  children?: ReactNode;
}) {
  return (
    <View style={styles.all}>
      <Suspense>
        <PreviewControls app={app} />
      </Suspense>
      {children}
    </View>
  );
});

const styles = StyleSheet.create({ all: { flex: 1 } });
