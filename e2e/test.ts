import { test as base } from '@playwright/test';
import { startServices } from '../services';
import { useServices } from './app';

type Services = Awaited<ReturnType<typeof startServices>>;

/** Each worker has its own services, each test fresh data. */
export const test = base.extend<{ services: Services }, { workerServices: Services }>({
  workerServices: [
    // eslint-disable-next-line no-empty-pattern
    async ({}, use) => {
      const services = await startServices({ port: 0 });
      await use(services);
      await services.stop();
    },
    { scope: 'worker' },
  ],
  services: async ({ workerServices }, use) => {
    await fetch(`${workerServices.url}/testing/reset`, { method: 'POST' });
    await use(workerServices);
  },
  page: async ({ page, services }, use) => {
    await useServices(page, services.url);
    await use(page);
  },
});

export { expect } from '@playwright/test';
