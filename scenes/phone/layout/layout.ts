import { Edge, Errata, PositionType, type Config, type Node, type Yoga } from 'yoga-layout/load';
import type { Device } from '../device';
import type { Host, View } from '../host';
import { findMeasure } from './ownSizes';
import { Pictures } from './pictures';
import { applyStyles } from './styles';
import { Texts } from './texts';

/** The widths at the top, right, bottom and left. */
type Edges = readonly [number, number, number, number];

/** The place of a view within its parent. */
export interface Box {
  view: View;
  /** The tag of its parent. */
  parent: number | undefined;
  left: number;
  top: number;
  width: number;
  height: number;
  padding: Edges;
  border: Edges;
}

export interface BoxInWindow extends Box {
  x: number;
  y: number;
}

interface Offset {
  x: number;
  y: number;
}

/** Whether a view is a window of its own, over the whole screen. */
export const isWindow = ({ name }: View): boolean => name === 'RCTModalHostView';

const getEdges = (get: (edge: Edge) => number): Edges => [
  get(Edge.Top),
  get(Edge.Right),
  get(Edge.Bottom),
  get(Edge.Left),
];

function boxOf(view: View, parent: number | undefined, node: Node): Box {
  const { left, top, width, height } = node.getComputedLayout();

  return {
    view,
    parent,
    left,
    top,
    width,
    height,
    padding: getEdges((edge) => node.getComputedPadding(edge)),
    border: getEdges((edge) => node.getComputedBorder(edge)),
  };
}

/** The native side also gets the layout, to tell the app its sizes. */
export interface HostWithLayout extends Host {
  layout: Layout;
}

/** Lays the app's views out with the engine of React Native. */
export class Layout {
  readonly texts: Texts;
  readonly pictures: Pictures;
  views: readonly View[] = [];
  /** How far views are scrolled, by their tags. */
  readonly offsets = new Map<number, Offset>();
  private readonly config: Config;
  private known: ReadonlyMap<number, Box> | undefined;

  constructor(
    private readonly yoga: Yoga,
    private readonly device: Device,
    fetch: Host['fetch'],
  ) {
    this.texts = new Texts(device);
    this.pictures = new Pictures(device, fetch);
    this.config = yoga.Config.create();
    this.config.setErrata(Errata.All);
    this.config.setPointScaleFactor(device.scale);
  }

  show(views: readonly View[]): void {
    this.views = views;
    this.known = undefined;
  }

  /** The boxes by the tags of their views. They are computed when somebody needs them. */
  get boxes(): ReadonlyMap<number, Box> {
    return (this.known ??= this.compute());
  }

  private compute(): ReadonlyMap<number, Box> {
    const { width, height } = this.device.screen;
    const nodes: [View, number | undefined, Node][] = [];

    const insert = (views: readonly View[], into: Node, parent?: number) => {
      views.forEach((view, index) => {
        const node = this.createNode(view);
        into.insertChild(node, index);
        nodes.push([view, parent, node]);

        const measure = findMeasure(view, this.texts);
        if (measure) node.setMeasureFunc(measure);
        else insert(view.children, node, view.tag);
      });
    };

    const screen = this.yoga.Node.create(this.config);
    insert(this.views, screen);
    screen.calculateLayout(width, height);
    const boxes = new Map(nodes.map((one) => [one[0].tag, boxOf(...one)]));
    screen.freeRecursive();

    return boxes;
  }

  private createNode(view: View): Node {
    const node = this.yoga.Node.create(this.config);
    applyStyles(node, view.props);

    // It has its own size, whatever its style says.
    if (view.name === 'RNDateTimePicker') {
      node.setWidth(view.props['mode'] === 'time' ? 77 : 200);
      node.setHeight(34);
    }

    if (isWindow(view)) {
      const { width, height } = this.device.screen;
      node.setPositionType(PositionType.Absolute);
      node.setPosition(Edge.Left, 0);
      node.setPosition(Edge.Top, 0);
      node.setWidth(width);
      node.setHeight(height);
    }

    return node;
  }

  /** The view that a scroll view scrolls. */
  contentOf(tag: number): Box | undefined {
    const content = this.boxes
      .get(tag)
      ?.view.children.find(({ name }) => !name.includes('Refresh'));
    return content && this.boxes.get(content.tag);
  }

  offsetOf({ tag, props }: View): Offset {
    return this.offsets.get(tag) ?? (props['contentOffset'] as Offset | null) ?? { x: 0, y: 0 };
  }

  /** A view's box with its place in the window. */
  inWindow(tag: number | undefined): BoxInWindow | undefined {
    const box = tag === undefined ? undefined : this.boxes.get(tag);
    if (!box) return undefined;
    const parent = isWindow(box.view) ? undefined : this.inWindow(box.parent);
    if (!parent) return { ...box, x: box.left, y: box.top };
    const offset = this.offsetOf(parent.view);
    return { ...box, x: parent.x + box.left - offset.x, y: parent.y + box.top - offset.y };
  }
}
