const expo = require('eslint-config-expo/flat');

// Fast Refresh updates only components that it finds, and it doesn't look for them in the arguments
// of a curried call.
const namedComponents = {
  selector: 'CallExpression[callee.type="CallExpression"] > :function.arguments',
  message:
    "Name it, so that a change shows at once: function PlainX(…) {…}, then connectStyle(ext('X'))(PlainX).",
};

// A component in `memo` doesn't render again when another language is chosen.
const translatedTexts = {
  selector:
    'CallExpression[callee.name="memo"] > :function CallExpression:matches([callee.name=/^(text|fromNow|getArticleTime|format[A-Z].*)$/], [callee.object.name="I18n"]):not(CallExpression[callee.name="useTranslated"] *)',
  message: 'Write useTranslated(() => …) around it, so that it follows the language.',
};

const droppedContext = {
  selector: 'ExpressionStatement > CallExpression[callee.name="useContext"]',
  message: 'Say what it is for: useTranslated(() => …) gives a text that follows the language.',
};

const inComponents = [namedComponents, translatedTexts, droppedContext];

// Reducers are plain functions here: one way to write them is enough.
const plainReducers = {
  name: '@reduxjs/toolkit',
  allowImportNames: ['createAction', 'weakMapMemoize'],
};

const noRequests = {
  name: '@mavlin/vorsa-io',
  importNames: ['find', 'create', 'update', 'next', 'createRequest', 'sendRequest'],
  message: 'Send requests from services/: state/ only remembers.',
};

module.exports = [
  ...expo,
  // One declaration a line, and braces around what stands on a line of its own.
  { rules: { 'one-var': ['error', 'never'], curly: ['error', 'multi-line', 'consistent'] } },
  { ignores: ['dist*/*', 'android/*', 'ios/*', 'node_modules/*', 'public/*', '.expo/*', '*.json'] },
  {
    files: ['**/*.ts', '**/*.tsx'],
    rules: {
      '@typescript-eslint/no-explicit-any': 'error',
      '@typescript-eslint/no-empty-object-type': 'off',
      'import/no-unresolved': 'off',
      'import/namespace': 'off',
    },
  },
  {
    files: ['**/*.tsx'],
    ignores: ['**/*.test.tsx'],
    rules: { 'no-restricted-syntax': ['error', ...inComponents] },
  },
  // In the phones' bundles a file runs when something in it is first used. Registrations that the
  // start needs belong in an index, which always runs.
  {
    files: ['extensions/*/app/**/*.ts', 'extensions/*/app/**/*.tsx'],
    ignores: ['extensions/*/app/index.ts', '**/*.test.*'],
    rules: {
      'no-restricted-syntax': [
        'error',
        ...inComponents,
        {
          selector:
            'Program > ExpressionStatement > CallExpression[callee.type="MemberExpression"][callee.object.name!=/^(dayjs|LogBox)$/]',
          message: "Register this in the extension's index.ts: here it may come too late.",
        },
      ],
    },
  },
  // The browser build leaves out files from which nothing is used: see vite.config.mjs.
  {
    files: ['extensions/**', 'packages/**'],
    rules: { 'import/no-unassigned-import': 'error' },
  },
  {
    files: ['app/**', 'extensions/**', 'packages/**'],
    rules: { 'no-restricted-imports': ['error', { paths: [plainReducers] }] },
  },
  {
    files: ['extensions/*/app/state/**', 'extensions/*/app/state.ts'],
    rules: { 'no-restricted-imports': ['error', { paths: [plainReducers, noRequests] }] },
  },
  // Playwright reads the dependencies of a fixture from its first parameter, even from an empty
  // pattern.
  {
    files: ['scenes/support/test.ts'],
    rules: { 'no-empty-pattern': ['error', { allowObjectPatternsAsParameters: true }] },
  },
  { files: ['tools/**'], rules: { 'expo/no-env-var-destructuring': 'off' } },
  { files: ['*.config.js'], languageOptions: { globals: { __dirname: 'readonly' } } },
];
