const expo = require('eslint-config-expo/flat');

module.exports = [
  ...expo,
  { ignores: ['dist*/*', 'android/*', 'ios/*', 'node_modules/*', 'sample/public/*', 'public/*', '.expo/*'] },
  {
    files: ['**/*.ts', '**/*.tsx'],
    rules: { '@typescript-eslint/no-explicit-any': 'error', '@typescript-eslint/no-empty-object-type': 'off', 'import/no-unresolved': 'off', 'import/namespace': 'off' },
  },
];
