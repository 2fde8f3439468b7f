import { Caption, Divider, Text, View } from '@mavlin/ui';
import { hasText } from '../services/hasText';

/** A title and a plain text on a details screen. Renders nothing if the text is empty. */
export const TextSection = ({ title, children }: { title: string; children?: string | null }) =>
  hasText(children) && (
    <>
      <Divider styleName="section-header">
        <Caption>{title}</Caption>
      </Divider>
      <View styleName="md-gutter">
        <Text>{children}</Text>
      </View>
    </>
  );
