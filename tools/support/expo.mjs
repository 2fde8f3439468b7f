import { spawn } from 'node:child_process';
import { createRequire } from 'node:module';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('../../', import.meta.url));
const cli = createRequire(import.meta.url).resolve('expo/bin/cli');

/** Starts Expo's command line without its questions and its advice. */
export function expo(args, { env = {}, stdio = 'inherit' } = {}) {
  return spawn(process.execPath, [cli, ...args], {
    cwd: root,
    stdio,
    env: { ...process.env, EXPO_NO_TELEMETRY: '1', EXPO_NO_DEPENDENCY_VALIDATION: '1', ...env },
  });
}

/** Waits for the end of a process; what it said is part of the error. */
export async function finished(child) {
  let said = '';
  child.stdout?.on('data', (text) => { said += text; });
  child.stderr?.on('data', (text) => { said += text; });
  const code = await new Promise((resolve, reject) => { child.on('error', reject).on('close', resolve); });
  if (code !== 0) throw new Error(`${child.spawnargs.slice(1).join(' ')} ended with ${code}\n${said}`);
  return said;
}
