import type { Method, ModuleInterface } from '../host';
import { answers } from './answers';
import { findFaults } from './checkValues';
import { NativeModule, SharedObject } from './expoClasses';
import { host } from './host';

type Call = (...given: unknown[]) => unknown;
type Members = Readonly<Record<string, unknown>>;

/** What a method gives that nobody has written an answer for. */
function nothingOf({ returns: { type } }: Method): unknown {
  if (type === 'PromiseTypeAnnotation') return Promise.resolve(null);
  if (type === 'BooleanTypeAnnotation') return false;
  if (type === 'StringTypeAnnotation') return '';
  if (type === 'ArrayTypeAnnotation') return [];
  if (/^(Number|Double|Float|Int32)/.test(type)) return 0;
  return /Object|Alias/.test(type) ? {} : undefined;
}

/** A method as its library describes it, which does what the answer says. */
function createMethod(
  name: string,
  method: Method,
  answer: unknown,
  types?: ModuleInterface['types'],
): Call {
  const isPromised = method.returns.type === 'PromiseTypeAnnotation';

  return function call(this: unknown, ...given) {
    for (const fault of findFaults(method, given, types)) host.say('error', `${name}: ${fault}`);
    if (typeof answer !== 'function') return nothingOf(method);
    const act = () => (answer as Call).apply(this, given);
    return isPromised
      ? new Promise((resolve) => {
          resolve(act());
        })
      : act();
  };
}

const GONE: PropertyDescriptor = { value: undefined, writable: true };

/** A class has the methods that its library gives it, no more and no fewer. */
function createClass(name: string, { methods }: Pick<ModuleInterface, 'methods'>, answer: unknown) {
  const Answer = (answer ?? SharedObject) as new (...given: unknown[]) => object;
  const own = Answer.prototype as Members;
  class Shared extends Answer {}

  for (const [member, { value }] of Object.entries(Object.getOwnPropertyDescriptors(own))) {
    const isGone = typeof value === 'function' && member !== 'constructor' && !(member in methods);
    if (isGone) Object.defineProperty(Shared.prototype, member, GONE);
  }

  for (const [method, description] of Object.entries(methods)) {
    Object.defineProperty(Shared.prototype, method, {
      value: createMethod(`${name}.${method}`, description, own[method]),
      configurable: true,
      writable: true,
    });
  }

  return Shared;
}

function createModule(
  name: string,
  { methods, types, events = [], classes = {} }: ModuleInterface,
): object {
  const answer = (answers[name] ?? {}) as Members;
  const module = new NativeModule() as unknown as Record<string, unknown>;
  module['__expo_module_name__'] = name;
  module['removeListeners'] = () => {};
  for (const [name, value] of Object.entries(answer)) {
    if (typeof value !== 'function') module[name] = value;
  }

  for (const event of events) module[event] = () => ({ remove() {} });
  for (const [method, description] of Object.entries(methods)) {
    module[method] = createMethod(`${name}.${method}`, description, answer[method], types);
  }

  for (const [type, description] of Object.entries(classes)) {
    module[type] = createClass(`${name}.${type}`, description, answer[type]);
  }

  return module;
}

const created = new Map<string, object | null>();

/** The native module of that name, or null where the phone has none. */
export function getModule(name: string): object | null {
  if (!created.has(name)) {
    const description = host.interfaces[name];
    created.set(name, description ? createModule(name, description) : null);
  }

  return created.get(name) ?? null;
}
