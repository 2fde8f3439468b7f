import { Caption, Divider, Text, View } from '@mavlin/ui';
import { hasText } from '../services/hasText';

/**
 * A plain text of a details page under its title, such as opening hours; neither when there is
 * nothing to read.
 */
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
