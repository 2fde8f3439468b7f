import { Caption, View } from '@mavlin/ui';

interface Props {
  author?: string;
  time?: string;
  styleName: string;
}

/** The line below a title. A long name is shortened. */
export const AuthorAndTime = ({ author, time, styleName }: Props) => (
  <View styleName={`horizontal ${styleName}`}>
    {!!author && (
      <Caption styleName="collapsible" numberOfLines={1}>
        {author}
      </Caption>
    )}
    {!!time && <Caption styleName="md-gutter-left">{time}</Caption>}
  </View>
);
