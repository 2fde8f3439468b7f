import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import schemas from '@react-native/codegen/lib/cli/combine/combine-js-to-schema.js';
import { root } from '../support/run.mjs';

const packages = join(root, 'node_modules');

/**
 * The folder with the specs from which React Native's codegen generates a library's native code.
 */
function sourceOf(library) {
  const folder = join(packages, library);
  const { codegenConfig } = JSON.parse(readFileSync(join(folder, 'package.json'), 'utf8'));
  return join(folder, codegenConfig?.jsSrcsDir ?? 'src');
}

const methodOf = ({ name, typeAnnotation }) => {
  const { params, returnTypeAnnotation } = typeAnnotation.typeAnnotation ?? typeAnnotation;
  return [
    name,
    {
      returns: returnTypeAnnotation,
      parameters: params.map((parameter) => ({
        optional: parameter.optional,
        type: parameter.typeAnnotation,
      })),
    },
  ];
};

/** The native modules of React Native and its libraries on that platform, by their names. */
export function readReactNativeInterfaces(platform, libraries) {
  const sources = libraries.map(sourceOf).filter((source) => existsSync(source));
  const { modules } = schemas.combineSchemasInFileList(
    [join(packages, 'react-native/src'), join(packages, 'react-native/Libraries'), ...sources],
    platform,
  );
  // Modules in C++ exist on both platforms, whatever their spec excludes.
  const isAvailable = ({ type, moduleName, excludedPlatforms = [] }) =>
    type === 'NativeModule' &&
    (moduleName.endsWith('Cxx') ||
      !excludedPlatforms.some((excluded) => excluded.toLowerCase() === platform));

  return Object.fromEntries(
    Object.values(modules)
      .filter(isAvailable)
      .map(({ moduleName, aliasMap, spec }) => [
        moduleName,
        {
          types: aliasMap,
          methods: Object.fromEntries(spec.methods.map(methodOf)),
          events: spec.eventEmitters.map(({ name }) => name),
        },
      ]),
  );
}
