import { createElement, useDeferredValue, useMemo, type ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';
import { openExternal } from '@mavlin/device';
import { connectStyle, type Style, type Styled } from '@mavlin/theme';
import { ownValue } from '@mavlin/values';
import { nativeStyle, type KitProps } from '../nativeStyle';
import { getTextContent, toBlocks, type Block, type OwnElements } from './blocks';
import { HtmlBlocks } from './HtmlBlocks';
import { HtmlContext, styleOfTag, type HtmlParts, type HtmlView } from './HtmlContext';
import { parseHtml } from './parse';
import { blockRenderers, type HtmlAttachment, type HtmlRenderer } from './renderers';
import type { HtmlElement } from './tree';

export type HtmlProps = Styled<
  ViewProps & {
    body?: string | null;
    imagesMaxWidth?: number;
    /** The media files that "attachment" elements name by their id. */
    attachments?: readonly HtmlAttachment[];
    /**
     * Asked first for every element with a renderer. Undefined: the renderer renders it. Null:
     * nothing does.
     */
    renderElement?: (
      element: HtmlElement,
      style: Style,
      renderElement: (element: HtmlElement) => ReactNode,
    ) => ReactNode | undefined;
    /** Renderers of elements that stand in a line of text. Keep the same table between renders. */
    inlineElements?: Readonly<Record<string, HtmlRenderer>>;
  }
>;

/** So many paragraphs or rows are rendered at once, and the rest of a long text a moment later. */
const SCREENFUL = 6;

const rowsIn = (block: Block): number =>
  block.kind === 'table' ? block.rows.length : block.kind === 'list' ? block.items.length : 1;

function firstScreenful(blocks: readonly Block[]): readonly Block[] {
  let rows = 0;
  const end = blocks.findIndex((block) => (rows += rowsIn(block)) > SCREENFUL);
  return end < 0 ? blocks : blocks.slice(0, Math.max(end, 1));
}

let openUsually = (address: string): void => void openExternal(address).catch(console.warn);

const openLink = (address: string) => {
  openUsually(address);
};

function PlainHtml({
  body,
  style,
  imagesMaxWidth,
  attachments,
  renderElement,
  inlineElements,
  ...props
}: KitProps<HtmlProps, HtmlParts>) {
  const own = useMemo<OwnElements>(
    () => (name) =>
      ownValue(inlineElements, name) ? 'inline' : blockRenderers.has(name) ? 'block' : null,
    [inlineElements],
  );
  const blocks = useMemo(() => toBlocks(parseHtml(body ?? ''), own), [body, own]);
  const rendered = useDeferredValue(
    blocks,
    useMemo(() => firstScreenful(blocks), [blocks]),
  );

  const view = useMemo<HtmlView>(() => {
    const renderInside = (element: HtmlElement) =>
      own(element.name) === 'inline' ? (
        getTextContent(element)
      ) : (
        <HtmlBlocks blocks={toBlocks(element.children, own)} />
      );

    const renderOwn = (element: HtmlElement) => {
      const itsStyle = styleOfTag(style, element.name);
      const rendered = renderElement?.(element, itsStyle, renderInside);
      const renderer = ownValue(inlineElements, element.name) ?? blockRenderers.get(element.name);
      if (rendered !== undefined || !renderer) return rendered;
      return createElement(renderer, {
        element,
        style: itsStyle,
        renderElement: renderInside,
        attachments,
      });
    };

    return { style, imagesMaxWidth, openLink, renderOwn };
  }, [style, imagesMaxWidth, attachments, renderElement, inlineElements, own]);

  return (
    <HtmlContext.Provider value={view}>
      <View {...props} style={nativeStyle(style.container)}>
        <HtmlBlocks blocks={rendered} />
      </View>
    </HtmlContext.Provider>
  );
}

/**
 * Rich text, rendered from a tree that holds nothing but text, known elements and addresses with
 * safe schemes.
 */
export const Html = connectStyle('mavlin.ui.Html')(
  Object.assign(PlainHtml, {
    /** From now on `renderer` renders every element of that name, as a block of its own. */
    registerElement: (name: string, renderer: HtmlRenderer) =>
      void blockRenderers.set(name.toLowerCase(), renderer),
    /** Opens the links of all rich texts from now on. Without it they open outside the app. */
    openLinksWith: (open: (address: string) => void) => {
      openUsually = open;
    },
  }),
);

export const SimpleHtml = connectStyle('mavlin.ui.SimpleHtml')(PlainHtml);
