import type { Alert } from './device';
import type { View } from './host';
import type { Phone } from './phone';

export type Wanted = string | RegExp;

/** The text without line breaks and repeated spaces. */
const plain = (text: string) => text.replace(/\s+/g, ' ').trim();

/** Whether a text contains the wanted one, in any case, or matches the pattern. */
export function matches(wanted: Wanted, text: string): boolean {
  if (typeof wanted !== 'string') return wanted.test(plain(text));
  return plain(text).toLowerCase().includes(plain(wanted).toLowerCase());
}

const isText = ({ name }: View) => name === 'RCTText' || name === 'RCTVirtualText';

export const textOf = ({ name, props, children }: View): string =>
  name === 'RCTRawText' ? String(props['text']) : children.map(textOf).join('');

const labelOf = ({ props }: View) => String(props['accessibilityLabel'] ?? '');

/** The label without the item that a button belongs to: "Download" for "Download: Rain". */
const ownNameOf = (view: View) => labelOf(view).replace(/: .*/s, '');

/** Compares the whole label only if the wanted text names an item, too. */
const isCalled = (view: View, wanted: Wanted): boolean =>
  !!labelOf(view) &&
  matches(wanted, String(wanted).includes(': ') ? labelOf(view) : ownNameOf(view));

const isHidden = ({ props }: View) =>
  props['display'] === 'none' ||
  props['activityState'] === 0 ||
  props['accessibilityElementsHidden'] === true ||
  props['importantForAccessibility'] === 'no-hide-descendants';

const isModal = ({ name, props }: View) =>
  name === 'RCTModalHostView' || props['accessibilityViewIsModal'] === true;

/** All views in their order, without those that are left out or lie below a modal view. */
function viewsWithout(isLeftOut: (view: View) => boolean, views: readonly View[]): readonly View[] {
  const all = views
    .filter((view) => !isLeftOut(view))
    .flatMap((view): readonly View[] => [view, ...viewsWithout(isLeftOut, view.children)]);
  const modal = all.findLast(isModal);
  return modal && all[0] !== modal ? all.slice(all.indexOf(modal)) : all;
}

const createText = (text: string): View => ({
  tag: 0,
  name: 'RCTText',
  props: {},
  handle: null,
  children: [{ tag: 0, name: 'RCTRawText', props: { text }, handle: null, children: [] }],
});

/** The views of a native alert. The `handle` of a button is called to press it. */
const viewsOf = ({ title, message, buttons }: Alert): readonly View[] => [
  createText(title),
  createText(message),
  ...buttons.map(({ text, press }) => ({
    ...createText(text),
    props: { accessibilityRole: 'button' },
    handle: press,
  })),
];

/** The visible views. */
export const lookAt = ({ device, running }: Phone): readonly View[] =>
  device.alert ? viewsOf(device.alert) : viewsWithout(isHidden, running.getViews());

const isUntouchable = ({ props }: View) =>
  props['pointerEvents'] === 'none' || props['pointerEvents'] === 'box-only';

/** Whether a view can be tapped. During a transition a new screen can not. */
export const takesTouch = ({ device, running, layout }: Phone, view: View): boolean =>
  !!device.alert ||
  (layout.boxes.get(view.tag)?.height !== 0 &&
    viewsWithout((one) => isHidden(one) || isUntouchable(one), running.getViews()).includes(view));

/** The last view with that text or label. */
export const find = (views: readonly View[], wanted: Wanted): View | undefined =>
  views.findLast(
    (view) => (isText(view) && matches(wanted, textOf(view))) || isCalled(view, wanted),
  );

/** The last view of that role with exactly that name. */
export const findByRole =
  (role: string) =>
  (views: readonly View[], name: Wanted): View | undefined =>
    views.findLast((view) => {
      if (view.props['accessibilityRole'] !== role && view.props['role'] !== role) return false;
      const text = plain(ownNameOf(view) || textOf(view));
      return typeof name === 'string' ? text === name : name.test(text);
    });

interface State {
  checked?: boolean;
  selected?: boolean;
}

export const isOn = ({ props }: View): boolean => {
  const { checked, selected } = (props['accessibilityState'] ?? {}) as State;
  return !!(checked ?? selected ?? props['value'] ?? props['on']);
};

const BOX = /^(checkbox|radio|switch)$/;

/** The checkbox, switch or radio button of that name. */
export const findBox = (views: readonly View[], name: Wanted): View | undefined =>
  views.findLast(
    (view) =>
      BOX.test(String(view.props['accessibilityRole'])) &&
      matches(name, labelOf(view) || textOf(view)),
  );

const isField = ({ name }: View) => name.includes('TextInput');

export const findField = (views: readonly View[], name: Wanted): View | undefined =>
  views.findLast(
    (view) =>
      isField(view) &&
      [labelOf(view), String(view.props['placeholder'] ?? '')].some(
        (text) => text && matches(name, text),
      ),
  );

function readView(view: View): string | undefined {
  if (view.name === 'RCTText') return textOf(view);
  const label = labelOf(view);
  return label ? `[${label}]` : undefined;
}

/** All visible texts and labels, for error messages. */
export const readAll = (views: readonly View[]): string =>
  views
    .map(readView)
    .filter((text) => text !== undefined)
    .join(' | ');

/** The URLs of the visible pictures. */
export const picturesIn = (views: readonly View[]): readonly string[] =>
  views
    .filter(({ name }) => name.endsWith('ImageView'))
    .flatMap(({ props }) => props['source'] as readonly { uri: string }[])
    .map(({ uri }) => uri);
