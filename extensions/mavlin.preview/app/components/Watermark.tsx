import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { isAndroid } from '@mavlin/core';
import { PreviewOverlay } from './PreviewOverlay';

/** Marks the app as a preview. Not on Android, where the status bar would cover it. */
export const Watermark = memo(function Watermark() {
  return isAndroid ? null : (
    <View pointerEvents="box-none" style={styles.mark}>
      <PreviewOverlay />
    </View>
  );
});

const styles = StyleSheet.create({
  mark: { position: 'absolute', top: 0, left: 0, right: 0, alignItems: 'center', zIndex: 1000 },
});
