import type { View } from '../host';
import { device, guard, soon } from './host';

type EventHandler = (handle: unknown, event: string, details: object) => void;
type Measured = (...numbers: number[]) => void;

let shown: readonly View[] = [];
let sendEvent: EventHandler = () => {};

export const getViews = (): readonly View[] => shown;

export function fire(view: View, event: string, details: object = {}): void {
  guard(() => {
    sendEvent(view.handle, event, { target: view.tag, ...details });
  });
}

export const WINDOW = { width: 390, height: 844 };

/** The height of each row in a list. All sizes here are made up, since nothing is laid out. */
const ROW = 200;

interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

const known = new Map<number, string>();

/** Sends layout events to views that listen, whenever their box has changed. */
function place(view: View, box: Box): void {
  const isListening = !!view.props['onLayout'] || view.name.includes('ScrollView');
  const text = JSON.stringify(box);
  if (isListening && known.get(view.tag) !== text) {
    known.set(view.tag, text);

    soon(() => {
      fire(view, 'topLayout', { layout: box });
    });
  }

  if (view.name === 'RNCSafeAreaProvider') sendInsets(view);
  const isList = view.name === 'RCTScrollView';
  for (const child of view.children) {
    if (isList) placeRows(child, !!view.props['horizontal']);
    else place(child, { ...WINDOW, x: 0, y: 0, height: heightOf(child) ?? WINDOW.height });
  }
}

function heightOf({ props: { height } }: View): number | undefined {
  return typeof height === 'number' ? height : undefined;
}

function placeRows(content: View, isHorizontal: boolean): void {
  const count = content.children.length;
  const size = isHorizontal
    ? { width: WINDOW.width * count, height: ROW }
    : { width: WINDOW.width, height: ROW * count };
  place({ ...content, children: [] }, { x: 0, y: 0, ...size });

  content.children.forEach((row, index) => {
    place(
      row,
      isHorizontal
        ? { x: WINDOW.width * index, y: 0, width: WINDOW.width, height: ROW }
        : { x: 0, y: ROW * index, width: WINDOW.width, height: ROW },
    );
  });
}

/** Sends the safe area insets, whenever they have changed. */
function sendInsets(provider: View): void {
  const details = { insets: { ...device.edges }, frame: { x: 0, y: 0, ...WINDOW } };
  const text = JSON.stringify(details);
  const key = -provider.tag;
  if (known.get(key) === text) return;
  known.set(key, text);

  soon(() => {
    fire(provider, 'topInsetsChange', details);
  });
}

export function layOut(): void {
  for (const view of shown) place(view, { x: 0, y: 0, ...WINDOW });
}

const change = (view: View, changes: Partial<View>): View => ({ ...view, ...changes });
const withProps = (view: View, props: View['props']) => ({ ...view.props, ...props });

/** The renderer that React gives its views to. It stores them, and draws nothing. */
export const nativeFabricUIManager = {
  createNode: (
    tag: number,
    name: string,
    _window: number,
    props: View['props'],
    handle: unknown,
  ): View => ({ tag, name, props: { ...props }, handle, children: [] }),
  cloneNode: (view: View) => change(view, { children: [...view.children] }),
  cloneNodeWithNewChildren: (view: View, children: readonly View[] = []) =>
    change(view, { children: [...children] }),
  cloneNodeWithNewProps: (view: View, props: View['props']) =>
    change(view, { props: withProps(view, props), children: [...view.children] }),
  cloneNodeWithNewChildrenAndProps: (
    view: View,
    ...[children, props]: [readonly View[], View['props']] | [View['props']]
  ) =>
    props
      ? change(view, { props: withProps(view, props), children: [...(children as View[])] })
      : change(view, { props: withProps(view, children as View['props']), children: [] }),
  createChildSet: (): View[] => [],
  appendChild(parent: View, child: View) {
    (parent.children as View[]).push(child);
    return parent;
  },
  appendChildToSet(set: View[], child: View) {
    set.push(child);
  },
  completeRoot(_window: number, views: readonly View[]) {
    shown = views;
    layOut();
  },
  registerEventHandler(handler: EventHandler) {
    sendEvent = handler;
  },

  measure(_view: View, done: Measured) {
    done(0, 0, WINDOW.width, ROW, 0, 0);
  },
  measureInWindow(_view: View, done: Measured) {
    done(0, 0, WINDOW.width, ROW);
  },
  measureLayout(_view: View, _other: View, _failed: Measured, done: Measured) {
    done(0, 0, WINDOW.width, ROW);
  },
  getBoundingClientRect: () => [0, 0, WINDOW.width, ROW],
  getRelativeLayoutMetrics: () => [0, 0, WINDOW.width, ROW],

  dispatchCommand(view: View, command: string) {
    // A native field sends these events when it gets or loses the focus.
    if (command === 'focus') fire(view, 'topFocus');
    if (command === 'blur') fire(view, 'topBlur');
  },
  setNativeProps() {},
  sendAccessibilityEvent() {},
  setIsJSResponder() {},
  configureNextLayoutAnimation() {},
  findNodeAtPoint(_view: View, _x: number, _y: number, done: (found: null) => void) {
    done(null);
  },
  findShadowNodeByTag_DEPRECATED: () => null,
  compareDocumentPosition: () => 0,

  unstable_DefaultEventPriority: 32,
  unstable_DiscreteEventPriority: 2,
  unstable_ContinuousEventPriority: 8,
  unstable_IdleEventPriority: 268435456,
  unstable_getCurrentEventPriority: () => 32,
};
