/*
 * Serves dist/web on fixed port 8082; failure sets exit code 1.
 */
import { resolve } from 'node:path';
import { serveWeb } from './webBuild';

serveWeb(resolve('dist/web'), 8082).catch((error: Error) => {
  console.error(error.message);
  process.exitCode = 1;
});
