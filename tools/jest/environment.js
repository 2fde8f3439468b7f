const ReactNativeEnvironment = require('@react-native/jest-preset/jest/react-native-env');

/** The world of one test file. The timers that the file has set end with it. */
module.exports = class TestEnvironment extends ReactNativeEnvironment {
  timers = new Set();

  constructor(...args) {
    super(...args);
    this.global.setTimeout = this.withRecord(this.global.setTimeout);
    this.global.setInterval = this.withRecord(this.global.setInterval);
  }

  withRecord(start) {
    return new Proxy(start, {
      apply: (...call) => {
        const timer = Reflect.apply(...call);
        this.timers.add(timer);
        return timer;
      },
    });
  }

  // An app that was started goes on after its last screen is gone, as on a phone: a moment later it
  // looks for newer code, loads its other screens and saves its state.
  async teardown() {
    this.timers.forEach((timer) => clearTimeout(timer));
    await super.teardown();
  }
};
