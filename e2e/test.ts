import { test as base } from '@playwright/test';
import { startServices } from '../services';
import { setNow } from '../services/dates';
import { TODAY } from '../src/testing/today';
import { rerouteServices } from './app';

type Services = Awaited<ReturnType<typeof startServices>>;

/** Each worker has its own services, each test fresh data. */
export const test = base.extend<{ services: Services }, { workerServices: Services }>({
  workerServices: [
    // eslint-disable-next-line no-empty-pattern
    async ({}, provide) => {
      const services = await startServices({ port: 0 });
      await provide(services);
      await services.stop();
    },
    { scope: 'worker' },
  ],
  services: async ({ workerServices }, provide) => {
    setNow(TODAY);
    await fetch(`${workerServices.url}/testing/reset`, { method: 'POST' });
    await provide(workerServices);
  },
  page: async ({ page, services }, provide) => {
    await page.clock.install({ time: TODAY });
    await rerouteServices(page, services.url);
    // A development server reloads its pages whenever a file is saved.
    await page.routeWebSocket('**/hot', () => undefined);
    await provide(page);
  },
});

export { expect } from '@playwright/test';
