const { dirname, join } = require('node:path');

const root = dirname(require.resolve('../../package.json'));

/** What the sample services need from the page's own server: address, and file or folder. A release has none of it. */
module.exports = {
  '/mockServiceWorker.js': require.resolve('msw/mockServiceWorker.js'),
  '/sample/pictures': join(root, 'sample/content/pictures'),
  '/sample/files': join(root, 'sample/content/files'),
};
