import { soon } from '../host';

interface Animation {
  iterations?: number;
  toValue?: number;
}

type Ended = (result: object) => void;

/** Native animations end at once, except for those that repeat for ever. */
const animations = {
  startAnimatingNode(_animation: number, _node: number, how: Animation, ended: Ended) {
    if (how.iterations === -1) return;

    soon(() => {
      ended({ finished: true, value: how.toValue });
    });
  },
};

export const NativeAnimatedModule = animations;
export const NativeAnimatedTurboModule = animations;

/** An object whose methods all do nothing. */
const idle = new Proxy(
  {},
  {
    get: (_target, name) => (typeof name === 'string' && name !== 'then' ? () => ({}) : undefined),
  },
);

/** A module that installs the native part of its library as a global. */
const installs = (name: string) => ({
  installTurboModule() {
    Object.assign(globalThis, { [name]: idle });
    return true;
  },
});

export const WorkletsModule = installs('__workletsModuleProxy');
export const ReanimatedModule = installs('__reanimatedModuleProxy');
