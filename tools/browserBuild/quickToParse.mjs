import { Visitor } from 'rolldown/utils';
import { parseSync } from 'vite';

/** What stands in the place of an arrow function: [start, end, text] for each change. */
function asFunction({ start, end, params, body }, code) {
  const arrow = code.lastIndexOf('=>', body.start);
  const isBlock = body.type === 'BlockStatement';
  const isBare = params.length === 1 && code[start] !== '(';
  return [
    [start, start, `${/[\w$]/.test(code[start - 1]) ? ' ' : ''}function${isBare ? '(' : ''}`],
    // A line break behind the arrow goes, too: it would end the "return".
    [arrow, body.start, `${isBare ? ')' : ''}${isBlock ? '' : '{return '}`],
    ...(isBlock ? [] : [[end, end, '}']]),
  ];
}

function rewrite(name, code) {
  const changes = [];
  const functions = [];
  const tagged = new Set();

  const enter = () => {
    functions.push({ isArrow: false });
  };

  const leave = () => {
    functions.pop();
  };

  /**
   * `this` and its like belong to the next function around that is no arrow: the arrows between
   * must stay.
   */
  const belongsOutside = () => {
    for (let at = functions.length - 1; functions[at]?.isArrow; at--) functions[at].stays = true;
  };

  new Visitor({
    FunctionDeclaration: enter,
    'FunctionDeclaration:exit': leave,
    FunctionExpression: enter,
    'FunctionExpression:exit': leave,
    ThisExpression: belongsOutside,
    Super: belongsOutside,
    MetaProperty: belongsOutside,
    Identifier(node) {
      if (node.name === 'arguments') belongsOutside();
    },
    ArrowFunctionExpression(node) {
      functions.push({ isArrow: true, stays: node.async });
    },
    'ArrowFunctionExpression:exit'(node) {
      if (!functions.pop().stays) changes.push(...asFunction(node, code));
    },
    TaggedTemplateExpression(node) {
      tagged.add(node.quasi);
    },
    TemplateLiteral(node) {
      if (!node.expressions.length && !tagged.has(node)) {
        changes.push([node.start, node.end, JSON.stringify(node.quasis[0].value.cooked)]);
      }
    },
  }).visit(parseSync(name, code).program);

  let written = '';
  let done = 0;
  for (const [start, end, text] of changes.sort(([one], [other]) => one - other)) {
    written += code.slice(done, start) + text;
    done = end;
  }

  return written + code.slice(done);
}

/**
 * The minifier writes what is shortest, and Chromium takes a third longer to read it: for arrow
 * functions and for texts in backticks it keeps far more in memory than for plain functions and
 * texts. The start waits for that, so they are written out again.
 */
export const quickToParse = {
  name: 'quick to parse',
  apply: 'build',
  generateBundle(_options, bundle) {
    for (const file of Object.values(bundle)) {
      if (file.type === 'chunk') file.code = rewrite(file.fileName, file.code);
    }
  },
};
