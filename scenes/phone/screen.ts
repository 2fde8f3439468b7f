import type { Alert } from './device';
import type { View } from './host';
import type { Phone } from './phone';

export type Wanted = string | RegExp;

/** As she reads it: without regard to line breaks. */
const plain = (text: string) => text.replace(/\s+/g, ' ').trim();

/** A text in quotes may be part of what is there, in small letters or capitals. */
export function matches(wanted: Wanted, text: string): boolean {
  if (typeof wanted !== 'string') return wanted.test(plain(text));
  return plain(text).toLowerCase().includes(plain(wanted).toLowerCase());
}

const isText = ({ name }: View) => name === 'RCTText' || name === 'RCTVirtualText';

export const textOf = ({ name, props, children }: View): string =>
  name === 'RCTRawText' ? String(props['text']) : children.map(textOf).join('');

const labelOf = ({ props }: View) => String(props['accessibilityLabel'] ?? '');

/**
 * What the view itself is called: the buttons of a card name its item, too, as in "Download: Rain".
 * That makes none of them the item.
 */
const ownNameOf = (view: View) => labelOf(view).replace(/: .*/s, '');

/** Who wants the one of a certain item says so. */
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

/**
 * What a person sees, or hears from her screen reader, in its order. Nothing of what lies below a
 * modal view.
 */
function viewsWithout(isLeftOut: (view: View) => boolean, views: readonly View[]): readonly View[] {
  const all = views
    .filter((view) => !isLeftOut(view))
    .flatMap((view): readonly View[] => [view, ...viewsWithout(isLeftOut, view.children)]);
  const modal = all.findLast(isModal);
  return modal && all[0] !== modal ? all.slice(all.indexOf(modal)) : all;
}

const write = (text: string): View => ({
  tag: 0,
  name: 'RCTText',
  props: {},
  handle: null,
  children: [{ tag: 0, name: 'RCTRawText', props: { text }, handle: null, children: [] }],
});

/** The phone's own window, which lies over the app. Its buttons are pressed by their `handle`. */
const viewsOf = ({ title, message, buttons }: Alert): readonly View[] => [
  write(title),
  write(message),
  ...buttons.map(({ text, press }) => ({
    ...write(text),
    props: { accessibilityRole: 'button' },
    handle: press,
  })),
];

export const lookAt = ({ device, running }: Phone): readonly View[] =>
  device.alert ? viewsOf(device.alert) : viewsWithout(isHidden, running.getViews());

const isUntouchable = ({ props }: View) =>
  props['pointerEvents'] === 'none' || props['pointerEvents'] === 'box-only';

/** A new screen takes no touch for a moment. */
export const takesTouch = ({ device, running }: Phone, view: View): boolean =>
  !!device.alert ||
  viewsWithout((one) => isHidden(one) || isUntouchable(one), running.getViews()).includes(view);

/** The last one that is called so or says so. */
export const find = (views: readonly View[], wanted: Wanted): View | undefined =>
  views.findLast(
    (view) => (isText(view) && matches(wanted, textOf(view))) || isCalled(view, wanted),
  );

/** The last one of that role with that very name. */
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

/** The box, the switch or the choice of that name. */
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

/** All that can be read, for a message. */
export const readAll = (views: readonly View[]): string =>
  views
    .flatMap((view) =>
      view.name === 'RCTText' ? textOf(view) : labelOf(view) ? `[${labelOf(view)}]` : [],
    )
    .join(' | ');

/** Where the phone loads the pictures from that stand there. */
export const picturesIn = (views: readonly View[]): readonly string[] =>
  views
    .filter(({ name }) => name.endsWith('ImageView'))
    .flatMap(({ props }) => props['source'] as readonly { uri: string }[])
    .map(({ uri }) => uri);
