import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ItemsMap } from './ItemsMap';

const at = (id: string, latitude: number) => ({
  type: 'place',
  id,
  name: id,
  location: { latitude, longitude: 2 },
});

test('everything at one address can be reached, one press after the other', async () => {
  render(
    <ItemsMap
      items={[at('a', 1), at('b', 3), at('c', 1)]}
      renderItem={({ id }) => <Text>{`shown: ${id}`}</Text>}
    />,
  );
  await screen.findByLabelText(/map$/i);

  const press = (pin: number) => {
    fireEvent.press(screen.UNSAFE_getAllByType('Marker' as never)[pin]!);
    return screen.getByText(/shown/).props.children as string;
  };

  expect([press(2), press(2), press(2), press(1), press(0)]).toEqual([
    'shown: a',
    'shown: c',
    'shown: a',
    'shown: b',
    'shown: a',
  ]);
});
