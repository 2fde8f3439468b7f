import type { ReactElement } from 'react';
import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { Image as PlainImage, Text as PlainText, View as PlainView } from 'react-native';
import { resolveRule, StyleProvider, variableResolver } from '@mavlin/theme';
import {
  Caption,
  defaultThemeVariables,
  getTheme,
  Image,
  nativeStyle,
  Row,
  Text,
} from '@mavlin/ui';
import type { Result } from './result';
import { inTurn, time } from './support/inTurn';

const ROWS = 1_000;
const PICTURE = { uri: 'data:image/gif;base64,R0lGODlhAQABAAAAACwAAAAAAQABAAA=' };

const rows = (render: (index: number) => ReactElement) => (
  <>{Array.from({ length: ROWS }, (_, index) => render(index))}</>
);

/** Measures the first rendering of an element, including the layout. */
const rendering = (element: ReactElement) => () => {
  const box = document.createElement('div');
  document.body.append(box);
  const root = createRoot(box);

  const spent = time(() => {
    flushSync(() => {
      root.render(element);
    });

    if (box.offsetHeight < ROWS * 40) throw new Error('Rows are missing.');
  });

  flushSync(() => {
    root.unmount();
  });

  box.remove();

  return spent;
};

/** The rendering of the UI kit's components, beside plain React Native views that look the same. */
export default async function styledRows(): Promise<Result[]> {
  variableResolver.setVariables(defaultThemeVariables);
  const sheet = getTheme();
  const styleOf = (name: string, ...variants: string[]) =>
    nativeStyle<object>(resolveRule(sheet, `mavlin.ui.${name}`, variants));
  const row = styleOf('Row');
  const image = styleOf('Image', 'small');
  const text = styleOf('Text');
  const caption = styleOf('Caption');

  const ours = rows((index) => (
    <Row key={index}>
      <Image source={PICTURE} styleName="small" />
      <Text>Week {index}</Text>
      <Caption>Three minutes</Caption>
    </Row>
  ));
  const plain = rows((index) => (
    <PlainView key={index} style={row}>
      <PlainImage source={PICTURE} style={image} />
      <PlainText style={text}>Week {index}</PlainText>
      <PlainText style={caption}>Three minutes</PlainText>
    </PlainView>
  ));

  return [
    {
      name: '1,000 rows of the kit',
      ...inTurn(rendering(<StyleProvider style={sheet}>{ours}</StyleProvider>), rendering(plain), {
        laps: 15,
      }),
      limit: 1.2,
      unit: 'ms',
    },
  ];
}
