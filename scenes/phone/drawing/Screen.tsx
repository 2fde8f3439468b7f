/** @jsxImportSource react */
import type { CSSProperties, ReactNode } from 'react';
import type { Alert } from '../device';
import type { View } from '../host';
import { isWindow, type Box, type Layout } from '../layout/layout';
import type { Part } from '../layout/paragraph';
import type { Phone } from '../phone';
import { isField, linesIn } from './linesIn';
import { toColor, toStyles } from './styles';

interface Props {
  layout: Layout;
  box: Box;
}

/** What only a real phone draws. */
const NATIVE = /WebView|Video|Camera|Map|Pdf|DateTimePicker|ActivityIndicator|ProgressBar/;

function Run({ layout, text, style }: { layout: Layout; text: string; style: Part['style'] }) {
  return (
    <span
      style={{
        color: toColor(style['color']),
        backgroundColor: toColor(style['backgroundColor']),
        fontSize: layout.texts.sizeOf(style).size,
        fontStyle: style.fontStyle,
        fontWeight: style.fontWeight,
        letterSpacing: style.letterSpacing,
        textDecoration: style['textDecorationLine'] as string,
      }}
    >
      {text}
    </span>
  );
}

function Lines({ layout, box }: Props) {
  const { view, height, padding, border } = box;
  const [above, right, below, left] = padding;
  const text = linesIn(layout, box);
  const free = height - above - below - border[0] - border[2] - text.height;
  // A field of one line has its text in the middle.
  const isCentred = isField(view) && !view.props['multiline'];
  const start = isCentred ? above + free / 2 : above;

  return text.lines.map((line, index) => (
    <p
      key={index}
      style={{
        left,
        right,
        top: start + line.top,
        lineHeight: `${line.height}px`,
        textAlign: view.props['textAlign'] as CSSProperties['textAlign'],
      }}
    >
      {line.runs.map((run, place) => (
        <Run key={place} layout={layout} text={run.text} style={run.part.style} />
      ))}
    </p>
  ));
}

function Picture({ layout, box }: Props) {
  const { source, resizeMode, tintColor } = box.view.props;
  const [{ uri }] = source as [{ uri: string }];
  const bytes = layout.pictures.known.get(uri);
  if (!bytes) return null;

  const url = `data:;base64,${Buffer.from(bytes).toString('base64')}`;
  const fit = (resizeMode ?? 'cover') as 'cover' | 'contain';
  if (typeof tintColor !== 'number') {
    return <img className="fill" src={url} alt="" style={{ objectFit: fit }} />;
  }

  return (
    <i
      className="fill"
      style={{
        backgroundColor: toColor(tintColor),
        mask: `url(${url}) center / ${fit} no-repeat`,
      }}
    />
  );
}

/** An icon, which is a single path: see packages/ui/icon/Drawing.tsx. */
function Icon({ view }: { view: View }) {
  const { vbWidth, vbHeight } = view.props;
  const [path] = view.children[0]!.children;
  const { d, fill, stroke, strokeWidth } = path!.props as Record<string, { payload: number }>;

  return (
    <svg className="fill" viewBox={`0 0 ${vbWidth} ${vbHeight}`}>
      <path
        d={String(d)}
        fill={toColor(fill?.payload) ?? 'none'}
        stroke={toColor(stroke?.payload)}
        strokeWidth={String(strokeWidth)}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </svg>
  );
}

function Content({ layout, box }: Props): ReactNode {
  const { view } = box;
  const { name, props } = view;
  if (name === 'RCTText' || isField(view)) return <Lines layout={layout} box={box} />;
  if (name.endsWith('ImageView')) return <Picture layout={layout} box={box} />;
  if (name.startsWith('RNSVG')) return <Icon view={view} />;
  if (name.endsWith('Slider')) return <input type="range" className="fill" />;
  if (name.endsWith('Switch')) {
    return (
      <input type="checkbox" className="fill" defaultChecked={!!(props['value'] ?? props['on'])} />
    );
  }

  if (NATIVE.test(name)) return <i className="fill native">{name}</i>;
  return view.children
    .filter((child) => !isWindow(child))
    .map((child) => <Drawing key={child.tag} layout={layout} view={child} />);
}

const isHidden = ({ props }: View) => props['display'] === 'none' || props['activityState'] === 0;

function Drawing({ layout, view }: { layout: Layout; view: View }) {
  const box = layout.boxes.get(view.tag);
  if (!box || isHidden(view)) return null;

  const parent = isWindow(view) ? undefined : layout.boxes.get(box.parent!);
  const scrolled = parent ? layout.offsetOf(parent.view) : { x: 0, y: 0 };

  return (
    <div
      style={{
        ...toStyles(view),
        left: box.left - scrolled.x - (parent?.border[3] ?? 0),
        top: box.top - scrolled.y - (parent?.border[0] ?? 0),
        width: box.width,
        height: box.height,
        borderWidth: box.border.map((width) => `${width}px`).join(' '),
      }}
    >
      <Content layout={layout} box={box} />
    </div>
  );
}

const AlertDrawing = ({ title, message, buttons }: Alert) => (
  <div className="alert">
    <h3>{title}</h3>
    <div>{message}</div>
    <div>{buttons.map(({ text }) => text).join(' | ')}</div>
  </div>
);

/** All that a phone shows, as HTML. */
export function Screen({ phone: { device, layout } }: { phone: Phone }) {
  const windows = [...layout.boxes.values()].map(({ view }) => view).filter(isWindow);

  return (
    <>
      {[...layout.views, ...windows].map((view) => (
        <Drawing key={view.tag} layout={layout} view={view} />
      ))}
      {device.alert && <AlertDrawing {...device.alert} />}
      <i className="bar" style={{ top: 0, height: device.edges.top }} />
      <i className="bar" style={{ bottom: 0, height: device.edges.bottom }} />
    </>
  );
}
