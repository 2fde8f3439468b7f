import { Caption, Divider, Icon, Row, Subtitle, Text, TouchableOpacity, View } from '@mavlin/ui';

/** A row that shows the URL of the shop, and opens it. */
export const DisclosureBuyButton = ({
  title,
  link,
  onPress,
}: {
  title?: string;
  link: string;
  onPress: () => void;
}) => (
  <TouchableOpacity onPress={onPress}>
    <Divider styleName="section-header">
      <Caption />
    </Divider>
    <Row>
      <Icon name="laptop" styleName="indicator" />
      <View styleName="vertical">
        <Subtitle>{title}</Subtitle>
        <Text numberOfLines={1}>{link}</Text>
      </View>
      <Icon name="right-arrow" styleName="indicator disclosure" />
    </Row>
  </TouchableOpacity>
);
