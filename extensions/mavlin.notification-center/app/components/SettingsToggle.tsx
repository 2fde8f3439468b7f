import { connectStyle } from '@mavlin/theme';
import { Divider, Row, Switch, Text } from '@mavlin/ui';
import { ext } from '../ext';

interface Props {
  title: string;
  value: boolean;
  onChange: (value: boolean) => void;
}

function PlainSettingsToggle({ title, value, onChange }: Props) {
  return (
    <>
      <Row styleName="small">
        <Text styleName="flexible">{title}</Text>
        <Switch aria-label={title} value={value} onValueChange={onChange} />
      </Row>
      <Divider styleName="line" />
    </>
  );
}

/** A row with a switch. */
export const SettingsToggle = connectStyle(ext('SettingsToggle'))(PlainSettingsToggle);
