import { isRecord } from '@mavlin/values';

/** What a member may say of herself, as the configuration describes it. */
export interface ProfileField {
  /** Under this key lies the value in her profile. */
  readonly name: string;
  readonly kind: 'text' | 'place' | 'images';
  /** For texts how they are written and what a tap on them does, for images their shape. */
  readonly variant: string;
  /** Whether there may be several images. */
  readonly isList: boolean;
  readonly title: string;
  readonly formLabel: string;
  readonly placeholder?: string;
  readonly isRequired: boolean;
  /** What to say when it is required and empty. */
  readonly errorMessage?: string;
  readonly isEditable: boolean;
  readonly showLabel: boolean;
}

/** A field as it stands in the configuration, which may write "null" for what it doesn't say. */
interface Described {
  readonly type?: unknown;
  readonly format?: unknown;
  readonly variant?: string;
  readonly title?: string;
  readonly formLabel?: string;
  readonly placeholder?: string;
  readonly required?: { readonly value?: boolean; readonly errorMessage?: string };
  readonly displayPriority?: number;
  readonly editable?: boolean;
  readonly showLabel?: boolean;
}

/** What the service keeps in a profile for itself. */
const SYSTEM_FIELDS = [
  'appRole',
  'gdprConsentGiven',
  'newsletterConsentGiven',
  'personalIdentificationNumber',
];

const IMAGE_FORMATS: readonly unknown[] = ['image', 'image-array', 'string', 'location'];

function kindOf({ type, format }: Described): ProfileField['kind'] | undefined {
  if (type === 'image') return IMAGE_FORMATS.includes(format) ? 'images' : undefined;
  if (type !== format) return undefined;
  return type === 'string' ? 'text' : type === 'location' ? 'place' : undefined;
}

const priorityOf = ({ displayPriority }: Described) => displayPriority ?? Number.MAX_VALUE;

/** Without a readable description the profile has no fields. */
function parseFields(text: string): Readonly<Record<string, Described>> {
  try {
    const described: unknown = JSON.parse(text);
    if (isRecord(described)) return described as Readonly<Record<string, Described>>;
  } catch {
    // Told below.
  }

  console.warn('The setting profileForm is no JSON text of fields, so the profile has none.');
  return {};
}

/**
 * The fields of the profile in their order. One of a kind that this app doesn't know is left out:
 * nobody could fill it in.
 */
export function readProfileForm(text: string): readonly ProfileField[] {
  const described = Object.entries(parseFields(text))
    .filter(([name, field]) => isRecord(field) && !SYSTEM_FIELDS.includes(name))
    .sort(([, one], [, other]) => priorityOf(one) - priorityOf(other));

  return described.flatMap(([name, field]): ProfileField[] => {
    const kind = kindOf(field);
    const title = field.title ?? '';
    const { placeholder, required, editable, showLabel } = field;
    if (!kind) return [];
    return [
      {
        name,
        kind,
        title,
        placeholder,
        formLabel: field.formLabel || title,
        variant: field.variant ?? (kind === 'images' ? 'rectangle' : 'single-line'),
        isList: field.format === 'image-array',
        isRequired: !!required?.value,
        errorMessage: required?.errorMessage,
        isEditable: editable !== false,
        showLabel: showLabel !== false,
      },
    ];
  });
}
