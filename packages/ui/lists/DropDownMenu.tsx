import { useState, type ReactElement } from 'react';
import { Text } from 'react-native';
import { connectStyle, type Style, type Styled } from '@mavlin/theme';
import { Icon } from '../icon/Icon';
import { ActionSheet } from '../panels/ActionSheet';
import type { IconName } from '../icon/paths';
import { nativeStyle, type KitProps } from '../nativeStyle';
import { Touchable } from '../Touchable';

export interface DropDownMenuProps<T> {
  options: readonly T[];
  /** The property with the title of an option. */
  titleProperty: keyof T & string;
  /** The property that identifies an option. */
  valueProperty: keyof T & string;
  selectedOption?: Partial<T>;
  /** Whether the button shows the title of the selected option. */
  showSelectedOption?: boolean;
  onOptionSelected: (option: T) => void;
  iconName?: IconName;
}

function PlainDropDownMenu<T>(
  props: KitProps<DropDownMenuProps<T>, { selectedOption?: Style; icon?: Style }>,
) {
  const {
    style,
    options,
    titleProperty,
    valueProperty,
    selectedOption,
    showSelectedOption = true,
    onOptionSelected,
    iconName = 'down-arrow',
  } = props;
  const [isOpen, setOpen] = useState(false);
  const selected = options.find(
    (option) => option[valueProperty] === selectedOption?.[valueProperty],
  );
  const title = String((selected ?? selectedOption)?.[titleProperty] ?? '');

  return (
    <>
      <Touchable
        aria-label={title}
        aria-expanded={isOpen}
        style={nativeStyle(style)}
        onPress={() => setOpen(true)}
      >
        {showSelectedOption && (
          <Text numberOfLines={1} style={nativeStyle(style.selectedOption)}>
            {title}
          </Text>
        )}
        <Icon name={iconName} style={style.icon} />
      </Touchable>
      <ActionSheet
        active={isOpen}
        onDismiss={() => setOpen(false)}
        confirmOptions={options.map((option) => ({
          title: String(option[titleProperty]),
          isSelected: option === selected,
          onPress: () => {
            onOptionSelected(option);
          },
        }))}
      />
    </>
  );
}

/** A button that opens a list of options, of which one is selected. */
export const DropDownMenu = connectStyle('mavlin.ui.DropDownMenu')(PlainDropDownMenu) as <T>(
  props: Styled<DropDownMenuProps<T>>,
) => ReactElement;
