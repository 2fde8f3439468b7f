import { connectStyle, type Style, type Styled } from '@mavlin/theme';
import { View } from '../containers';
import { type KitProps } from '../nativeStyle';

export type PageIndicatorsProps = Styled<{ count: number; activeIndex: number }>;

function PlainPageIndicators({
  style,
  count,
  activeIndex,
}: KitProps<PageIndicatorsProps, { indicatorContainer?: Style }>) {
  return (
    <View style={style.indicatorContainer} role="img" aria-label={`${activeIndex + 1} / ${count}`}>
      {Array.from({ length: count }, (_, index) => (
        <View key={index} styleName={index === activeIndex ? 'selected' : ''} />
      ))}
    </View>
  );
}

/** One dot for each page. That of the shown page is highlighted. */
export const PageIndicators = connectStyle('mavlin.ui.PageIndicators')(PlainPageIndicators);
