import type { View } from '../host';
import type { Box } from '../layout/layout';
import { device, guard, host, soon } from './host';

type EventHandler = (handle: unknown, event: string, details: object) => void;

const { layout } = host;

let sendEvent: EventHandler = () => {};

export const getViews = (): readonly View[] => layout.views;

export function fire(view: View, event: string, details: object = {}): void {
  guard(() => {
    sendEvent(view.handle, event, { target: view.tag, ...details });
  });
}

const known = new Map<string, string>();

/** Whether a view has another value now than when this was last asked. */
function hasChanged({ tag }: View, name: string, value: unknown): boolean {
  const key = `${tag} ${name}`;
  const text = JSON.stringify(value);
  if (known.get(key) === text) return false;
  known.set(key, text);

  return true;
}

/** Sends an event to a view, unless the last one was the same. */
function tell(view: View, event: string, details: object): void {
  if (hasChanged(view, event, details)) fire(view, event, details);
}

async function loadPicture(view: View, uri: string): Promise<void> {
  const size = await layout.pictures.load(uri).catch(() => undefined);

  soon(() => {
    if (size) fire(view, 'topLoad', { source: { uri, ...size } });
    else fire(view, 'topError', { error: `${uri} can't be loaded.` });
    fire(view, 'topLoadEnd');
  });
}

/** Tells the views their sizes, and loads their pictures. */
function tellSizes(): void {
  for (const { view, left: x, top: y, width, height } of layout.boxes.values()) {
    if (view.props['onLayout']) tell(view, 'topLayout', { layout: { x, y, width, height } });

    if (view.name === 'RNCSafeAreaProvider') {
      const frame = { x: 0, y: 0, width, height };
      tell(view, 'topInsetsChange', { insets: { ...device.edges }, frame });
    }

    const [picture] = (view.props['source'] ?? []) as readonly { uri?: string }[];
    if (view.name.endsWith('ImageView') && picture?.uri && hasChanged(view, 'picture', picture)) {
      void loadPicture(view, picture.uri);
    }
  }
}

let isPlanned = false;

/** Lays the views out soon, once for all changes until then. */
export function layOut(): void {
  if (isPlanned) return;
  isPlanned = true;

  soon(() => {
    isPlanned = false;
    tellSizes();
  });
}

const sizeOf = ({ width, height }: Box) => ({ width, height });

/** Scrolls to that offset, or as far as the content goes. */
function scroll(view: View, x: number, y: number): void {
  const box = layout.boxes.get(view.tag);
  const content = layout.contentOf(view.tag);
  if (!box || !content) return;

  const contentOffset = {
    x: Math.max(0, Math.min(x, content.width - box.width)),
    y: Math.max(0, Math.min(y, content.height - box.height)),
  };
  layout.offsets.set(view.tag, contentOffset);
  fire(view, 'topScroll', {
    contentOffset,
    contentSize: sizeOf(content),
    layoutMeasurement: sizeOf(box),
    zoomScale: 1,
  });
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
    layout.show(views);
    layOut();
  },
  registerEventHandler(handler: EventHandler) {
    sendEvent = handler;
  },

  dispatchCommand(view: View, command: string, [x, y]: readonly number[]) {
    // A native field sends these events when it gets or loses the focus.
    if (command === 'focus') fire(view, 'topFocus');
    if (command === 'blur') fire(view, 'topBlur');

    soon(() => {
      if (command === 'scrollTo') scroll(view, x!, y!);
      if (command === 'scrollToEnd') scroll(view, Infinity, Infinity);
    });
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
