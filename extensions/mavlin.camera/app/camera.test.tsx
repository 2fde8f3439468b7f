import { act, screen, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { check } from 'react-native-permissions';
import { openScreen } from '../../../sample/testing';
import { ext } from './ext';

type See = (code: { data: string }) => void;

async function openScanner(params: object = {}) {
  await openScreen(ext('QRCodeScannerScreen'), params);
  const camera = await waitFor(() => screen.UNSAFE_getByType('CameraView' as never));

  return (data: string) => {
    act(() => {
      (camera.props as { onBarcodeScanned: See }).onBarcodeScanned({ data });
    });
  };
}

test('the callback gets one code, however long it stays in view', async () => {
  const onQRCodeScanned = jest.fn();
  const see = await openScanner({ onQRCodeScanned });
  for (const text of ['', 'card-1', 'card-1', 'card-2']) see(text);
  expect(onQRCodeScanned.mock.calls).toEqual([[{ data: 'card-1' }]]);
});

test('without a callback a code is opened only if it is a URL and the user confirms', async () => {
  const asked = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  const see = await openScanner();
  for (const [text, answers] of [
    ['4006381333931', ['Cancel']],
    ['javascript:alert(1)', ['Cancel']],
    ['https://nuvelle.example/', ['Cancel', 'Open']],
  ] as const) {
    see(text);
    see(text);
    const [title, , buttons] = asked.mock.lastCall!;
    expect([title, buttons!.map((button) => button.text)]).toEqual(['QR Code scanned', answers]);
    buttons![0]!.onPress!();
  }

  expect(asked).toHaveBeenCalledTimes(3);
});

test('the user is told when the camera permission is missing', async () => {
  jest.mocked(check).mockResolvedValue('blocked');
  const told = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  await openScreen(ext('QRCodeScannerScreen'));

  await waitFor(() => {
    expect(told).toHaveBeenCalledWith(
      'Missing permissions',
      'Camera permission not granted.',
      expect.anything(),
      expect.anything(),
    );
  });

  expect(screen.UNSAFE_queryByType('CameraView' as never)).toBeNull();
  screen.getByText('Change permissions');
});
