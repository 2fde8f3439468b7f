import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AppBuilder, type App, type AppMiddleware, type ExtensionTable } from '@mavlin/core';
import { media } from '@mavlin/device';
import { CHECK_EXPIRATION } from '@mavlin/vorsa-io';
import * as redux from 'mavlin.redux';
import { AppState, Text } from 'react-native';
import { createConfiguration } from '../../../../app/configuration/createConfiguration';
import * as application from '..';

const configuration = createConfiguration(['mavlin.application']);

const respond = (body: object) =>
  new Response(JSON.stringify(body), { headers: { 'Content-Type': 'application/vnd.api+json' } });

const fetch = jest.spyOn(globalThis, 'fetch');

/** Starts the application extension and the store, with a third extension that records actions. */
function start() {
  const actions: string[] = [];
  const watch: AppMiddleware = () => (next) => (action) => {
    actions.push((action as { type: string }).type);
    return next(action);
  };

  let app: App | undefined;

  const watcher = {
    middleware: watch,
    actions: { greet: (name: string) => ({ type: 'greet', name }) },
    render: (running: App) => {
      app = running;
      return <Text>rendered</Text>;
    },
  };

  const Root = new AppBuilder()
    .setExtensions({
      'mavlin.application': application,
      'mavlin.redux': redux,
      'x.watcher': watcher,
    } as unknown as ExtensionTable)
    .build();
  render(<Root appId={77} />);

  return {
    actions,
    isQueueDone: () => !!app && application.getAppInitQueueComplete(app.getState()),
  };
}

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
});

test('without a configuration the app shows an error, and starts when a retry succeeds', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  fetch.mockRejectedValueOnce(new TypeError('no network'));
  const { isQueueDone } = start();
  expect(await screen.findByText(/^App configuration failed to load\.\sNo internet/)).toBeTruthy();

  fetch.mockResolvedValueOnce(respond(configuration));
  fireEvent.press(screen.getByText('TRY AGAIN'));
  expect(await screen.findByText('rendered')).toBeTruthy();
  await waitFor(() => expect(isQueueDone()).toBe(true));
  expect(fetch.mock.calls.map(([url]) => String(url))).toEqual(
    Array(2).fill(application.resolveAppEndpoint('configurations/current', 77)),
  );
  // This small app lacks most of what the configuration names.
  expect(console.warn).toHaveBeenCalledWith(expect.stringContaining('the app has no screen'));
  expect(application.appActions['x.watcher.greet']?.('Ida')).toEqual({
    type: 'greet',
    name: 'Ida',
  });
});

test('an extension that fails at the start does not keep the app from its first screen', async () => {
  const error = jest.spyOn(console, 'error').mockImplementation(() => {});
  fetch.mockResolvedValueOnce(respond(configuration));
  application.AppInitQueue.addExtension('x.broken');
  const { isQueueDone } = start();
  await waitFor(() => expect(isQueueDone()).toBe(true));
  expect(error).toHaveBeenCalledWith(expect.stringContaining('x.broken'));
  application.AppInitQueue.removeExtension('x.broken');
});

test('the services in the loaded configuration are trusted, on any domain', async () => {
  const elsewhere = JSON.stringify(configuration).replaceAll('nuvelle.example', 'mothers.test');
  fetch.mockResolvedValueOnce(respond(JSON.parse(elsewhere) as object));
  start();
  await screen.findByText('rendered');
  expect(
    ['https://auth.mothers.test/v1/users/me', 'https://auth.nuvelle.example/v1/users/me'].map(
      application.isServiceUrl,
    ),
  ).toEqual([true, false]);
});

test('the expiration of lists is checked at the start and at each return to the app', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  fetch.mockResolvedValueOnce(respond(configuration));
  const { actions } = start();
  await screen.findByText('rendered');

  const checks = ['active', 'background', 'active', 'inactive', 'active'].map((state) => {
    listen.mock.calls.forEach(([, listener]) => {
      listener(state as never);
    });

    return actions.filter((type) => type === CHECK_EXPIRATION).length;
  });

  expect(checks).toEqual([1, 1, 2, 2, 3]);
});

test('the thumbnails of videos stay when the phone opens a new window for the running app', async () => {
  const clearCache = jest.spyOn(media, 'clearCache');
  for (const loaded of [configuration, configuration]) {
    fetch.mockResolvedValueOnce(respond(loaded));
    const { isQueueDone } = start();
    await waitFor(() => expect(isQueueDone()).toBe(true));
    screen.unmount();
  }

  expect(clearCache.mock.calls.length).toBeLessThan(2);
});
