import { screen } from '@testing-library/react-native';
import { HeaderStyles } from 'mavlin.navigation';
import { at, behave, document, openScreen, server } from '../../../../sample/testing';

const ADDRESS = '9 Linden Walk, London';

const open = (screenSettings = {}) =>
  openScreen('mavlin.about.AboutScreen', {
    shortcut: {
      id: 's',
      screens: [],
      children: [],
      settings: { parentCategory: { id: '3610700' } },
    },
    screenSettings,
  });

test.each([
  ['with coordinates', { latitude: '51.5', longitude: '-0.1', formattedAddress: ADDRESS }, 1],
  ['with only an address', { formattedAddress: ADDRESS }, 0],
])('a location %s', async (_case, location, maps) => {
  server.use(
    at('cms').get('/v1/apps/:appId/resources/:type/', () =>
      document([
        {
          type: 'mavlin.about.About',
          id: '1',
          attributes: { name: 'Nuvelle', hours: '<p>Always</p>', location },
        },
      ]),
    ),
  );

  await open();
  expect(await screen.findByText('OPEN HOURS')).toBeTruthy();
  expect(screen.queryAllByText('LOCATION')).toHaveLength(maps);
  expect(screen.queryAllByText(ADDRESS)).toHaveLength(maps);
});

test('a clear header is shown while the page loads, and becomes solid if that fails', async () => {
  Object.assign(HeaderStyles, { default: {}, clear: { headerTransparent: true }, fade: {} });
  behave('failing', 'cms');
  const { getHeader } = await open({ navigationBarStyle: 'clear' });
  expect(getHeader()).toMatchObject({ headerShown: true, headerTransparent: true });
  expect(await screen.findByText('Unexpected error occurred.')).toBeTruthy();
  expect(getHeader()).toMatchObject({ headerShown: true, headerTransparent: false });
});
