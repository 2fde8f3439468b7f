import { I18n } from '@mavlin/core';
import { CodeScanner, type ScannedCode } from '@mavlin/device';
import { connectStyle, type Style } from '@mavlin/theme';
import { EmptyStateView, Image, View } from '@mavlin/ui';
import { useIsFocused } from '@react-navigation/native';
import { useIsForeground } from 'mavlin.application';
import { openSettings } from 'mavlin.permissions';
import focusFrame from '../assets/focus-frame.png';
import { ext } from '../ext';
import { useCameraPermission } from '../hooks/useCameraPermission';

interface Props {
  /** Called again and again as long as a code stays in view. */
  onQRCodeScanned: (codes: readonly ScannedCode[]) => void;
  style: { cameraContainer?: Style; cameraView?: Style; cameraFocusFrame?: Style };
}

const PermissionMissing = () => (
  <EmptyStateView
    icon="camera"
    message={I18n.t(ext('permissionNotGranted'))}
    onRetry={() => void openSettings()}
    retryButtonTitle={I18n.t(ext('changePermissionsButton'))}
  />
);

function PlainQRCodeScanner({ onQRCodeScanned, style }: Props) {
  const isAllowed = useCameraPermission();
  const isFocused = useIsFocused();
  const isForeground = useIsForeground();
  if (!isFocused || isAllowed === undefined) return null;
  if (!isAllowed) return <PermissionMissing />;

  return (
    <View style={style.cameraContainer}>
      {isForeground && <CodeScanner onCodes={onQRCodeScanned} style={style.cameraView} />}
      <Image source={focusFrame} style={style.cameraFocusFrame} />
    </View>
  );
}

/**
 * The picture of the back camera, with a frame for the code. The camera is off while the screen is
 * not focused or the app is in the background.
 */
export const QRCodeScanner = connectStyle(ext('QRCodeScanner'))(PlainQRCodeScanner);
