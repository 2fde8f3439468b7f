import { useRef, useState } from 'react';
import { getErrorMessage, type AuthErrorCode } from '../services/errors';

/** What is wrong with the fields of a form, by their names. */
export type FormErrors<Name extends string> = { readonly [Field in Name]?: AuthErrorCode | false };

/** Two passwords that differ are mended in either field. */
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
 * What is written in a form, and what is wrong with it. Enter leads from one field to the next, in
 * the order of `start`.
 */
export function useForm<Name extends string>(start: Readonly<Record<Name, string>>) {
  const [values, setValues] = useState(start);
  const [errors, setErrors] = useState<FormErrors<Name>>({});
  const inputs = useRef<{ [Field in Name]?: { focus: () => void } | null }>({});
  const names = Object.keys(start) as Name[];

  const focus = (name: Name): void => {
    inputs.current[name]?.focus();
  };

  /** What was wrong with a field counts no longer once she has changed it. */
  const change = (name: Name, value: string): void => {
    setValues((all) => ({ ...all, [name]: value }));
    setErrors((all) => withoutErrorsOf(name, all));
  };

  /**
   * Says next to each field what is wrong with it, and leads to the first of them. True when there
   * are none.
   */
  const check = (found: FormErrors<Name>): boolean => {
    setErrors(found);
    const first = names.find((name) => found[name]);
    if (first) focus(first);
    return !first;
  };

  /** The props of a field. The last one says what Enter does there. */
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
    // The keyboard stays when another field follows.
    submitBehavior: onEnter ? ('blurAndSubmit' as const) : ('submit' as const),
    onSubmitEditing:
      onEnter ??
      (() => {
        focus(names[names.indexOf(name) + 1]!);
      }),
  });

  return { values, errors, change, check, field };
}
