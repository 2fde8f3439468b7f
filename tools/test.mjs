// npm test runs everything; npm run check (--quick) only what needs no bundle. Nothing that can still run is left out when
// something fails.
import { run, unitTests } from './support/steps.mjs';

const quick = process.argv.includes('--quick');
const total = { passed: 0, failed: 0 };
const failures = [];

async function step(name, work) {
  const start = Date.now();
  const { ok, output, passed = 0, failed = ok ? 0 : 1 } = await work().catch((error) => ({ ok: false, output: String(error.stack) }));
  total.passed += passed;
  total.failed += failed;
  const counted = passed + failed > 0 && ok ? `, ${passed} tests` : '';
  console.log(`${ok ? '✓' : '✗'} ${name} (${((Date.now() - start) / 1000).toFixed(1)} s${counted})`);
  if (!ok) {
    failures.push(name);
    console.log(output.trimEnd());
  }
}

const checks = [
  step('types, phone', () => run('tsc', '--noEmit')),
  step('types, browser', () => run('tsc', '--noEmit', '--project', 'tsconfig.web.json')),
  step('linter', () => run('eslint', '.', '--max-warnings=0', '--cache', '--cache-location', 'node_modules/.cache/eslint/')),
  step('imports', () => run('depcruise', 'app', 'packages', 'extensions', 'sample', 'scenes', 'bench', '--config', '.dependency-cruiser.cjs')),
  step('unit tests', unitTests),
];
await Promise.all(checks);

if (failures.length) console.log(`Failed: ${failures.join('; ')}`);
console.log(`${total.passed} passed, ${total.failed} failed`);
process.exitCode = failures.length ? 1 : 0;
