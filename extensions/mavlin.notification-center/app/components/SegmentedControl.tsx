import { connectStyle, type Style } from '@mavlin/theme';
import { Text, TouchableOpacity, View } from '@mavlin/ui';
import { ext } from '../ext';
import type { Option } from '../services/formOptions';

interface Props {
  options: readonly Option[];
  selected: string;
  onSelect: (id: string) => void;
  style: { container?: Style; option?: Style; active?: Style; title?: Style; activeTitle?: Style };
}

function PlainSegmentedControl({ options, selected, onSelect, style }: Props) {
  return (
    <View role="radiogroup" style={style.container}>
      {options.map(({ id, title }) => {
        const isActive = id === selected;
        return (
          <TouchableOpacity
            key={id}
            role="radio"
            aria-checked={isActive}
            onPress={() => onSelect(id)}
            style={[style.option, isActive && style.active]}
          >
            <Text style={[style.title, isActive && style.activeTitle]}>{title}</Text>
          </TouchableOpacity>
        );
      })}
    </View>
  );
}

/** A few options side by side, of which one is selected. */
export const SegmentedControl = connectStyle(ext('SegmentedControl'))(PlainSegmentedControl);
