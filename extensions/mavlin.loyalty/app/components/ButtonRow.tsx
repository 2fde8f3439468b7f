import type { ReactNode } from 'react';
import { connectStyle, type Style } from '@mavlin/theme';
import { View } from '@mavlin/ui';
import { ext } from '../ext';

interface Props {
  children: ReactNode;
  style: { row?: Style };
}

function PlainButtonRow({ children, style }: Props) {
  return (
    <View styleName="horizontal h-center wrap" style={style.row}>
      {children}
    </View>
  );
}

/** Buttons side by side. They wrap where their texts are too long. */
export const ButtonRow = connectStyle(ext('ButtonRow'), { row: { gap: 16 } })(PlainButtonRow);
