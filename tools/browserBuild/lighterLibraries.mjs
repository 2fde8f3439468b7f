const LISTS = 'react-native-web/dist/vendor/react-native/Animated/components/Animated';

/** What ties more together in the libraries than anyone uses, and would all come with the start. */
const TIES = [
  // Loaded like this, the screens and with them the whole toolkit would have to stay as they are,
  // whatever the app uses of them.
  {
    words: /let Screens;\s+try \{\s+Screens = require\((.*?)\);\s+\} catch[^}]*\}/,
    instead: 'import * as Screens from $1;',
  },
  // Whoever animates anything gets the lists, too. Here only who names them: the late parts.
  {
    words: /^import (Flat|Section)List from '\.\/components\/.*|^\s*(Flat|Section)List,$/gm,
    file: /\/Animated\/Animated\.js$/,
    instead: '',
  },
  {
    words: /^(?=[^]*\bAnimated\.(Flat|Section)List\b)/,
    instead: `import Animated$1List from '${LISTS}$1List';\n`,
  },
  { words: /\bAnimated\.(Flat|Section)List\b/g, instead: 'Animated$1List' },
];

export const lighterLibraries = {
  name: 'lighter libraries',
  transform: {
    filter: {
      id: /\.[jt]sx?$/,
      code: /require\('react-native-screens'\)|Animated\.\w+List\b|\/AnimatedFlatList'/,
    },
    handler: (code, id) => ({
      code: TIES.reduce(
        (lighter, { words, file = /./, instead }) =>
          file.test(id) ? lighter.replace(words, instead) : lighter,
        code,
      ),
      // The lines stay nearly where they are.
      map: null,
    }),
  },
};
