import { Component } from 'react';
import { bindMethods } from '.';

test('a bound method can be replaced by a subclass, and keeps its instance as a callback', () => {
  class Base extends Component {
    constructor(props: object) {
      super(props);
      bindMethods(this);
    }

    name() {
      return 'base';
    }

    greet() {
      return `hello ${this.name()}`;
    }
  }

  class Sub extends Base {
    override name() {
      return `sub of ${super.name()}`;
    }
  }

  const { greet } = new Sub({});
  expect(greet()).toBe('hello sub of base');
});
