import { createContext, useCallback, useContext, useLayoutEffect, useState } from 'react';
import { TouchableOpacity } from 'react-native';
import { platform } from '@mavlin/device';
import type { TouchableProps } from './platformPairs';
import { toNativeNames } from './toNativeNames';

/** Tells the control around that one stands in it, until what it returns is called. */
const EnterOuter = createContext<() => () => void>(() => () => {});

/**
 * An iPhone reads a control as one element, and what stands inside can't be reached. So a card that
 * holds buttons is none: its texts and buttons are read one after the other, and a press on a text
 * still presses the card. Android reaches both.
 */
function useInnerControls() {
  const enterOuter = useContext(EnterOuter);
  const [count, setCount] = useState(0);

  const enter = useCallback(() => {
    setCount((before) => before + 1);
    return () => {
      setCount((before) => before - 1);
    };
  }, []);

  useLayoutEffect(enterOuter, [enterOuter]);

  return { enter, isOneElement: platform !== 'ios' || count === 0 };
}

/** The toolkit's touchable, for the kit's own insides: no rule of a screen reaches it. */
export function Touchable({ role = 'button', ...props }: TouchableProps) {
  const { enter, isOneElement } = useInnerControls();

  return (
    <EnterOuter value={enter}>
      <TouchableOpacity
        activeOpacity={0.6}
        accessible={isOneElement}
        {...props}
        {...toNativeNames({ ...props, role })}
      />
    </EnterOuter>
  );
}
