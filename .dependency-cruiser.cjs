const own = '^(packages|extensions|app|sample|scenes|bench)/';
const extensionIndex = '^extensions/[^/]+/app/index\\.tsx?$';
const packageIndex = '^packages/[^/]+/index\\.tsx?$';
const test = '^extensions/.*\\.test\\.tsx?$';
const rule = (name, from, to) => ({ name, severity: 'error', from, to });

/** Each package may import those that stand after it. */
const order = ['ui', 'theme', 'core', 'vorsa-io', 'reducers', 'device', 'settings', 'values'];

const downwards = order
  .slice(1)
  .map((name, place) =>
    rule(
      `packages/${name} imports downwards only`,
      { path: `^packages/${name}/` },
      { path: `^packages/(${order.slice(0, place + 1).join('|')})/` },
    ),
  );

module.exports = {
  forbidden: [
    rule('no circles', { path: own }, { circular: true }),
    rule(
      'packages know no extension',
      { path: '^packages/' },
      { path: '^(extensions|app|sample|scenes|bench)/' },
    ),
    ...downwards,
    rule(
      'extensions know neither app nor sample',
      { path: '^extensions/', pathNot: test },
      { path: '^(app|sample|scenes|bench)/' },
    ),
    rule(
      'tests open the app through sample/testing',
      { path: test },
      { path: '^(sample|scenes|bench)/', pathNot: '^sample/testing/' },
    ),
    rule('the app knows no sample', { path: '^app/' }, { path: '^(sample|scenes|bench)/' }),
    rule(
      'other extensions only through their index',
      { path: '^extensions/([^/]+)/' },
      { path: '^extensions/', pathNot: ['^extensions/$1/', extensionIndex] },
    ),
    rule(
      'other packages only through their index',
      { path: '^packages/([^/]+)/' },
      { path: '^packages/', pathNot: ['^packages/$1/', packageIndex] },
    ),
    rule(
      'packages are seen through their index',
      { path: '^(extensions|app|sample|scenes|bench)/' },
      { path: '^packages/', pathNot: packageIndex },
    ),
    rule(
      'extensions are seen through their index',
      { path: '^(app|sample|scenes|bench)/' },
      { path: '^extensions/', pathNot: extensionIndex },
    ),
    rule('every import leads somewhere', { path: own }, { couldNotResolve: true }),
  ],
  options: {
    tsPreCompilationDeps: true,
    tsConfig: { fileName: 'tsconfig.json' },
    doNotFollow: { path: 'node_modules' },
    enhancedResolveOptions: {
      exportsFields: ['exports'],
      conditionNames: ['import', 'require', 'default'],
    },
    cache: { strategy: 'content', folder: 'node_modules/.cache/dependency-cruiser' },
  },
};
