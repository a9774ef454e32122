/*
 * Exports the app for the browser with Expo and serves such a folder over HTTP on this machine. A
 * request is mapped to a file in the folder, or to index.html when there is none, so that the app
 * can handle its own routes.
 */
import { createReadStream, existsSync, statSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname, join, normalize } from 'node:path';
import { runQuietly } from './run';

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript',
  '.css': 'text/css',
  '.json': 'application/json',
  '.png': 'image/png',
  '.ttf': 'font/ttf',
  '.ico': 'image/x-icon',
};

/** Builds the app for a browser into a folder, as it would be published. */
export async function buildWeb(folder: string, env: Record<string, string> = {}) {
  const { code, output } = await runQuietly(
    'npx',
    ['expo', 'export', '--platform', 'web', '--output-dir', folder],
    env,
  );
  if (code !== 0) throw new Error(`The web build failed:\n${output}`);
}

/** Serves a web build; every address that is no file is the app's page. */
export async function serveWeb(folder: string, port = 0) {
  const server = createServer((request, response) => {
    const { pathname } = new URL(request.url ?? '/', 'http://localhost');
    const file = join(folder, normalize(decodeURIComponent(pathname)));
    // A folder is no file either: '/' leads to the build folder itself and so gets index.html.
    const isFile = file.startsWith(folder) && existsSync(file) && statSync(file).isFile();
    const served = isFile ? file : join(folder, 'index.html');
    response.setHeader('Content-Type', TYPES[extname(served)] ?? 'application/octet-stream');
    createReadStream(served).pipe(response);
  });
  await new Promise<void>((resolve, reject) => {
    // Without this listener a port in use would end the process instead of rejecting the promise.
    server.on('error', reject);
    server.listen(port, '127.0.0.1', resolve);
  });
  // Port 0 lets the system pick a free port, so the real one is known only after listening.
  const { port: used } = server.address() as AddressInfo;
  return { url: `http://localhost:${used}`, stop: () => server.close() };
}
