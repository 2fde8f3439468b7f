import { memo, useContext } from 'react';
import { View } from 'react-native';
import { mergeStyles, type Style } from '@mavlin/theme';
import { nativeStyle } from '../nativeStyle';
import type { Block } from './blocks';
import { HtmlContext, styleOfTag, type HtmlView } from './HtmlContext';
import { HtmlImage } from './HtmlImage';
import { HtmlList } from './HtmlList';
import { HtmlTable } from './HtmlTable';
import { HtmlText } from './HtmlText';

/** The tag whose rule a block takes. */
const TAG_OF = {
  image: 'img',
  list: 'ul',
  quote: 'blockquote',
  table: 'table',
  line: 'hr',
  custom: 'figure',
} as const;

function styleOf(block: Block, paragraphTag: string, { style }: HtmlView): Style {
  if (block.kind !== 'text') return styleOfTag(style.tags, TAG_OF[block.kind]);

  const tag = block.tag === 'p' ? paragraphTag : block.tag;
  return mergeStyles(style.baseFont ?? {}, styleOfTag(style.tags, tag));
}

// A text has many blocks but few different styles. Blocks that look the same share one style
// object, so that it is registered with React Native only once.
const stylesWithMargin = new WeakMap<Style, Map<string, Style>>();

/** The style of a block, with this margin at its top and none at its bottom. */
function withMargin(block: Block, paragraphTag: string, marginTop: number, html: HtmlView): Style {
  const cache = stylesWithMargin.get(html.style) ?? new Map<string, Style>();
  stylesWithMargin.set(html.style, cache);

  const key = `${block.kind === 'text' ? block.tag : block.kind} ${paragraphTag} ${marginTop}`;
  const cached = cache.get(key);
  if (cached) return cached;

  const style = mergeStyles(styleOf(block, paragraphTag, html), { marginTop, marginBottom: 0 });
  cache.set(key, style);

  return style;
}

const getMargin = (style: Style, side: 'marginTop' | 'marginBottom') =>
  Number(style[side] ?? style['marginVertical'] ?? style['margin'] ?? 0);

function HtmlBlock({ block, style }: { block: Block; style: Style }) {
  const { renderCustom } = useContext(HtmlContext);
  switch (block.kind) {
    case 'text':
      return <HtmlText tag={block.tag} runs={block.runs} style={style} />;
    case 'image':
      return <HtmlImage element={block.element} href={block.href} style={style} />;
    case 'list':
      return (
        <HtmlList
          list={block}
          style={style}
          render={(item) => <HtmlBlocks blocks={item} paragraphTag="li" />}
        />
      );
    case 'quote':
      return (
        <View style={nativeStyle(style)}>
          <HtmlBlocks blocks={block.blocks} />
        </View>
      );
    case 'table':
      return (
        <HtmlTable
          table={block}
          style={style}
          render={(cell) => (
            <HtmlBlocks blocks={cell.blocks} paragraphTag={cell.header ? 'th' : 'td'} />
          )}
        />
      );
    case 'line':
      return <View role="separator" style={nativeStyle(style)} />;
    case 'custom':
      return <View style={nativeStyle(style)}>{renderCustom(block.element)}</View>;
  }
}

/**
 * Renders blocks below each other. Their margins collapse as in CSS: of two adjacent margins the
 * larger one counts, and there is none before the first block or after the last. `paragraphTag` is
 * the tag whose rule plain text takes, such as "li" in a list.
 */
export const HtmlBlocks = memo(function HtmlBlocks({
  blocks,
  paragraphTag = 'p',
}: {
  blocks: readonly Block[];
  paragraphTag?: string;
}) {
  const html = useContext(HtmlContext);
  const styles = blocks.map((block) => styleOf(block, paragraphTag, html));

  return blocks.map((block, index) => {
    const previous = styles[index - 1];
    const marginTop = previous
      ? Math.max(getMargin(previous, 'marginBottom'), getMargin(styles[index]!, 'marginTop'))
      : 0;
    return (
      <HtmlBlock
        key={index}
        block={block}
        style={withMargin(block, paragraphTag, marginTop, html)}
      />
    );
  });
});
