import { useEffect, useRef } from 'react';
import { createRoot } from 'react-dom/client';
import { StyleProvider, variableResolver } from '@mavlin/theme';
import {
  Caption,
  defaultThemeVariables,
  getTheme,
  ListView,
  Row,
  Subtitle,
  View,
  type ListHandle,
} from '@mavlin/ui';
import type { Result } from './result';
import { heapWithoutCode, pause } from './support/browser';

interface Story {
  id: string;
  title: string;
}

const ROW = 70;
const ROW_STYLE = { height: ROW };
const PHONE = { width: 375, height: 812 };

const stories: Story[] = Array.from({ length: 5_200 }, (_, index) => ({
  id: `story ${index}`,
  title: `Story ${index}`,
}));

const renderRow = ({ title }: Story) => (
  <Row testID="row" style={ROW_STYLE}>
    <View styleName="flexible">
      <Subtitle>{title}</Subtitle>
      <Caption>Three minutes</Caption>
    </View>
  </Row>
);

function Stories({ onReady }: { onReady: (list: ListHandle) => void }) {
  const list = useRef<ListHandle>(null);

  useEffect(() => {
    if (list.current) onReady(list.current);
  }, [onReady]);

  return <ListView ref={list} data={stories} renderRow={renderRow} />;
}

/** Renders a list at the size of a phone. */
async function openList() {
  const box = document.createElement('div');
  Object.assign(box.style, {
    display: 'flex',
    width: `${PHONE.width}px`,
    height: `${PHONE.height}px`,
  });
  document.body.append(box);
  const root = createRoot(box);

  const list = await new Promise<ListHandle>((ready) => {
    root.render(
      <StyleProvider style={getTheme()}>
        <Stories onReady={ready} />
      </StyleProvider>,
    );
  });

  let row = 0;
  let most = 0;

  return {
    async scrollTo(last: number): Promise<void> {
      for (; row < last; row += 8) {
        list.scrollToOffset({ offset: row * ROW, animated: false });
        await pause(16);
        most = Math.max(most, box.querySelectorAll('[data-testid=row]').length);
      }

      await pause(500);
      if (!box.textContent.includes(`Story ${last}`)) throw new Error(`Row ${last} is not there.`);
    },
    getMostRows: () => most,
    close() {
      root.unmount();
      box.remove();
    },
  };
}

/** The memory and the rows of a long list after much scrolling. */
export default async function longList(): Promise<Result[]> {
  variableResolver.setVariables(defaultThemeVariables);
  // The first list of a page leaves memory behind that doesn't count here.
  const first = await openList();
  await first.scrollTo(2_000);
  first.close();

  const list = await openList();
  await list.scrollTo(200);
  const early = await heapWithoutCode();
  await list.scrollTo(5_000);
  const late = await heapWithoutCode();
  const rows = list.getMostRows();
  list.close();

  return [
    {
      name: 'memory with a list at row 5,000, against row 200',
      ours: late,
      rival: early,
      ratio: late / early,
      // The list component stores the position of each row that it has rendered, some hundred
      // bytes.
      limit: 1.15,
      unit: 'MB',
    },
    {
      name: 'rows of a long list in the page at once',
      ours: rows,
      rival: 60,
      ratio: rows / 60,
      limit: 1,
      unit: 'rows',
    },
  ];
}
