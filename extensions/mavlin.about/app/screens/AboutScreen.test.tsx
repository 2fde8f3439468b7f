import { screen } from '@testing-library/react-native';
import { at, document, openScreen, server } from '../../../../sample/testing';

const ADDRESS = '9 Linden Walk, London';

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

  await openScreen('mavlin.about.AboutScreen', {
    shortcut: { id: 's', screens: [], children: [], settings: { parentCategory: { id: '1' } } },
  });

  expect(await screen.findByText('OPEN HOURS')).toBeTruthy();
  expect(screen.queryAllByText('LOCATION')).toHaveLength(maps);
  expect(screen.queryAllByText(ADDRESS)).toHaveLength(maps);
});
