import { memo } from 'react';
import { Button, Text } from '@mavlin/ui';

interface MenuButtonProps {
  text: string;
  onPress: () => void;
  secondary?: boolean;
}

const LIGHT = '#FFFFFF';
const DARK = '#444F6C';

export const MenuButton = memo(function MenuButton({
  text,
  onPress,
  secondary = false,
}: MenuButtonProps) {
  const [backgroundColor, textColor] = secondary ? [DARK, LIGHT] : [LIGHT, DARK];
  return (
    <Button
      style={{
        height: 50,
        borderRadius: 4,
        marginVertical: 5,
        backgroundColor,
        borderColor: backgroundColor,
      }}
      onPress={onPress}
    >
      <Text style={{ fontSize: 14, color: textColor }}>{text}</Text>
    </Button>
  );
});
