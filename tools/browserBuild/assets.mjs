import { readFile } from 'node:fs/promises';

/** Where a PNG file tells its size. */
const WIDTH = 16;
const HEIGHT = 20;

/**
 * An imported picture is its address and size, as on a phone; Vite by itself gives the address
 * alone. An imported wasm file is its address: Vite would run it, which its library does itself.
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
