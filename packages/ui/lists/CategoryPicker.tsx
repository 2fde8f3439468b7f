import { useRef, type ReactElement } from 'react';
import { ScrollView, Text } from 'react-native';
import { connectStyle, type Style, type Styled } from '@mavlin/theme';
import { keyboardScrollProps } from '../scroll/keyboardScrollProps';
import { useDragScroll } from '../scroll/useDragScroll';
import { nativeStyle, type KitProps } from '../nativeStyle';
import { Touchable } from '../Touchable';

interface Choice {
  id?: string;
  name?: string;
}

export interface CategoryPickerProps<T extends Choice> {
  categories: readonly T[];
  selectedCategory?: Partial<T>;
  onCategorySelected: (category: T) => void;
}

type Chip = Style & { text?: Style };

function PlainCategoryPicker<T extends Choice>({
  style,
  categories,
  selectedCategory,
  onCategorySelected,
}: KitProps<
  CategoryPickerProps<T>,
  { content?: Style; category?: Chip; selectedCategory?: Chip }
>) {
  const scroller = useRef<ScrollView>(null);
  useDragScroll(scroller, true);

  return (
    <ScrollView
      ref={scroller}
      role="tablist"
      horizontal
      {...keyboardScrollProps}
      showsHorizontalScrollIndicator={false}
      style={nativeStyle(style)}
      contentContainerStyle={nativeStyle(style.content)}
    >
      {categories.map((category) => {
        const isSelected = category.id === selectedCategory?.id;
        const own = isSelected ? style.selectedCategory : style.category;
        return (
          <Touchable
            key={category.id}
            role="tab"
            aria-selected={isSelected}
            style={nativeStyle(own)}
            onPress={() => onCategorySelected(category)}
          >
            <Text style={nativeStyle(own?.text)}>{category.name}</Text>
          </Touchable>
        );
      })}
    </ScrollView>
  );
}

/** All categories side by side, of which one is selected. */
export const CategoryPicker = connectStyle('mavlin.ui.CategoryPicker')(PlainCategoryPicker) as <
  T extends Choice,
>(
  props: Styled<CategoryPickerProps<T>>,
) => ReactElement;
