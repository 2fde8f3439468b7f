import { readFile } from 'node:fs/promises';

/** Where a PNG file tells its size. */
const WIDTH = 16;
const HEIGHT = 20;

/**
 * What lies with the code and is no code: a file is its address, a picture its address and size.
 */
export const assets = {
  name: 'assets',
  enforce: 'pre',
  load: {
    filter: { id: /\.(png|wasm)$/ },
    async handler(file) {
      const address = JSON.stringify(`${file}?url`);
      if (!file.endsWith('.png')) return `export { default } from ${address};`;
      const picture = await readFile(file);
      return `import uri from ${address};\nexport default { uri, width: ${picture.readUInt32BE(WIDTH)}, height: ${picture.readUInt32BE(HEIGHT)} };`;
    },
  },
};
