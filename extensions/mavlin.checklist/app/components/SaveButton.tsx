import { textsOf } from '@mavlin/core';
import type { Style } from '@mavlin/theme';
import { Button, LinearGradient, nativeStyle, Text, type LinearGradientProps } from '@mavlin/ui';
import { ext } from '../ext';

export interface SaveButtonStyle {
  footerFade?: LinearGradientProps;
  footer?: Style;
  saveButton?: Style;
  saveButtonText?: Style;
  disabledSaveButtonText?: Style;
}

interface Props {
  hasChanges: boolean;
  onPress: () => void;
  /** The style of the screen, which contains that of the button. */
  style?: SaveButtonStyle;
}

const text = textsOf(ext());

/**
 * The button at the bottom of the screen, with a gradient that fades out the checklists behind it.
 */
export function SaveButton({ hasChanges, onPress, style = {} }: Props) {
  const fade = style.footerFade;
  return (
    <>
      {fade && (
        <LinearGradient {...fade} pointerEvents="none" style={nativeStyle(style.footer ?? {})} />
      )}
      <Button
        styleName="confirmation"
        disabled={!hasChanges}
        onPress={onPress}
        style={style.saveButton}
      >
        <Text style={hasChanges ? style.saveButtonText : style.disabledSaveButtonText}>
          {text('saveProgressButton')}
        </Text>
      </Button>
    </>
  );
}
