import { directionsTo, positionOf } from './location';

test.each([
  [
    { latitude: 51.5, longitude: -0.05, formattedAddress: '4 Heron Lane' },
    '51.5,-0.05',
    /ll=51.5,-0.05&q=4%20Heron%20Lane$/,
  ],
  [{ latitude: '51.5', longitude: '0' }, '51.5,0', /ll=51.5,0$/],
  [{ latitude: 51.5, formattedAddress: 'A & B' }, undefined, /\/\?q=A%20%26%20B$/],
  [{ latitude: 0, longitude: 0 }, undefined, undefined],
  [{ latitude: null, longitude: 'west' }, undefined, undefined],
  [{}, undefined, undefined],
])('%j is at %s', (location, place, link) => {
  const position = positionOf(location);
  expect(position && `${position.latitude},${position.longitude}`).toBe(place);
  expect(directionsTo(location) || undefined).toEqual(link && expect.stringMatching(link));
});
