import { Component } from 'react';
import { bindMethods } from '.';

test('a method handed out as a callback is the one of the subclass, and keeps its instance', () => {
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
