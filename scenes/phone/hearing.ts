import type { View } from './host';
import { lookAt } from './screen';
import type { Phone } from './phone';

const NATIVE_CONTROL = /Switch|Slider|TextInput|DateTimePicker/;
const CONTROL_ROLE = /^(button|link|checkbox|radio|switch|tab)$/;

const isControl = ({ name, props }: View) =>
  NATIVE_CONTROL.test(name) || CONTROL_ROLE.test(String(props['accessibilityRole']));

/** The phone reads it as one, with all that stands in it. */
const isOneElement = ({ name, props }: View) => props['accessible'] === true && name !== 'RCTText';

/** What is read aloud of it. */
const nameOf = ({ name, props, children }: View): string =>
  String(props['accessibilityLabel'] ?? '') ||
  (name === 'RCTRawText' ? String(props['text']).trim() : children.map(nameOf).join(''));

const allIn = ({ children }: View): readonly View[] =>
  children.flatMap((child) => [child, ...allIn(child)]);

/** A control in which others stand, on an iPhone: it can't be an element itself. */
const isCard = (view: View) => isControl(view) && view.props['accessible'] === false;

/** It is heard first, as what the card is. */
function saysItsName(card: View): boolean {
  const first = allIn(card).find(
    (view) => isOneElement(view) || isControl(view) || view.name === 'RCTText',
  );
  return (
    first?.props['accessibilityRole'] === card.props['accessibilityRole'] &&
    !!first?.props['accessibilityLabel']
  );
}

const describe = ({ name, props, children }: View): string =>
  `${name} ${String(props['accessibilityRole'] ?? '')} of ${children.map((child) => child.name).join()}`;

/** What a screen reader can't say of this screen, or not reach. */
export function findSilent(phone: Phone): readonly string[] {
  const views = lookAt(phone);
  const shown = new Set(views);
  const elements = views.filter((view) => isOneElement(view) || isControl(view));

  const nameless = elements
    .filter((view) => !nameOf(view))
    .map((view) => `${describe(view)} has no name`);

  // Android reaches what stands in a control.
  const hidesMore = phone.device.platform === 'ios';
  const unreachable = elements
    .filter((view) => hidesMore && isOneElement(view))
    .flatMap((outer) =>
      allIn(outer)
        .filter((inner) => shown.has(inner) && isControl(inner))
        .map((inner) => `"${nameOf(inner)}" can't be reached in "${nameOf(outer).slice(0, 60)}"`),
    );

  const late = views
    .filter((view) => isCard(view) && !saysItsName(view))
    .map((card) => `"${nameOf(card).slice(0, 60)}" doesn't begin with its name`);

  return [...nameless, ...unreachable, ...late];
}
