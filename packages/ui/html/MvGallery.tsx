import { useContext } from 'react';
import { ScrollView, View } from 'react-native';
import { Picture } from '../image/Picture';
import { nativeStyle } from '../nativeStyle';
import { HtmlContext } from './HtmlContext';
import type { HtmlRendererProps } from './renderers';

/** Renders the pictures to which the child elements refer by id, side by side. */
export function MvGallery({ element, attachments = [] }: HtmlRendererProps) {
  const gallery = useContext(HtmlContext).style['mv-attachment']?.gallery;
  const ids = element.children.map((child) =>
    typeof child === 'string' ? null : child.attributes['id'],
  );
  return (
    <ScrollView
      horizontal
      style={nativeStyle(gallery?.container)}
      contentContainerStyle={nativeStyle(gallery?.content)}
    >
      {attachments
        .filter(({ id }) => ids.includes(id))
        .map(({ id, src }) => (
          <View key={id} style={nativeStyle(gallery?.picture)}>
            <Picture source={{ uri: src }} />
          </View>
        ))}
    </ScrollView>
  );
}
