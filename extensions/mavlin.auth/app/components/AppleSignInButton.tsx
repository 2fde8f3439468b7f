import { connectStyle, type Style } from '@mavlin/theme';
import { Button, Text } from '@mavlin/ui';
import { useSelector } from 'react-redux';
import { ext } from '../ext';
import { getAuthSettings } from '../state';
import { text } from '../texts';

interface AppleSignInButtonProps { disabled: boolean; onPress: () => void; style?: Readonly<Record<string, Style>> }

/** Apple allows it in black or in white. */
export const AppleSignInButton = connectStyle(ext('AppleSignInButton'))(({ disabled, onPress, style }: AppleSignInButtonProps) => {
  const { buttonDarkModeStyle = true } = useSelector(getAuthSettings).providers?.['apple'] ?? {};
  return (
    <Button disabled={disabled} onPress={onPress} style={[style?.['appleButton'], style?.[buttonDarkModeStyle ? 'black' : 'white']]}>
      <Text allowFontScaling={false}>{text('appleLogInButton')}</Text>
    </Button>
  );
});
