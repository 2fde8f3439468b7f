const { join } = require('node:path');

/** What the sample services need from the page's own server: address, and file or folder. A release has none of it. */
module.exports = {
  '/mockServiceWorker.js': require.resolve('msw/mockServiceWorker.js'),
  '/sample/pictures': join(__dirname, '../../sample/content/pictures'),
};
