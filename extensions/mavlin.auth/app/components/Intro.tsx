import { Text, Title, View } from '@mavlin/ui';

/** What a form is for. */
export const Intro = ({ title, description }: { title: string; description: string }) => (
  <View styleName="lg-gutter-bottom">
    <Title styleName="sm-gutter-bottom">{title}</Title>
    <Text>{description}</Text>
  </View>
);
