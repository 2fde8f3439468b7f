import type { ProfileField } from '../fields/readProfileForm';

/** What every field of the form is given. */
export interface ProfileFieldProps {
  field: ProfileField;
  label: string;
  value: unknown;
  /** What is wrong with the value. */
  error?: string;
  onChange: (value: unknown) => void;
}
