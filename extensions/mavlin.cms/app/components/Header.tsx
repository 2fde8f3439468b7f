import { memo } from 'react';
import { I18n, useTranslated } from '@mavlin/core';
import { CategoryPicker } from '@mavlin/ui';
import { ext } from '../ext';
import { CategoryDropDown, isChoice, type CategoryChoice } from './CategoryDropDown';
import { SearchInput } from './SearchInput';
import type { SearchResult } from './useAnnouncedResult';

export type CategoryPickerType = 'dropdown' | 'horizontalList' | 'navBarDropdown';

export interface HeaderProps extends Partial<CategoryChoice> {
  categoryPickerType?: CategoryPickerType;
  onCategorySelected: CategoryChoice['onCategorySelected'];
  onSearchTextChange: (text: string) => void;
  onClearSearchText: () => void;
  searchText?: string;
  found?: SearchResult;
  shouldRenderSearch?: boolean;
}

/** The search field above a list, and the category picker if there is more than one category. */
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
  const placeholder = useTranslated(() =>
    isChoice(choice)
      ? I18n.t(ext('searchInCategoryPlaceholder'), { category: selectedCategory.name })
      : undefined,
  );

  return (
    <>
      {shouldRenderSearch && (
        <SearchInput
          input={searchText}
          placeholder={placeholder}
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
