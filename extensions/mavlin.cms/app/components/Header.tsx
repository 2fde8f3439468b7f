import { memo } from 'react';
import { CategoryPicker } from '@mavlin/ui';
import { CategoryDropDown, isChoice, type CategoryChoice } from './CategoryDropDown';
import { SearchInput } from './SearchInput';
import type { Found } from './useSayingFound';

export type CategoryPickerType = 'dropdown' | 'horizontalList' | 'navBarDropdown';

export interface HeaderProps extends Partial<CategoryChoice> {
  categoryPickerType?: CategoryPickerType;
  onCategorySelected: CategoryChoice['onCategorySelected'];
  onSearchTextChange: (text: string) => void;
  onClearSearchText: () => void;
  searchText?: string;
  found?: Found;
  shouldRenderSearch?: boolean;
}

/**
 * What stands above a list: the search field, and the picker when there is a choice of categories.
 */
export const Header = memo(function Header({
  categories = [],
  selectedCategory = {},
  onCategorySelected,
  categoryPickerType = 'dropdown',
  searchText = '',
  found,
  shouldRenderSearch = false,
  onSearchTextChange,
  onClearSearchText,
}: HeaderProps) {
  const choice = { categories, selectedCategory, onCategorySelected };
  return (
    <>
      {shouldRenderSearch && (
        <SearchInput
          input={searchText}
          found={found}
          onChangeText={onSearchTextChange}
          onClearPress={onClearSearchText}
        />
      )}
      {isChoice(choice) && categoryPickerType === 'dropdown' && (
        <CategoryDropDown {...choice} styleName="horizontal" />
      )}
      {isChoice(choice) && categoryPickerType === 'horizontalList' && (
        <CategoryPicker {...choice} />
      )}
    </>
  );
});
