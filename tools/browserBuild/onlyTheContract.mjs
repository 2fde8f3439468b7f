import { readFile } from 'node:fs/promises';
import { parseSync } from 'vite';

/** The names under which an extension may offer something to the platform. */
async function readContract() {
  const [, members] = /export interface Extension<[^{]*\{([^]*?)\n\}/.exec(
    await readFile('packages/core/extension.ts', 'utf8'),
  );
  return [...members.matchAll(/^ {2}(\w+)\?:/gm)].map(([, name]) => name);
}

/** The names that a file exports, also those that it hands on from others. */
async function exportsOf(file, find) {
  const names = [];
  for (const { type, declaration, specifiers = [], source } of parseSync(
    file,
    await readFile(file, 'utf8'),
  ).program.body) {
    if (type === 'ExportAllDeclaration') {
      names.push(...(await exportsOf(await find(source.value, file), find)));
    }

    if (type === 'ExportNamedDeclaration') {
      names.push(
        ...specifiers.map(({ exported }) => exported.name),
        ...(declaration?.declarations ?? [declaration]).map((one) => one?.id?.name),
      );
    }
  }

  return names;
}

/**
 * The table of extensions takes each of them whole: all that they offer to each other would come
 * with the start, and each new extension would slow it down. The platform reads only what its
 * contract names, so that is what the table gets in a build.
 */
export const onlyTheContract = {
  name: 'only the contract',
  apply: 'build',
  transform: {
    filter: { id: /\/app\/extensionTable\.ts$/ },
    async handler(code, table) {
      const contract = await readContract();
      const find = async (source, from) => (await this.resolve(source, from)).id;

      const offers = new Map(
        await Promise.all(
          [...code.matchAll(/^import \* as (\w+) from ['"](.*)['"];$/gm)].map(
            async ([, name, source]) => {
              const offered = new Set(await exportsOf(await find(source, table), find));
              return [
                name,
                contract
                  .filter((member) => offered.has(member))
                  .map((member) => `${member}: ${name}.${member}`),
              ];
            },
          ),
        ),
      );

      return code.replace(
        /(?<=^\s+['"].*['"]: )\w+(?=,?$)/gm,
        (name) => `{ ${offers.get(name).join(', ')} }`,
      );
    },
  },
};
