import { host } from './host';

/** Globals and methods that Node has and Hermes doesn't. The app must not rely on them. */
const GLOBALS = ['Atomics', 'FinalizationRegistry', 'Iterator', 'SharedArrayBuffer', 'WebAssembly'];
const METHODS: readonly (readonly [object, readonly string[]])[] = [
  [Array, ['fromAsync']],
  [Map, ['groupBy']],
  [Object, ['groupBy']],
  [Promise, ['try', 'withResolvers']],
  [String.prototype, ['isWellFormed', 'toWellFormed']],
  [
    Set.prototype,
    [
      'difference',
      'intersection',
      'isDisjointFrom',
      'isSubsetOf',
      'isSupersetOf',
      'symmetricDifference',
      'union',
    ],
  ],
];

for (const name of GLOBALS) Reflect.deleteProperty(globalThis, name);
for (const [owner, names] of METHODS) {
  for (const name of names) Reflect.deleteProperty(owner, name);
}

const { Collator, DateTimeFormat, NumberFormat, getCanonicalLocales } = Intl;

class TextEncoder {
  readonly encoding = 'utf-8';
  encode = (text = '') => new Uint8Array(host.encode(text));
}

Object.assign(globalThis, {
  Intl: { Collator, DateTimeFormat, NumberFormat, getCanonicalLocales },
  TextEncoder,
  atob: host.atob,
  btoa: host.btoa,
});
