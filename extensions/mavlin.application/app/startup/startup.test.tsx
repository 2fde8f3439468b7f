import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AppBuilder, type App, type ExtensionTable } from '@mavlin/core';
import * as redux from 'mavlin.redux';
import { Text } from 'react-native';
import * as application from '..';

const answer = (body: object) => new Response(JSON.stringify(body), { headers: { 'Content-Type': 'application/vnd.api+json' } });
const fetch = jest.spyOn(globalThis, 'fetch');

function start(): () => App {
  let app: App | undefined;
  const probe = { render: (running: App) => { app = running; return <Text>drawn</Text>; }, actions: { greet: (name: string) => ({ type: 'greet', name }) } };
  const Root = new AppBuilder().setExtensions({ 'mavlin.application': application, 'mavlin.redux': redux, 'x.probe': probe } as unknown as ExtensionTable).build();
  render(<Root appId={77} />);
  return () => app!;
}

test('without a configuration the app says so, and starts when trying again succeeds', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  fetch.mockRejectedValueOnce(new TypeError('no network'));
  const getApp = start();
  expect(await screen.findByText('App configuration failed to load.')).toBeTruthy();

  fetch.mockResolvedValueOnce(answer(application.configuration));
  fireEvent.press(screen.getByText('TRY AGAIN'));
  expect(await screen.findByText('drawn')).toBeTruthy();
  expect(fetch.mock.calls.map(([address]) => String(address))).toEqual(Array(2).fill(application.resolveAppEndpoint('configurations/current', 77)));
  await waitFor(() => expect(application.getAppInitQueueComplete(getApp().getState())).toBe(true));
  // This small app lacks most of what the configuration names.
  expect(warn).toHaveBeenCalledWith(expect.stringContaining('the app has no screen mavlin.news.CompactListArticlesScreen'));

  expect(application.appActions['x.probe.greet']?.('Ida')).toEqual({ type: 'greet', name: 'Ida' });
});
