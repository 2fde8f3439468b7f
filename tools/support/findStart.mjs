// How the bundler writes `export { Name } from './file'`.
const HANDED_ON = /Object\.defineProperty\([\w$]+,"([\w$]+)",\{enumerable:!0,get:function\(\)\{return [\w$]+\([\w$]+\[(\d+)\]\)(?:\.([\w$]+))?\}\}\)/g;

/** What a script of the bundler consists of: modules, and calls that run one. */
export const inPieces = (script) => script.trim().split(/\n(?=__[dr]\()/);

/** A module as the bundler writes it: `__d(function (…, imports) {…}, its number, the numbers of its imports)`. */
export function readModule(code) {
  const [, list] = /^__d\(function\((?:[\w$]+,)*([\w$]+)\)/.exec(code) ?? [], [, id, numbers] = /,(\d+),(\[[\d,]*\]|\{.*\})\);\s*$/.exec(code) ?? [];
  if (!list || !numbers) throw new Error(`The bundler writes its modules in a new way:\n${code.slice(0, 100)} … ${code.slice(-100)}`);
  // What is loaded late has a path there, and counts as nothing here.
  const { paths = {}, ...imports } = JSON.parse(numbers), from = (place, name) => ({ id: imports[place] in paths ? undefined : imports[place], name });
  const asked = new RegExp(`(?<![\\w$.])${list.replace('$', '\\$')}\\[(\\d+)\\](?:(?:,"[^"]*")?\\)\\.([\\w$]+))?`, 'g');
  return {
    id: Number(id), code,
    handedOn: new Map([...code.matchAll(HANDED_ON)].map(([, name, place, member]) => [name, from(place, member)])),
    asks: [...code.replace(HANDED_ON, '').matchAll(asked)].map(([, place, name]) => from(place, name)),
    isExtensionTable: code.includes('.checkedTable)('),
  };
}

/**
 * The modules that can run before anything late is loaded, beginning with those of `first`. What a module hands on from another counts
 * only when somebody asks for it or takes the whole module. The table of extensions takes whole doorways too, but of these the platform
 * reads nothing but the members of its `contract`.
 */
export function findStart(modules, first, contract) {
  const byId = new Map(modules.map((module) => [module.id, module])), start = new Set(), done = new Set(), todo = first.map((id) => ({ id }));
  while (todo.length) {
    const { id, name } = todo.pop(), module = byId.get(id), key = `${id} ${name}`;
    if (!module || done.has(key)) continue;
    done.add(key);
    if (!start.has(module)) {
      start.add(module);
      for (const ask of module.asks) {
        if (module.isExtensionTable && !ask.name) todo.push(...contract.map((member) => ({ id: ask.id, name: member })));
        else todo.push(ask);
      }
    }
    if (!name) todo.push(...module.handedOn.values());
    else if (module.handedOn.has(name)) todo.push(module.handedOn.get(name));
  }
  return start;
}
