import { Caption, Divider, Text, View } from '@mavlin/ui';

/** A plain text of a details page under its title, such as opening hours. */
export const TextSection = ({ title, children }: { title: string; children: string }) => (
  <>
    <Divider styleName="section-header">
      <Caption>{title}</Caption>
    </Divider>
    <View styleName="md-gutter">
      <Text>{children}</Text>
    </View>
  </>
);
