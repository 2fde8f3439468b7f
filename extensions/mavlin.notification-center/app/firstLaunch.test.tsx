import { setNavigationInitialized } from '@mavlin/core';
import { loaded } from '@mavlin/vorsa-io';
import { openStack } from 'mavlin.navigation';
import { configure, openScreen } from '../../../sample/testing';
import { ext } from './ext';

jest.mock('mavlin.navigation', () => ({
  ...jest.requireActual<object>('mavlin.navigation'),
  openStack: jest.fn(),
}));

const ONBOARDING_FINISHED = 'mavlin.onboarding.ONBOARDING_FINISHED';

test.each<[string, pages: number, type: string, questions: number]>([
  ['when the app opens', 0, setNavigationInitialized.type, 1],
  ['not over an onboarding', 3, setNavigationInitialized.type, 0],
  ['after the onboarding', 3, ONBOARDING_FINISHED, 1],
])('the permission screen opens %s', async (_name, pages, type, questions) => {
  configure(ext(), { displayPermissionScreenOnFirstLaunch: true });
  const { dispatch } = await openScreen(ext('NotificationsScreen'));
  const onboarding = {
    type: 'mavlin.core.extensions',
    id: 'mavlin.onboarding',
    attributes: { settings: { pageSettings: Array.from({ length: pages }, () => ({})) } },
  };
  dispatch(loaded({ data: onboarding }, onboarding.type, 'onboarding'));
  jest.mocked(openStack).mockClear();
  dispatch({ type });
  expect(openStack).toHaveBeenCalledTimes(questions);
});
