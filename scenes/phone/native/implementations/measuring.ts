import type { View } from '../../host';
import { host } from '../host';

type Measured = (...numbers: number[]) => void;

const HIDDEN = { left: 0, top: 0, width: 0, height: 0, x: 0, y: 0 };
const boxOf = ({ tag }: View) => host.layout.inWindow(tag) ?? HIDDEN;

/** Answers when the app asks where a view is. */
export const NativeDOMCxx = {
  measure(view: View, done: Measured) {
    const { left, top, width, height, x, y } = boxOf(view);
    done(left, top, width, height, x, y);
  },
  measureInWindow(view: View, done: Measured) {
    const { x, y, width, height } = boxOf(view);
    done(x, y, width, height);
  },
  measureLayout(view: View, other: View, _failed: () => void, done: Measured) {
    const { x, y, width, height } = boxOf(view);
    const around = boxOf(other);
    done(x - around.x, y - around.y, width, height);
  },
};
