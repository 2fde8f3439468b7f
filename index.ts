import './app/App';

// The app sends no request before it is rendered, so this is early enough. A release has real
// services.
if (__DEV__ && process.env.EXPO_PUBLIC_RELEASE !== 'true') {
  // eslint-disable-next-line @typescript-eslint/no-require-imports -- an import would be in a release, too
  require('./sample/onPhone');
}
