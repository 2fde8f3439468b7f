import { textsOf } from '@mavlin/core';
import type { Style } from '@mavlin/theme';
import { Button, LinearGradient, Text, toolkitStyle, type LinearGradientProps } from '@mavlin/ui';
import { ext } from '../ext';

interface Props {
  hasChanges: boolean;
  onPress: () => void;
  /** The screen's. */
  style?: Readonly<Record<string, Style>>;
}

const text = textsOf(ext());

/** Lies over the end of the checklists, which fade away before it. */
export function SaveButton({ hasChanges, onPress, style = {} }: Props) {
  const fade = style['footerFade'] as LinearGradientProps | undefined;
  return (
    <>
      {fade && (
        <LinearGradient
          {...fade}
          pointerEvents="none"
          style={toolkitStyle(style['footer'] ?? {})}
        />
      )}
      <Button
        styleName="confirmation"
        disabled={!hasChanges}
        onPress={onPress}
        style={style['saveButton']}
      >
        <Text style={style[hasChanges ? 'saveButtonText' : 'disabledSaveButtonText']}>
          {text('saveProgressButton')}
        </Text>
      </Button>
    </>
  );
}
