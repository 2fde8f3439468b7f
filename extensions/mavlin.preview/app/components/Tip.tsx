import { memo } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { calculateLineHeight } from '@mavlin/theme';
import { Text } from '@mavlin/ui';
import { layer } from './layer';
import { PreviewTip } from './PreviewTip';

const SIZE = 176;

export const Tip = memo(function Tip({ onPress }: { onPress: () => void }) {
  return (
    <Pressable role="button" style={[layer.dimmed, styles.tip]} onPress={onPress}>
      <Text style={styles.text}>{'Shake the phone to show\npreviewer controls'}</Text>
      <PreviewTip width={SIZE} height={SIZE} />
    </Pressable>
  );
});

const styles = StyleSheet.create({
  tip: { alignItems: 'center' },
  text: {
    marginTop: 220,
    marginBottom: 60,
    color: 'white',
    fontSize: 25,
    lineHeight: calculateLineHeight(25),
    textAlign: 'center',
  },
});
