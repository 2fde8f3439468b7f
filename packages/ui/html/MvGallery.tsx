import { useContext } from 'react';
import { ScrollView, View } from 'react-native';
import { Picture } from '../image/Picture';
import { toolkitStyle } from '../toolkitStyle';
import { HtmlContext } from './HtmlContext';
import type { HtmlRendererProps } from './renderers';

/** The pictures that an element's attachments name, side by side. */
export function MvGallery({ element, attachments = [] }: HtmlRendererProps) {
  const gallery = useContext(HtmlContext).style['mv-attachment']?.gallery;
  const ids = element.children.map((child) =>
    typeof child === 'string' ? null : child.attributes['id'],
  );
  return (
    <ScrollView
      horizontal
      style={toolkitStyle(gallery?.container)}
      contentContainerStyle={toolkitStyle(gallery?.content)}
    >
      {attachments
        .filter(({ id }) => ids.includes(id))
        .map(({ id, src }) => (
          <View key={id} style={toolkitStyle(gallery?.picture)}>
            <Picture source={{ uri: src }} />
          </View>
        ))}
    </ScrollView>
  );
}
