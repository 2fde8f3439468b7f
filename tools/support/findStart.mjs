// How the bundler writes `export { Name } from './file'`.
const HANDED_ON = /Object\.defineProperty\([\w$]+,"([\w$]+)",\{enumerable:!0,get:function\(\)\{return [\w$]+\([\w$]+\[(\d+)\]\)(?:\.([\w$]+))?\}\}\)/g;
/** Names of screens and styles, and lists of them: nothing is asked for by these. */
const MERE_TEXTS = /(["'])[\w-]+(?:\.[\w-]+)+\1|\[(?:(["'])[^"']*\2,?)+\]/g;
/** Whatever may read a member of a whole module: `.name`, `{ name: … }` and `'name'`. */
const MEMBER = /\.([\w$]+)|([\w$]+):|(["'])([\w$]+)\3/g;

/** A module as the bundler writes it: `__d(function (…, imports) {…}, its number, the numbers of its imports)`. */
export function readModule(code) {
  const [, list] = /^__d\(function\((?:[\w$]+,)*([\w$]+)\)/.exec(code) ?? [], [, id, numbers] = /,(\d+),(\[[\d,]*\]|\{.*\})\);\s*$/.exec(code) ?? [];
  if (!list || !numbers) throw new Error(`The bundler writes its modules in a new way:\n${code.slice(0, 100)} … ${code.slice(-100)}`);
  // What is loaded late has a path there.
  const { paths = {}, ...imports } = JSON.parse(numbers), import_ = new RegExp(`(?<![\\w$.])${list.replace('$', '\\$')}\\[(\\d+)\\](?:\\)\\.([\\w$]+))?`, 'g');
  const ask = (place, name) => ({ id: imports[place] in paths ? undefined : imports[place], name });
  const handedOn = new Map([...code.matchAll(HANDED_ON)].map(([, name, place, member]) => [name, ask(place, member)]));
  const own = code.replace(HANDED_ON, '');
  return {
    id: Number(id), code, handedOn,
    asks: [...own.matchAll(import_)].map(([, place, name]) => ask(place, name)),
    members: [...own.replace(import_, '').replace(MERE_TEXTS, '').matchAll(MEMBER)].map(([, a, b, , c]) => a ?? b ?? c),
  };
}

/**
 * The modules that can run before anything late is loaded. What a doorway hands on from its other files counts only when one of them
 * asks for it, or might: some take a doorway as a whole, and read from it by name.
 */
export function findStart(modules, first) {
  const byId = new Map(modules.map((module) => [module.id, module])), start = new Set(), asked = new Set(), named = new Set(), todo = first.map((id) => ({ id }));

  function mention(name) {
    if (named.has(name)) return;
    named.add(name);
    for (const { handedOn } of start) if (handedOn.has(name)) todo.push(handedOn.get(name));
  }
  function enter(module) {
    start.add(module);
    todo.push(...module.asks);
    for (const [name, from] of module.handedOn) if (named.has(name)) todo.push(from);
    module.members.forEach(mention);
  }
  while (todo.length) {
    const { id, name } = todo.pop(), module = byId.get(id), key = `${id} ${name}`;
    if (!module || asked.has(key)) continue;
    asked.add(key);
    if (!start.has(module)) enter(module);
    if (module.handedOn.has(name)) todo.push(module.handedOn.get(name));
    // It may come from further down, through `export *`.
    else if (name) mention(name);
  }
  return start;
}
