import { host } from './host';

/** What Node knows and the phone's own engine doesn't: who needs it brings it along. */
const GLOBALS = ['Atomics', 'FinalizationRegistry', 'Iterator', 'SharedArrayBuffer', 'WebAssembly'];
const STATIC: readonly (readonly [object, readonly string[]])[] = [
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
for (const [owner, names] of STATIC) {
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
