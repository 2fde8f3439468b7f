import './app/App';

// The app asks for nothing before it is rendered. A release has other services, and none of this.
if (__DEV__ && process.env.EXPO_PUBLIC_RELEASE !== 'true') {
  // eslint-disable-next-line @typescript-eslint/no-require-imports -- an import would be in a release, too
  require('./sample/onPhone');
}
