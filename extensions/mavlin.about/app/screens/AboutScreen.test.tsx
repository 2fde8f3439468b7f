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
  ['on the map', { latitude: '51.5', longitude: '-0.1', formattedAddress: ADDRESS }, 1],
  ['known by its address only', { formattedAddress: ADDRESS }, 0],
])('a place %s', async (_case, location, maps) => {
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

test('a clear header has the way back while the page is awaited, and is plain when none comes', async () => {
  Object.assign(HeaderStyles, { default: {}, clear: { headerTransparent: true }, fade: {} });
  behave('failing', 'cms');
  const { getHeader } = await open({ navigationBarStyle: 'clear' });
  expect(getHeader()).toMatchObject({ headerShown: true, headerTransparent: true });
  expect(await screen.findByText('Unexpected error occurred.')).toBeTruthy();
  expect(getHeader()).toMatchObject({ headerShown: true, headerTransparent: false });
});
