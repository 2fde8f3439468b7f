const expo = require('eslint-config-expo/flat');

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
  { files: ['tools/**'], rules: { 'expo/no-env-var-destructuring': 'off' } },
];
