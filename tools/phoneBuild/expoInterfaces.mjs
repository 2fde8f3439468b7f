import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { root } from '../support/run.mjs';

const SOURCES = {
  android: { folder: 'android/src/main', ending: '.kt' },
  ios: { folder: 'ios', ending: '.swift' },
};

const KINDS = {
  String: 'StringTypeAnnotation',
  Boolean: 'BooleanTypeAnnotation',
  Bool: 'BooleanTypeAnnotation',
  Int: 'NumberTypeAnnotation',
  Long: 'NumberTypeAnnotation',
  Float: 'NumberTypeAnnotation',
  Double: 'NumberTypeAnnotation',
};

/** The text between the bracket at `start` and its closing one. */
function between(text, start) {
  const open = text[start];
  const close = { '{': '}', '(': ')', '<': '>' }[open];
  let depth = 0;
  for (let place = start; place < text.length; place += 1) {
    if (text[place] === open) depth += 1;
    if (text[place] === close) depth -= 1;
    if (depth === 0) return text.slice(start + 1, place);
  }

  return text.slice(start + 1);
}

/** Reads a list such as `key: String, options: Map<String, Any>?`. */
function parametersOf(list) {
  const alone = list.replace(/<[^<>]*>|\[[^[\]]*\]/g, '').trim();
  return (alone ? alone.split(',') : [])
    .map((parameter) => parameter.split(':')[1]?.split('=')[0].trim() ?? '')
    .filter((type) => type !== 'Promise')
    .map((type) => ({
      optional: type === '' || type.endsWith('?'),
      type: { type: KINDS[type.replace('?', '')] ?? 'MixedTypeAnnotation' },
    }));
}

/**
 * Reads the parameters of a function in Kotlin (`{ key: String ->`) or Swift (`{ (key: String)
 * in`).
 */
function readParameters(definition) {
  const [start] = /^[^{\n]*\{\s*(\[[^\]]*\]\s*)?/.exec(definition) ?? [''];
  const rest = definition.slice(start.length);
  if (rest.startsWith('(')) return parametersOf(between(rest, 0));
  return parametersOf(/^([^{}()]*?)->/.exec(rest)?.[1] ?? '');
}

const MEMBER = /\b(Static)?(AsyncFunction|Function)\s*(?:<[^(]*>)?\(\s*"(\w+)"\s*\)?/g;
const CLASS = /\bClass\(\s*(?:"(\w+)"(?:,\s*)?)?(?:(\w+)(?:::class|\.self))?\s*\)\s*(?=\{)/g;

function readMethods(text, isClass) {
  const methods = {};
  for (const { 0: start, 1: isStatic, 2: kind, 3: name, index } of text.matchAll(MEMBER)) {
    const parameters = readParameters(text.slice(index + start.length));
    // The first parameter of a method in a class is the object itself.
    methods[name] = {
      parameters: isClass && !isStatic ? parameters.slice(1) : parameters,
      returns: { type: kind === 'Function' ? 'MixedTypeAnnotation' : 'PromiseTypeAnnotation' },
    };
  }

  return methods;
}

function readDefinition(text) {
  const classes = {};
  let rest = text;
  for (const { 0: start, 1: name, 2: type, index } of text.matchAll(CLASS)) {
    const body = between(text, index + start.length);
    classes[name ?? type] = { methods: readMethods(body, true) };
    rest = rest.replace(body, '');
  }

  return { methods: readMethods(rest, false), classes };
}

function nameOf(text) {
  const [, name, constant] = /\bName\((?:"(\w+)"|(\w+))\)/.exec(text) ?? [];
  return name ?? (constant && new RegExp(`${constant}\\b[^\\n]*=\\s*"(\\w+)"`).exec(text)?.[1]);
}

/**
 * The native modules of Expo's libraries on that platform, by their names. Nothing but their Kotlin
 * and Swift sources describes them.
 */
export function readExpoInterfaces(platform, libraries) {
  const { folder, ending } = SOURCES[platform];
  const texts = libraries
    .map((library) => join(root, 'node_modules', library, folder))
    .filter((source) => existsSync(source))
    .flatMap((source) =>
      readdirSync(source, { recursive: true })
        .filter((file) => file.endsWith(ending) && !/Tests?[/\\]/.test(file))
        .map((file) => readFileSync(join(source, file), 'utf8')),
    )
    .filter((text) => /\bModuleDefinition\b/.test(text));

  return Object.fromEntries(
    texts.flatMap((text) => {
      const name = nameOf(text);
      return name ? [[name, readDefinition(text)]] : [];
    }),
  );
}
