import { memo } from 'react';
import { CategoryPicker, DropDownMenu } from '@mavlin/ui';
import type { Category } from '../state';
import { SearchInput } from './SearchInput';

export type CategoryPickerType = 'dropdown' | 'horizontalList' | 'navBarDropdown';

export interface HeaderProps {
  categories?: readonly Category[];
  categoryPickerType?: CategoryPickerType;
  selectedCategory?: Partial<Category>;
  onCategorySelected: (category: Category) => void;
  onSearchTextChange: (text: string) => void;
  onClearSearchText: () => void;
  searchText?: string;
  shouldRenderSearch?: boolean;
}

/** What stands above a list: the search field, and the picker when there is a choice of categories. */
function ListHeader(props: HeaderProps) {
  const { searchText = '', shouldRenderSearch = false, onSearchTextChange, onClearSearchText } = props;
  return (
    <>
      {shouldRenderSearch && <SearchInput input={searchText} onChangeText={onSearchTextChange} onClearPress={onClearSearchText} />}
      <Picker {...props} />
    </>
  );
}

function Picker({ categories = [], categoryPickerType = 'dropdown', selectedCategory, onCategorySelected }: HeaderProps) {
  if (categories.length < 2 || !selectedCategory?.id) return null;
  if (categoryPickerType === 'dropdown')
    return (
      <DropDownMenu
        styleName="horizontal"
        options={categories}
        titleProperty="name"
        valueProperty="id"
        selectedOption={selectedCategory}
        showSelectedOption
        onOptionSelected={onCategorySelected}
        iconName="down-arrow"
      />
    );
  if (categoryPickerType === 'horizontalList')
    return <CategoryPicker categories={categories} selectedCategory={selectedCategory} onCategorySelected={onCategorySelected} />;
  return null;
}

export const Header = memo(ListHeader);
