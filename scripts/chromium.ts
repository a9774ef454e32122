import { execFileSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { chromium } from '@playwright/test';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'chrome'];

/** Finds a Chromium: the setting CHROMIUM, one on the PATH, Playwright's own, or Debian's package. */
export function findChromium(): string {
  const found = process.env.CHROMIUM || onPath() || playwrightsOwn();
  if (found) return found;

  const installed = attempt('npx', ['playwright', 'install', 'chromium']) && playwrightsOwn();
  if (installed) return installed;

  const mayInstall = process.getuid?.() === 0 && existsSync('/usr/bin/apt-get');
  if (
    mayInstall &&
    attempt('apt-get', ['update', '-qq']) &&
    attempt('apt-get', ['install', '-y', '-qq', 'chromium'])
  ) {
    return onPath()!;
  }
  throw new Error('No Chromium found: install one, or name it in the setting CHROMIUM.');
}

function onPath() {
  const folders = (process.env.PATH ?? '').split(delimiter);
  return folders
    .flatMap((folder: string) => NAMES.map((name) => join(folder, name)))
    .find(existsSync);
}

function playwrightsOwn() {
  const path = chromium.executablePath();
  return existsSync(path) ? path : undefined;
}

function attempt(command: string, args: string[]) {
  try {
    execFileSync(command, args, { stdio: 'ignore', timeout: 300_000 });
    return true;
  } catch {
    return false;
  }
}
