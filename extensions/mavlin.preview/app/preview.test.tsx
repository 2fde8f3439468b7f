import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { previewHost, storage } from '@mavlin/device';
import { Accelerometer } from 'expo-sensors';
import { restartApp } from 'mavlin.application';
import { openScreen } from '../../../sample/testing';
import { getAppIdFromUrl } from './services/deepLinks';

jest.mock('expo-application', () => ({
  applicationId: 'com.mavlin.previsto',
  nativeApplicationVersion: '1.0.0',
}));

test.each([
  ['preview://open-app/12', '12'],
  ['see preview://open-app/12?from=mail', '12'],
  ['preview://open-app/', ''],
  ['https://nuvelle.example/12', undefined],
])('the app id in %s is %s', (url, id) => {
  expect(getAppIdFromUrl(url)).toBe(id);
});

describe('inside the host app', () => {
  let feel: (acceleration: object) => void = () => {};
  const shake = () => {
    act(() => {
      for (const x of [2, 1, 2, 1, 2, 1]) feel({ x, y: 0, z: 0 });
    });
  };

  const dismiss = jest.spyOn(previewHost, 'dismissPreviewedApp').mockImplementation(() => {});
  const reload = jest.spyOn(previewHost, 'reloadPreviewedApp').mockImplementation(() => {});

  const open = async () => {
    jest.spyOn(Accelerometer, 'addListener').mockImplementation((listener) => {
      feel = listener as typeof feel;
      return { remove: () => {} } as never;
    });

    const app = await openScreen('mavlin.i18n.SelectLanguageScreen');
    await screen.findByText(/Shake the phone to show/);

    return app;
  };

  test('a shake hides the tip, the next ones open and close the menu; a failed screenshot shows an alert', async () => {
    await open();
    shake();
    expect(screen.queryByText(/Shake the phone/)).toBeNull();
    expect(screen.queryByText('Restart the preview')).toBeNull();
    shake();
    expect(screen.getByText('Restart the preview')).toBeTruthy();
    shake();
    expect(screen.queryByText('Restart the preview')).toBeNull();

    const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
    shake();
    fireEvent.press(screen.getByText('Screenshot the preview'));
    await waitFor(() =>
      expect(alert).toHaveBeenCalledWith('Oops, screenshot failed', '', undefined, undefined),
    );
    expect(screen.queryByText('Restart the preview')).toBeNull();
  });

  test('a restart from the menu deletes the saved state; a restart by the app itself closes the preview', async () => {
    const app = await open();
    await storage.setItem('reduxPersist:x', '1');
    await storage.setItem('other', '1');
    shake();
    shake();
    fireEvent.press(screen.getByText('Restart the preview'));
    await waitFor(() => expect(reload).toHaveBeenCalledWith(100200));
    expect(await storage.getAllKeys()).toEqual(['other']);
    expect(dismiss).not.toHaveBeenCalled();
    app.dispatch(restartApp());
    expect(dismiss).toHaveBeenCalledTimes(1);
  });
});
