import { I18n } from '@mavlin/core';
import { connectStyle, type Style } from '@mavlin/theme';
import { Icon, Row, Text, TouchableOpacity, View } from '@mavlin/ui';
import type { ThemeResource } from 'mavlin.application';
import { ext } from '../ext';

export interface ThemeListItemProps {
  theme: ThemeResource;
  active?: boolean;
  onPress?: (theme: ThemeResource) => void;
  style: { container?: Style; text?: Style; icon?: Style };
}

function PlainThemeListItem({ theme, active = false, onPress, style }: ThemeListItemProps) {
  return (
    <TouchableOpacity role="radio" aria-checked={active} onPress={() => onPress?.(theme)}>
      <Row styleName="small" style={style.container}>
        <View styleName="vertical flexible">
          <Text style={style.text}>
            {I18n.t(ext(`titles.${theme.name}`), {
              defaultValue: theme.title ?? theme.canonicalName,
            })}
          </Text>
        </View>
        <Icon name={active ? 'checkbox-on' : 'checkbox-off'} style={style.icon} />
      </Row>
    </TouchableOpacity>
  );
}

export const ThemeListItem = connectStyle(ext('ThemeListItem'))(PlainThemeListItem);
