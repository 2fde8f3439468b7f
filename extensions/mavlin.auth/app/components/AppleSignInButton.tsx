import { AppleButton } from '@mavlin/device';
import { connectStyle, type Style } from '@mavlin/theme';
import { nativeStyle } from '@mavlin/ui';
import { useSelector } from 'react-redux';
import { ext } from '../ext';
import { getAuthSettings } from '../state';

function PlainAppleSignInButton({
  onPress,
  style,
}: {
  onPress: () => void;
  style: { appleButton?: Style };
}) {
  const { buttonDarkModeStyle = true } = useSelector(getAuthSettings).providers?.['apple'] ?? {};
  return (
    <AppleButton
      isDark={buttonDarkModeStyle}
      onPress={onPress}
      style={nativeStyle(style.appleButton)}
    />
  );
}

export const AppleSignInButton = connectStyle(ext('AppleSignInButton'))(PlainAppleSignInButton);
