import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import ts from 'typescript';

export interface BoundComponent {
  /** A function, since only the start of the name is known if one function creates components. */
  hasName: (name: string) => boolean;
  /** The parts of its `style` prop. */
  parts: readonly string[];
}

const root = join(__dirname, '../../../..');

const files = ['packages', 'extensions'].flatMap((folder) =>
  readdirSync(join(root, folder), { recursive: true, encoding: 'utf8' })
    .filter((file) => /(?<!\.test)\.tsx?$/.test(file))
    .map((file) => join(root, folder, file)),
);

const { config } = ts.readConfigFile(join(root, 'tsconfig.json'), ts.sys.readFile);
const { options } = ts.parseJsonConfigFileContent(config, ts.sys, root);

/** Leaves out the types of most libraries, which would take most of the time. */
function createQuickProgram(): ts.Program {
  const host = ts.createCompilerHost(options);

  host.resolveModuleNameLiterals = (names, from) =>
    names.map(({ text }) =>
      /^(\.|@mavlin\/|mavlin\.|orvik\.|react$|@react-navigation\/)/.test(text)
        ? ts.resolveModuleName(text, from, options, host)
        : { resolvedModule: undefined },
    );

  return ts.createProgram(files, { ...options, types: [] }, host);
}

/** Of a component that was bound already, the style may also be a list of several. */
const partsOf = (checker: ts.TypeChecker, style: ts.Type): readonly string[] =>
  (style.isUnion() ? style.types : [style])
    .flatMap((type) => checker.getPropertiesOfType(type))
    .map(({ name }) => name);

/** The type of a component's `style` prop. A component may be a function or a class. */
function styleOf(checker: ts.TypeChecker, component: ts.Expression): ts.Type | undefined {
  const componentType = checker.getTypeAtLocation(component);
  const type = componentType.isUnion() ? componentType.types[0]! : componentType;
  const [signature] = [...type.getCallSignatures(), ...type.getConstructSignatures()];
  const props = signature?.getParameters()[0];
  const style = props && checker.getTypeOfSymbol(props).getProperty('style');
  return style && checker.getTypeOfSymbol(style);
}

function nameTest(type: ts.Type): BoundComponent['hasName'] {
  if (type.isUnion()) return (name) => type.types.some((one) => nameTest(one)(name));
  if (type.isStringLiteral()) return (name) => name === type.value;
  if (!(type.flags & ts.TypeFlags.TemplateLiteral)) return () => false;
  const [start] = (type as ts.TemplateLiteralType).texts;
  return (name) => name.startsWith(start!);
}

const isBinding = (node: ts.Node): node is ts.CallExpression & { expression: ts.CallExpression } =>
  ts.isCallExpression(node) &&
  ts.isCallExpression(node.expression) &&
  node.expression.expression.getText() === 'connectStyle';

/** Finds all components that are bound with `connectStyle(name)(component)`. */
export function findBoundComponents(): readonly BoundComponent[] {
  const program = createQuickProgram();
  const checker = program.getTypeChecker();
  const found: BoundComponent[] = [];

  const visit = (node: ts.Node): void => {
    if (isBinding(node)) {
      const style = styleOf(checker, node.arguments[0]!);
      found.push({
        hasName: nameTest(checker.getTypeAtLocation(node.expression.arguments[0]!)),
        parts: style ? partsOf(checker, style) : [],
      });
    }

    ts.forEachChild(node, visit);
  };

  for (const file of files) visit(program.getSourceFile(file)!);

  return found;
}
