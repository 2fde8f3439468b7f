import { connectStyle, type Style } from '@mavlin/theme';
import { Divider, Icon, Row, Text, TouchableOpacity } from '@mavlin/ui';
import { ext } from '../ext';

interface Props {
  title: string;
  onPress: () => void;
  disabled?: boolean;
  style: { row?: Style; icon?: Style };
}

function PlainSettingDetailsNavigationItem({ title, onPress, disabled, style }: Props) {
  return (
    <TouchableOpacity disabled={disabled} onPress={onPress}>
      <Row style={style.row}>
        <Text styleName={disabled ? 'flexible muted' : 'flexible'}>{title}</Text>
        <Icon name="right-arrow" style={style.icon} />
      </Row>
      <Divider styleName="line" />
    </TouchableOpacity>
  );
}

/** A row that opens the details of a setting. */
export const SettingDetailsNavigationItem = connectStyle(ext('SettingDetailsNavigationItem'))(
  PlainSettingDetailsNavigationItem,
);
