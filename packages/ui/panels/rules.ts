import {
  changeColorAlpha,
  defineRules,
  NAVIGATION_HEADER_HEIGHT,
  resolveVariable,
  safeAreaInsets,
  type Style,
} from '@mavlin/theme';
import { textStyle } from '../theme/texts';

const TOUCH = 48;
/** The height of a search field or of tabs below the header. */
const BAR_UNDER_HEADER = 48;
/** The height of the tab bar with the player's bar or a comment field above it. */
const BARS_AT_BOTTOM = 120;

export function panelRules(): Style {
  const small = resolveVariable<number>('smallGutter') ?? 8;
  const medium = resolveVariable<number>('mediumGutter') ?? 16;
  const large = resolveVariable('largeGutter');
  const paper = resolveVariable('paperColor');
  const line = resolveVariable('lineColor');
  const text = textStyle('text');
  const title = { ...textStyle('title'), fontSize: 18, lineHeight: 25 };
  const caption = textStyle('caption');
  const danger = resolveVariable<string>('errorText.color');
  const accent = resolveVariable<string>('featuredColor');
  const button = {
    minHeight: TOUCH,
    paddingHorizontal: medium,
    paddingVertical: small,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
  };
  const buttonText = {
    ...textStyle('primaryButtonText'),
    fontSize: 15,
    lineHeight: 21,
    textAlign: 'center',
  };
  const option = {
    ...button,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: small,
    gap: medium,
  };
  const optionText = { ...text, fontSize: 16, lineHeight: 22, flexShrink: 1 };
  const soft = { backgroundColor: resolveVariable('primaryButtonBackgroundColor') };
  const lifted = {
    shadowColor: '#000000',
    shadowOpacity: 0.16,
    shadowRadius: 24,
    shadowOffset: { width: 0, height: 8 },
    elevation: 12,
  };

  return defineRules({
    'mavlin.ui.Cover': { veil: { backgroundColor: 'rgba(0, 0, 0, 0.45)' } },
    'mavlin.ui.AlertDialog': {
      margin: 'auto',
      width: '84%',
      maxWidth: 340,
      maxHeight: '90%',
      padding: large,
      borderRadius: 20,
      backgroundColor: paper,
      ...lifted,
      title: { ...title, textAlign: 'center' },
      messageBox: { flexGrow: 0, flexShrink: 1 },
      message: { ...text, textAlign: 'center', marginTop: small },
      row: { flexDirection: 'row', gap: small, marginTop: large },
      column: { gap: small, marginTop: large },
      button,
      buttonText,
      defaultButton: { ...soft, flexGrow: 1, flexShrink: 1, flexBasis: 'auto' },
      cancelButton: {
        flexGrow: 1,
        flexShrink: 1,
        flexBasis: 'auto',
        text: { color: text['color'] },
      },
      destructiveButton: {
        flexGrow: 1,
        flexShrink: 1,
        flexBasis: 'auto',
        backgroundColor: changeColorAlpha(danger, 0.1),
        text: { color: danger },
      },
    },
    'mavlin.ui.Sheet': {
      maxHeight: '85%',
      paddingHorizontal: medium,
      paddingBottom: medium + safeAreaInsets.bottom,
      borderTopLeftRadius: 20,
      borderTopRightRadius: 20,
      backgroundColor: paper,
      ...lifted,
      handle: { alignItems: 'center', paddingTop: 10, paddingBottom: 12 },
      grip: {
        width: 36,
        height: 4,
        borderRadius: 2,
        backgroundColor: changeColorAlpha(resolveVariable('text.color'), 0.2),
      },
    },
    'mavlin.ui.ActionSheet': {
      options: { flexGrow: 0, flexShrink: 1 },
      option: { ...option, text: optionText, icon: { color: accent, fontSize: 20 } },
      cancelOptions: {
        marginTop: small,
        paddingTop: small,
        borderTopWidth: 1,
        borderTopColor: line,
      },
      cancelOption: { ...option, text: { ...optionText, color: caption['color'] } },
    },
    'mavlin.ui.SharePanel': {
      flexShrink: 1,
      gap: medium,
      paddingHorizontal: small,
      title,
      messageBox: { flexGrow: 0, flexShrink: 1 },
      message: text,
      link: {
        ...text,
        color: caption['color'],
        padding: medium,
        borderRadius: 12,
        overflow: 'hidden',
        backgroundColor: resolveVariable('backgroundColor'),
      },
      button: { ...button, ...soft },
      buttonText,
    },
    'mavlin.ui.Toast': {
      position: 'absolute',
      // Keeps the back button and the bars usable: the message may be about a field in one of them.
      high: { top: safeAreaInsets.top + NAVIGATION_HEADER_HEIGHT + BAR_UNDER_HEADER + small },
      low: { bottom: safeAreaInsets.bottom + BARS_AT_BOTTOM + small },
      left: small,
      right: small,
      zIndex: 100,
      // The border is for dark themes, where the shadow can't be seen.
      borderRadius: 16,
      borderWidth: 1,
      borderColor: line,
      backgroundColor: paper,
      ...lifted,
      content: {
        flexDirection: 'row',
        alignItems: 'center',
        gap: 12,
        minHeight: 56,
        paddingHorizontal: medium,
        paddingVertical: 12,
      },
      texts: { flex: 1 },
      title: textStyle('subtitle'),
      message: text,
      info: { icon: { color: accent } },
      success: { icon: { color: accent } },
      error: { icon: { color: danger } },
    },
  });
}
