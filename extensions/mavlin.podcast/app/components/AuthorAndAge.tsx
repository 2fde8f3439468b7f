import type { Style } from '@mavlin/theme';
import { Caption, View } from '@mavlin/ui';
import { fromNow } from 'mavlin.i18n';
import type { RssItem } from 'mavlin.rss';

interface Props {
  episode: RssItem;
  styleName: string;
  style?: Style;
}

/** One line below the title of an episode. A long name gives way. */
export function AuthorAndAge({ episode: { author, timeUpdated }, styleName, style }: Props) {
  const age = fromNow(timeUpdated);

  return (
    <View styleName={`horizontal h-center ${styleName}`} style={style}>
      {!!author && (
        <Caption styleName="collapsible" numberOfLines={1}>
          {author}
        </Caption>
      )}
      {!!age && <Caption styleName="md-gutter-left">{age}</Caption>}
    </View>
  );
}
