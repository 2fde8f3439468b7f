// npm run scenes [-- <name>]: builds the app and plays its scenes, or those of
// scenes/<name>.scene.ts.
import { playScenes } from './support/playScenes.mjs';
import { withApp } from './support/withApp.mjs';

const { passed, failed } = await withApp((at) =>
  playScenes(at, { only: process.argv[2], tell: console.log }),
);

console.log(`${passed} passed, ${failed} failed; pictures in scenes/pictures/`);
process.exitCode = failed ? 1 : 0;
