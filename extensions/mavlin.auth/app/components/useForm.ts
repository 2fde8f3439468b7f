import { useRef, useState } from 'react';
import { getErrorMessage, type AuthErrorCode } from '../services/errors';

/** The errors of a form, by the names of its fields. */
export type FormErrors<Name extends string> = { readonly [Field in Name]?: AuthErrorCode | false };

/** Also removes the error that two passwords differ: the user can correct either field. */
const withoutErrorsOf = <Name extends string>(
  changed: Name,
  errors: FormErrors<Name>,
): FormErrors<Name> =>
  Object.fromEntries(
    Object.entries(errors).filter(
      ([name, code]) => name !== changed && code !== 'PASSWORDS_DIFFER',
    ),
  ) as FormErrors<Name>;

/**
 * The values and errors of a form. The enter key moves the focus to the next field, in the order of
 * `start`.
 */
export function useForm<Name extends string>(start: Readonly<Record<Name, string>>) {
  const [values, setValues] = useState(start);
  const [errors, setErrors] = useState<FormErrors<Name>>({});
  const inputs = useRef<{ [Field in Name]?: { focus: () => void } | null }>({});
  const names = Object.keys(start) as Name[];

  const focus = (name: Name): void => {
    inputs.current[name]?.focus();
  };

  /** Changes a value, and removes the error of its field. */
  const change = (name: Name, value: string): void => {
    setValues((all) => ({ ...all, [name]: value }));
    setErrors((all) => withoutErrorsOf(name, all));
  };

  /** Shows errors next to their fields, and focuses the first one. True when there are none. */
  const check = (found: FormErrors<Name>): boolean => {
    setErrors(found);
    const first = names.find((name) => found[name]);
    if (first) focus(first);
    return !first;
  };

  /** The props of a field. Pass `onEnter` for the last one, in place of moving the focus. */
  const field = (name: Name, onEnter?: () => void) => ({
    ref: (input: { focus: () => void } | null) => {
      inputs.current[name] = input;
    },
    value: values[name],
    onChangeText: (value: string) => {
      change(name, value);
    },
    errorMessage: errors[name] ? getErrorMessage(errors[name]) : undefined,
    returnKeyType: onEnter ? ('done' as const) : ('next' as const),
    // The keyboard stays open when another field follows.
    submitBehavior: onEnter ? ('blurAndSubmit' as const) : ('submit' as const),
    onSubmitEditing:
      onEnter ??
      (() => {
        focus(names[names.indexOf(name) + 1]!);
      }),
  });

  return { values, errors, change, check, field };
}
