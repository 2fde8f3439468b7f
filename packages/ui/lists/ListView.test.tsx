import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ListView, type ListViewProps } from './ListView';

interface Week {
  id: string;
  part: string;
}

const weeks = (count: number): Week[] =>
  Array.from({ length: count }, (_, place) => ({
    id: `week ${place + 1}`,
    part: place < 2 ? 'first' : 'second',
  }));

const all = weeks(4);

const renderRow = jest.fn((week: Week, _sectionId: string, _rowId: string) => (
  <Text>{week.id}</Text>
));

const list = (props: Partial<ListViewProps<Week>> = {}) => (
  <ListView testID="list" data={all} renderRow={renderRow} {...props} />
);

const keyExtractor = (_week: Week, place: number) => String(place);

const texts = () => screen.getAllByText(/./).map((text) => text.props.children as string);

beforeEach(() => {
  renderRow.mockClear();
});

it('draws each row once, with its section and its place as text, until something about it changes', () => {
  render(list({ getSectionId: ({ part }) => part }));
  expect(renderRow.mock.calls.map(([week, ...place]) => [week.id, ...place])).toEqual([
    ['week 1', 'first', '0'],
    ['week 2', 'first', '1'],
    ['week 3', 'second', '2'],
    ['week 4', 'second', '3'],
  ]);

  renderRow.mockClear();
  screen.rerender(
    list({
      getSectionId: ({ part }) => part,
      loading: true,
      data: [...all.slice(0, 3), { id: 'week 4b', part: 'second' }],
    }),
  );
  expect(renderRow.mock.calls.map(([week]) => week.id)).toEqual(['week 4b']);

  renderRow.mockClear();
  screen.rerender(list({ getSectionId: ({ part }) => part, extraData: 'selected' }));
  expect(renderRow).toHaveBeenCalledTimes(4);
});

it('puts one header over each section; the featured item stands above them', () => {
  const sections = {
    getSectionId: ({ part }: Week) => part,
    renderSectionHeader: (part: string) => <Text>{`The ${part} part`}</Text>,
  };
  render(list(sections));
  expect(texts()).toEqual([
    'The first part',
    'week 1',
    'week 2',
    'The second part',
    'week 3',
    'week 4',
  ]);

  screen.rerender(
    list({
      ...sections,
      hasFeaturedItem: true,
      renderFeaturedItem: ({ id }) => <Text>{`Read ${id}`}</Text>,
    }),
  );
  expect(texts()).toEqual([
    'Read week 1',
    'The first part',
    'week 2',
    'The second part',
    'week 3',
    'week 4',
  ]);
});

it('puts items side by side, each with its own place, and a featured one above them', () => {
  render(
    list({
      columns: 2,
      hasFeaturedItem: true,
      renderFeaturedItem: ({ id }) => <Text>{`Read ${id}`}</Text>,
      getSectionId: ({ part }) => part,
      renderSectionHeader: (part) => <Text>{part}</Text>,
    }),
  );
  expect(texts()).toEqual(['Read week 1', 'first', 'week 2', 'week 3', 'second', 'week 4']);
  expect(renderRow.mock.calls.map(([, , place]) => place)).toEqual(['1', '2', '3']);
});

it('asks for each page once; for one that did not come again when the user scrolls on', () => {
  const onLoadMore = jest.fn();
  const draw = (props: Partial<ListViewProps<Week>>) => {
    screen.rerender(list({ onLoadMore, ...props }));
  };

  const reachEnd = () => {
    fireEvent(screen.getByTestId('list'), 'endReached');
  };

  const scrollTo = (y: number) => {
    fireEvent.scroll(screen.getByTestId('list'), {
      nativeEvent: {
        contentOffset: { x: 0, y },
        contentSize: { width: 375, height: 1000 },
        layoutMeasurement: { width: 375, height: 800 },
      },
    });
  };

  const load = (count: number) => {
    draw({ loading: true });
    reachEnd();
    draw({ data: weeks(count) });
    reachEnd();
  };

  render(list({ onLoadMore }));
  reachEnd();
  reachEnd();
  scrollTo(150);
  expect(onLoadMore).toHaveBeenCalledTimes(1);

  load(4);
  scrollTo(100);
  expect(onLoadMore).toHaveBeenCalledTimes(1);
  scrollTo(150);
  expect(onLoadMore).toHaveBeenCalledTimes(2);

  load(8);
  scrollTo(160);
  expect(onLoadMore).toHaveBeenCalledTimes(3);
});

it('asks for the next page near the end, also when the toolkit says nothing of it', () => {
  const onLoadMore = jest.fn();
  render(list({ onLoadMore }));
  fireEvent.scroll(screen.getByTestId('list'), {
    nativeEvent: {
      contentOffset: { x: 0, y: 150 },
      contentSize: { width: 375, height: 1000 },
      layoutMeasurement: { width: 375, height: 800 },
    },
  });
  expect(onLoadMore).toHaveBeenCalledTimes(1);
});

it('asks for the next page when one leaves room on the screen, and for no more when it is full', () => {
  jest.useFakeTimers();
  const onLoadMore = jest.fn();

  const measure = (height: number) => {
    fireEvent(screen.getByTestId('list'), 'layout', {
      nativeEvent: { layout: { width: 375, height: 800 } },
    });
    fireEvent(screen.getByTestId('list'), 'contentSizeChange', 375, height);

    act(() => {
      jest.advanceTimersByTime(1000);
    });
  };

  render(list({ onLoadMore, data: [], loading: true }));
  measure(800);
  expect(onLoadMore).toHaveBeenCalledTimes(0);

  // The rows are shorter than the screen: the toolkit sees no other length than before.
  screen.rerender(list({ onLoadMore }));
  measure(800);
  expect(onLoadMore).toHaveBeenCalledTimes(1);

  screen.rerender(list({ onLoadMore, loading: true }));
  screen.rerender(list({ onLoadMore, data: weeks(8) }));
  measure(900);
  expect(onLoadMore).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

it.each([1, 2])('in %s columns, a row that can not be drawn is one missing row', (columns) => {
  const log = jest.spyOn(console, 'error').mockImplementation(() => {});

  const draw = ({ id }: Week) => {
    if (id === 'week 2') throw new Error('no such week');
    return <Text>{id}</Text>;
  };

  render(list({ columns, renderRow: draw, keyExtractor }));
  expect(texts()).toEqual(['week 1', 'week 3', 'week 4']);
  expect(log).toHaveBeenCalledWith(expect.stringContaining('week 2'), expect.any(Error));

  const mended = { id: 'week 2b', part: 'first' };
  screen.rerender(
    list({ columns, renderRow: draw, data: [all[0]!, mended, ...all.slice(2)], keyExtractor }),
  );
  expect(texts()).toEqual(['week 1', 'week 2b', 'week 3', 'week 4']);
  log.mockRestore();
});

it('says that it is empty only when nothing is on its way', () => {
  render(list({ data: [], loading: true, emptyListTitle: 'Nothing yet' }));
  expect(screen.queryByText('Nothing yet')).toBeNull();
  screen.rerender(list({ data: [], emptyListTitle: 'Nothing yet' }));
  expect(screen.getByText('Nothing yet')).toBeTruthy();
});
