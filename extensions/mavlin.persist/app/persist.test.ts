import { storage } from '@mavlin/device';
import { act, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { openScreen } from '../../../sample/testing';

test.each([
  ['on a full device she hears that nothing can be saved', async () => [], 1],
  [
    'in a browser in which she has forbidden all storage she hears nothing',
    () => Promise.reject(new Error('Access is denied.')),
    0,
  ],
])('%s', async (_what, getAllKeys, count) => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  jest.spyOn(storage, 'setItem').mockRejectedValue(new Error('It could not be written.'));
  const read = jest.spyOn(storage, 'getAllKeys').mockReset().mockImplementation(getAllKeys);
  const tell = jest.spyOn(Alert, 'alert').mockReset();

  await openScreen('mavlin.i18n.SelectLanguageScreen');
  await waitFor(() => expect(read).toHaveBeenCalled(), { timeout: 5000 });
  await act(async () => {});
  expect(tell).toHaveBeenCalledTimes(count);
});
