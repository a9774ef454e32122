import { defineConfig } from '@playwright/test';
import { findChromium } from './scripts/chromium';

/** Browser walks over the app at BASE_URL; each worker has local services of its own. */
export default defineConfig({
  testDir: 'e2e',
  testMatch: '*.walk.ts',
  fullyParallel: true,
  forbidOnly: !!process.env.CI,
  timeout: 120_000,
  expect: { timeout: 10_000 },
  reporter: 'list',
  use: {
    baseURL: process.env.BASE_URL ?? 'http://localhost:8081',
    viewport: { width: 390, height: 844 },
    timezoneId: 'America/Los_Angeles',
    testIdAttribute: 'data-testid',
    trace: 'retain-on-failure',
    launchOptions: {
      executablePath: findChromium(),
      args: [
        '--use-fake-device-for-media-stream',
        '--disable-background-networking',
        '--disable-gpu',
      ],
    },
    permissions: ['camera', 'microphone'],
  },
});
