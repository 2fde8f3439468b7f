import { act, screen, waitFor } from '@testing-library/react-native';
import { Toast } from '@mavlin/ui';
import { FlatList } from 'react-native';
import { behave, openScreen } from '../../../../sample/testing';

const articles = {
  id: 's',
  screens: [],
  settings: { parentCategory: { id: '9000000' }, sortField: 'manual', sortOrder: 'ascending' },
};

const deals = {
  id: 's',
  screens: [],
  settings: { ...articles.settings, parentCategory: { id: '3611000' }, catalog: { id: '410' } },
};

test.each([
  ['mavlin.deals.DealsListScreen', { shortcut: deals }, 'An antenatal class that costs nothing'],
  ['mavlin.news.Grid122ArticlesScreen', { shortcut: articles }, 'Every kind of HTML'],
  ['mavlin.social.StatusDetailsScreen', { statusId: 8001 }, /so I count double/],
  ['mavlin.notification-center.PushGroupsScreen', {}, 'Offers from the shop'],
])('%s keeps its content when a refresh fails, and shows a toast', async (...row) => {
  const [name, params, content] = row;
  const showError = jest.spyOn(Toast, 'showError').mockClear();
  await openScreen(name, params);
  await screen.findByText(content);
  behave('failing');
  const { refreshControl } = screen.UNSAFE_getByType(FlatList).props;

  act(() => {
    refreshControl!.props.onRefresh!();
  });

  await waitFor(() => {
    expect(showError.mock.calls).toEqual([[{ title: 'Unexpected error occurred.' }]]);
  });

  screen.getByText(content);
});
