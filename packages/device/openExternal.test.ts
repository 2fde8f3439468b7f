import { Linking } from 'react-native';
import { openExternal } from './openExternal';
import { platform } from './platform';

test.each([
  ['geo:59.3,18.1?q=Home', 'maps:?q=Home'],
  ['geo:59.3,18.1', 'maps:?q=59.3,18.1'],
  ['https://nuvelle.example', 'https://nuvelle.example'],
])('%s opens on every phone', async (url, onIphone) => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await openExternal(url);
  expect(open).toHaveBeenCalledWith(platform === 'ios' ? onIphone : url);
});
