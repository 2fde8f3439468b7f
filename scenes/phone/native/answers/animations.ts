import { soon } from '../host';

interface Animation {
  iterations?: number;
  toValue?: number;
}

type Ended = (result: object) => void;

/** Movements beside the app's own thread are over at once; what goes on for ever never ends. */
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

/** Takes all it is told, and does nothing. */
const idle = new Proxy(
  {},
  {
    get: (_target, name) => (typeof name === 'string' && name !== 'then' ? () => ({}) : undefined),
  },
);

/** A library whose native part comes as a global of its own. */
const installs = (name: string) => ({
  installTurboModule() {
    Object.assign(globalThis, { [name]: idle });
    return true;
  },
});

export const WorkletsModule = installs('__workletsModuleProxy');
export const ReanimatedModule = installs('__reanimatedModuleProxy');
