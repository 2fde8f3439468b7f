import { useState, type ReactElement } from 'react';
import { connectStyle, type Styled } from '@mavlin/theme';
import { Button } from '../Button';
import { Icon } from '../icon/Icon';
import { ActionSheet } from '../panels/ActionSheet';
import { Text } from '../texts';
import { part, type Kit } from '../toolkitStyle';

export interface DropDownMenuProps<T> {
  options: readonly T[];
  /** Which property of an option is its title, and which tells it from the others. */
  titleProperty: keyof T & string;
  valueProperty: keyof T & string;
  selectedOption?: Partial<T>;
  /** Whether the button shows the selected option's title; without it only the icon. */
  showSelectedOption?: boolean;
  onOptionSelected: (option: T) => void;
  iconName?: string;
}

function PlainMenu<T>({ style, options, titleProperty, valueProperty, selectedOption, showSelectedOption = true, onOptionSelected, iconName = 'down-arrow' }: Kit<DropDownMenuProps<T>>) {
  const [open, setOpen] = useState(false);
  const selected = options.find((option) => option[valueProperty] === selectedOption?.[valueProperty]);
  return (
    <>
      <Button styleName="clear" style={part(style, 'button')} onPress={() => { setOpen(true); }}>
        {showSelectedOption && <Text numberOfLines={1}>{String((selected ?? selectedOption)?.[titleProperty] ?? '')}</Text>}
        <Icon name={iconName} />
      </Button>
      <ActionSheet
        active={open}
        onDismiss={() => { setOpen(false); }}
        confirmOptions={options.map((option) => ({
          title: String(option[titleProperty]),
          isSelected: option === selected,
          onPress: () => { onOptionSelected(option); },
        }))}
      />
    </>
  );
}

/** One choice out of several, shown on a button. */
export const DropDownMenu = connectStyle('mavlin.ui.DropDownMenu')(PlainMenu) as <T>(props: Styled<DropDownMenuProps<T>>) => ReactElement;
