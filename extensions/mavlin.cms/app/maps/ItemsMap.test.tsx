import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ItemsMap } from './ItemsMap';

const at = (id: string, latitude: number) => ({
  type: 'place',
  id,
  name: id,
  location: { latitude, longitude: 2 },
});

test('items at the same position share a pin, which is labelled with all their names', async () => {
  render(
    <ItemsMap
      items={[at('a', 1), at('b', 3), at('c', 1)]}
      renderItem={({ id }) => <Text>{`shown: ${id}`}</Text>}
    />,
  );
  await screen.findByLabelText(/map$/i);
  const pins = screen.UNSAFE_getAllByType('Marker' as never);
  expect(pins.map(({ props }) => props.accessibilityLabel as string)).toEqual(['a, c', 'b']);

  const press = (pin: number) => {
    fireEvent.press(pins[pin]!);
    return screen.getAllByText(/shown/).map(({ props }) => props.children as string);
  };

  expect(press(0)).toEqual(['shown: a', 'shown: c']);
  expect(press(1)).toEqual(['shown: b']);
});
