import { spawn, type ChildProcess } from 'node:child_process';

/** Runs a command in this terminal; resolves with its exit code. */
export function run(
  command: string,
  args: string[],
  env: Record<string, string> = {},
): Promise<number> {
  return exitCode(spawn(command, args, { stdio: 'inherit', env: { ...process.env, ...env } }));
}

/** Runs a command out of sight and keeps what it says. */
export async function runQuietly(
  command: string,
  args: string[],
  env: Record<string, string> = {},
) {
  const child = spawn(command, args, {
    stdio: ['ignore', 'pipe', 'pipe'],
    env: { ...process.env, FORCE_COLOR: '0', ...env },
  });
  let output = '';
  child.stdout.on('data', (text) => (output += text));
  child.stderr.on('data', (text) => (output += text));
  return { code: await exitCode(child), output };
}

function exitCode(child: ChildProcess) {
  return new Promise<number>((resolve, reject) => {
    child.on('error', reject);
    child.on('exit', (code) => resolve(code ?? 1));
  });
}
