import { screen } from '@testing-library/react-native';
import { Decorators } from '@mavlin/core';
import { Text } from 'react-native';
import { behave, configure, openScreen } from '../../../../sample/testing';
import { ext, loginRequired, USER_SCHEMA, withLoginRequired } from '..';
import { saveSession } from '../session/storedSession';

jest.mock('./AuthNavigator', () => ({ AuthNavigator: () => 'login' }));

const makeScreen = () =>
  function Content() {
    return <Text>content</Text>;
  };

// The last decorator wraps a screen first, and so before the guard.
Decorators.registerDecorator(
  (Screen) =>
    function Wrapped(props) {
      return <Screen {...props} />;
    },
);

const screens = {
  plain: withLoginRequired(makeScreen()),
  closed: withLoginRequired(loginRequired(makeScreen())),
  open: withLoginRequired(loginRequired(makeScreen(), false)),
  'closed and wrapped': Decorators.decorate(loginRequired(makeScreen())),
};

const nobody = undefined;
const anonymous = { approved: true, anonymous: true };
const waiting = { approved: false };
const member = { approved: true };

test.each([
  ['plain', {}, nobody, 'content'],
  ['plain', { protected: true }, nobody, 'login'],
  ['plain', { protected: true }, anonymous, 'login'],
  ['plain', { protected: true }, waiting, 'login'],
  ['plain', { protected: true }, member, 'content'],
  ['plain', { all: true }, nobody, 'login'],
  ['closed', {}, nobody, 'login'],
  ['closed', {}, member, 'content'],
  ['closed and wrapped', {}, nobody, 'login'],
  ['open', { all: true, protected: true }, nobody, 'content'],
] as const)(
  'a screen that is %s, in a place with %j, shows %j its %s',
  async (name, place: { all?: boolean; protected?: boolean }, user, shown) => {
    behave('refusing', 'auth');
    jest.spyOn(console, 'warn').mockImplementation(() => {});
    const session = {
      access_token: user ? 'token' : '',
      user: user && { id: '1', type: USER_SCHEMA, attributes: user },
    };
    await saveSession(JSON.stringify(session));
    configure(ext(), { allScreensProtected: place.all });
    await openScreen(
      `own.${name}`,
      { shortcut: { settings: { mavlinAuth: { protected: place.protected } } } },
      { own: { screens } },
    );
    expect(JSON.stringify(screen.toJSON())).toContain(`"${shown}"`);
  },
);
