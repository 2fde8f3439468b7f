import type { Method, ModuleInterface, TypeNote } from '../host';

type Types = ModuleInterface['types'];

const KINDS: Readonly<Record<string, string>> = {
  StringTypeAnnotation: 'string',
  BooleanTypeAnnotation: 'boolean',
  NumberTypeAnnotation: 'number',
  DoubleTypeAnnotation: 'number',
  FloatTypeAnnotation: 'number',
  Int32TypeAnnotation: 'number',
  FunctionTypeAnnotation: 'function',
  ObjectTypeAnnotation: 'object',
  GenericObjectTypeAnnotation: 'object',
};

const kindOf = (value: unknown) => (Array.isArray(value) ? 'array' : typeof value);

function findFault(value: unknown, note: TypeNote, types: Types): string | undefined {
  if (note.type === 'NullableTypeAnnotation') {
    return value === null || value === undefined
      ? undefined
      : findFault(value, note.typeAnnotation!, types);
  }

  if (note.type === 'TypeAliasTypeAnnotation') {
    const alias = types?.[note.name ?? ''];
    return alias && findFault(value, alias, types);
  }

  if (note.type === 'ArrayTypeAnnotation') {
    if (!Array.isArray(value)) return `is ${kindOf(value)}, not array`;
    return value
      .map((item) => note.elementType && findFault(item, note.elementType, types))
      .find(Boolean);
  }

  const wanted = KINDS[note.type];
  if (!wanted) return undefined;
  if (value === null || kindOf(value) !== wanted) {
    return `is ${value === null ? 'null' : kindOf(value)}, not ${wanted}`;
  }

  for (const { name, optional, typeAnnotation } of note.properties ?? []) {
    const part = (value as Record<string, unknown>)[name];
    const fault =
      part === undefined && optional ? undefined : findFault(part, typeAnnotation, types);
    if (fault) return `.${name} ${fault}`;
  }

  return undefined;
}

/** Finds arguments of a wrong type. On a phone they would crash the app, or get lost. */
export const findFaults = (
  { parameters }: Method,
  given: readonly unknown[],
  types: Types,
): readonly string[] =>
  parameters.flatMap(({ optional, type }, index) => {
    const value = given[index];
    if (optional && (value === undefined || value === null)) return [];
    const fault = findFault(value, type, types);
    return fault ? [`value ${index + 1} ${fault}`] : [];
  });
