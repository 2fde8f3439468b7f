import type { Style } from '@mavlin/theme';
import { DropDownMenu } from '@mavlin/ui';
import type { Category } from '../state';

export interface CategoryChoice {
  categories: readonly Category[];
  selectedCategory: Partial<Category>;
  onCategorySelected: (category: Category) => void;
}

/** Whether there is anything to choose from. */
export const isChoice = ({ categories, selectedCategory }: CategoryChoice): boolean =>
  categories.length > 1 && !!selectedCategory.id;

/** The style "horizontal" is for a picker above the list, "navBar" for one in the header. */
export const CategoryDropDown = ({
  categories,
  selectedCategory,
  onCategorySelected,
  ...look
}: CategoryChoice & { styleName: 'horizontal' | 'navBar'; style?: Style }) => (
  <DropDownMenu
    {...look}
    options={categories}
    titleProperty="name"
    valueProperty="id"
    selectedOption={selectedCategory}
    showSelectedOption
    onOptionSelected={onCategorySelected}
    iconName="down-arrow"
  />
);
