import type { ReactElement } from 'react';
import { ScrollView } from 'react-native';
import { connectStyle, type Styled } from '@mavlin/theme';
import { Button } from '../Button';
import { Text } from '../texts';
import { part, toolkitStyle, type Kit } from '../toolkitStyle';

interface Choice { id?: string; name?: string }
export interface CategoryPickerProps<T extends Choice> {
  categories: readonly T[];
  selectedCategory?: Partial<T>;
  onCategorySelected: (category: T) => void;
}

function PlainPicker<T extends Choice>({ style, categories, selectedCategory, onCategorySelected }: Kit<CategoryPickerProps<T>>) {
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} style={toolkitStyle(style)} contentContainerStyle={toolkitStyle(part(style, 'content'))}>
      {categories.map((category) => (
        <Button key={category.id} styleName="clear" onPress={() => { onCategorySelected(category); }}>
          <Text styleName={category.id === selectedCategory?.id ? 'bold' : ''}>{category.name}</Text>
        </Button>
      ))}
    </ScrollView>
  );
}

/** All categories side by side. */
export const CategoryPicker = connectStyle('mavlin.ui.CategoryPicker')(PlainPicker) as <T extends Choice>(props: Styled<CategoryPickerProps<T>>) => ReactElement;
