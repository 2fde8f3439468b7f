import './app/App';

// The app asks for nothing before it is drawn. A release has other services, and none of this.
if (__DEV__ && process.env.EXPO_PUBLIC_RELEASE !== 'true') require('./sample/onPhone');
