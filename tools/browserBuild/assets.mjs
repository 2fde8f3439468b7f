import { readFile } from 'node:fs/promises';

/** Where the size stands in a PNG file, in bytes from its start. */
const WIDTH = 16;
const HEIGHT = 20;

/**
 * Imports of pictures and wasm files. A picture gives its URL and size, as on a phone, where Vite
 * would give the URL alone. A wasm file gives its URL: its library runs it, and not Vite.
 */
export const assets = {
  name: 'assets',
  enforce: 'pre',
  load: {
    filter: { id: /\.(png|wasm)$/ },
    async handler(file) {
      const url = JSON.stringify(`${file}?url`);
      if (!file.endsWith('.png')) return `export { default } from ${url};`;
      const picture = await readFile(file);
      return `import uri from ${url};\nexport default { uri, width: ${picture.readUInt32BE(WIDTH)}, height: ${picture.readUInt32BE(HEIGHT)} };`;
    },
  },
};
