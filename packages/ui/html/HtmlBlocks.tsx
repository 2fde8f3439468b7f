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

const TAG_OF = {
  image: 'img',
  list: 'ul',
  quote: 'blockquote',
  table: 'table',
  line: 'hr',
  own: 'figure',
} as const;

const styleOf = (block: Block, paragraph: string, { style }: HtmlView): Style =>
  block.kind === 'text'
    ? mergeStyles(
        style.baseFont ?? {},
        styleOfTag(style.tags, block.tag === 'p' ? paragraph : block.tag),
      )
    : styleOfTag(style.tags, TAG_OF[block.kind]);

// A text has many blocks and few looks: each look is the same object, which React Native then
// knows.
const known = new WeakMap<Style, Map<string, Style>>();

function lookOf(block: Block, paragraph: string, marginTop: number, html: HtmlView): Style {
  let looks = known.get(html.style);
  if (!looks) known.set(html.style, (looks = new Map()));
  const name = `${block.kind === 'text' ? block.tag : block.kind} ${paragraph} ${marginTop}`;
  let look = looks.get(name);
  if (!look) {
    looks.set(
      name,
      (look = mergeStyles(styleOf(block, paragraph, html), { marginTop, marginBottom: 0 })),
    );
  }

  return look;
}

const margin = (style: Style, side: 'marginTop' | 'marginBottom') =>
  Number(style[side] ?? style['marginVertical'] ?? style['margin'] ?? 0);

function HtmlBlock({ block, style }: { block: Block; style: Style }) {
  const { renderOwn } = useContext(HtmlContext);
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
          render={(item) => <HtmlBlocks blocks={item} paragraph="li" />}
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
            <HtmlBlocks blocks={cell.blocks} paragraph={cell.header ? 'th' : 'td'} />
          )}
        />
      );
    case 'line':
      return <View role="separator" style={nativeStyle(style)} />;
    case 'own':
      return <View style={nativeStyle(style)}>{renderOwn(block.element)}</View>;
  }
}

/**
 * Of two margins that meet only the larger counts, and none stands before the first block or after
 * the last: as in a book. `paragraph` is the tag whose rule plain text takes, such as that of a
 * list's item.
 */
export const HtmlBlocks = memo(function HtmlBlocks({
  blocks,
  paragraph = 'p',
}: {
  blocks: readonly Block[];
  paragraph?: string;
}) {
  const html = useContext(HtmlContext);
  const styles = blocks.map((block) => styleOf(block, paragraph, html));

  return blocks.map((block, index) => {
    const before = styles[index - 1];
    const style = styles[index]!;
    const marginTop = before
      ? Math.max(margin(before, 'marginBottom'), margin(style, 'marginTop'))
      : 0;
    return (
      <HtmlBlock key={index} block={block} style={lookOf(block, paragraph, marginTop, html)} />
    );
  });
});
