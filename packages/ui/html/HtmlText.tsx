import { useContext } from 'react';
import { Text, type GestureResponderEvent, type Role } from 'react-native';
import { mergeStyles, type Style } from '@mavlin/theme';
import { nativeStyle } from '../nativeStyle';
import type { Run } from './blocks';
import { HtmlContext, styleOfTag } from './HtmlContext';

/**
 * With its address a browser's link can be reached by keyboard, read before it is pressed and
 * opened in another tab.
 */
const link = (address: string, open: (address: string) => void) => ({
  role: 'link' as Role,
  href: address,
  hrefAttrs: { rel: 'noopener noreferrer', target: '_blank' },
  onPress: (event: GestureResponderEvent) => {
    event.preventDefault();
    open(address);
  },
});

function HtmlRun({ run }: { run: Run }) {
  const { style: html, openLink, renderOwn } = useContext(HtmlContext);
  if (run.element) return renderOwn(run.element);
  const marks = run.href ? [...run.marks, 'a'] : run.marks;
  if (!marks.length) return run.text;
  const style = marks.reduce<Style>(
    (all, mark) => mergeStyles(all, styleOfTag(html.tags, mark)),
    {},
  );
  return (
    <Text {...(run.href && link(run.href, openLink))} style={nativeStyle(style)}>
      {run.text}
    </Text>
  );
}

export function HtmlText({
  tag,
  runs,
  style,
}: {
  tag: string;
  runs: readonly Run[];
  style: Style;
}) {
  const heading = /^h[1-6]$/.test(tag) && { role: 'heading' as Role, 'aria-level': Number(tag[1]) };
  return (
    <Text {...heading} style={nativeStyle(style)}>
      {runs.map((run, index) => (
        <HtmlRun key={index} run={run} />
      ))}
    </Text>
  );
}
