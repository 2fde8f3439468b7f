import type { ProfileField } from '../fields/readProfileForm';

/** What a field of a shown profile is given. */
export interface ValueProps {
  field: ProfileField;
  value: unknown;
}
