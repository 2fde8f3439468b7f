import { PixelRatio } from 'react-native';
import { windowSize } from '@mavlin/device';
import { resizeImageSource } from './resizeImageSource';

const SERVICE = 'https://images.example';
const pixels = (points: number) => PixelRatio.getPixelSizeForLayoutSize(points);

const resize = (source: unknown, style?: unknown, service = SERVICE) =>
  (resizeImageSource({ source, style }, service).source as { uri: string } | undefined)?.uri;

test.each([
  ['https://h.example/a.png', 'ssl:h.example/a.png'],
  ['http://h.example/a.png', 'h.example/a.png'],
  ['HTTPS://h.example/a.png', 'h.example/a.png'],
  [
    'https://h.example/a?from=http://b.example/c.png',
    'ssl:h.example/a?from=http://b.example/c.png',
  ],
])('%s is asked for as %s, in the size in which it is shown', (uri, address) => {
  expect(resize({ uri }, { width: 100 })).toBe(
    `${SERVICE}/?url=${encodeURIComponent(address)}&w=${pixels(100)}&t=fit&h=${pixels(windowSize.height)}`,
  );
});

test('a tile is asked for as high as it is at least', () => {
  const address = resize({ uri: 'https://h.example/a.png' }, { width: 100, minHeight: 50 });
  expect(address).toContain(`&h=${pixels(50)}`);
});

test.each(['data:image/png;base64,AA', '/a.png', 'https://i.imgur.com/a.png'])(
  '%s stays as it is',
  (uri) => {
    expect(resize({ uri })).toBe(uri);
  },
);

test('pictures without an address, and an app without a resize service, change nothing', () => {
  const props = { style: { width: 1 } };
  expect(resizeImageSource(props, SERVICE)).toBe(props);
  expect(resize({ uri: 'https://h.example/a.png' }, undefined, '')).toBe('https://h.example/a.png');
});
