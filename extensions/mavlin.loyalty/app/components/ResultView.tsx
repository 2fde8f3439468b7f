import type { ReactNode } from 'react';
import { connectStyle, type Style } from '@mavlin/theme';
import { Icon, Screen, View, type IconName } from '@mavlin/ui';
import { ext } from '../ext';

function PlainResultView({
  icon,
  children,
  style,
}: {
  icon?: IconName;
  children: ReactNode;
  style: { content?: Style; mark?: Style; icon?: Style };
}) {
  return (
    <Screen styleName="paper">
      <View styleName="flexible h-center v-center md-gutter" style={style.content}>
        {icon && (
          <View style={style.mark}>
            <Icon name={icon} style={style.icon} />
          </View>
        )}
        {children}
      </View>
    </Screen>
  );
}

/** The result of a transaction, in the middle of the screen. */
export const ResultView = connectStyle(ext('ResultView'), {
  content: { gap: 16 },
  mark: {
    width: 88,
    height: 88,
    borderRadius: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  icon: { fontSize: 44 },
})(PlainResultView);
