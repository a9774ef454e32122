/*
 * Opens the developer page as a signed-in user, reads the logged sign-in request, and then
 * switches the environment to maintenance and to production. Two routes are set up before the app
 * starts: one puts a made-up host name into the configuration, the other leads requests for that
 * name back to the local services.
 */
import { expectAccessible } from './accessibility';
import { go, reachSignIn, signIn } from './app';
import { expect, test } from './test';

test('a tester reads the requests, without secrets, and switches the environment', async ({
  page,
  services,
}) => {
  // The log leaves the development machine out, so the services get a name.
  const named = 'http://services.lorvane.test';
  // The real reply is fetched and its status and headers are kept; only the services' address in
  // the body is replaced, so the app uses the name from its first requests on.
  await page.route('**/functions/appConfigNonProd', async (route) => {
    const reply = await route.fetch({ url: `${services.url}/functions/appConfigNonProd` });
    const body = (await reply.text()).replaceAll(services.url, named);
    await route.fulfill({ response: reply, body });
  });
  // Nothing answers under the made-up name, so without this route the requests to it would fail.
  await page.route(`${named}/**`, (route) =>
    route.continue({ url: route.request().url().replace(named, services.url) }),
  );
  await reachSignIn(page);
  await signIn(page);

  await go(page, 'Developer');
  await page.getByRole('button', { name: 'Select Network Logger' }).click();
  await page.getByRole('button', { name: /POST .*validateUser/ }).click();
  await expectAccessible(page);
  await expect(page.getByText('Username: "maya@example.com"')).toBeVisible();
  // The password typed at sign-in must not be readable in the logged request.
  await expect(page.getByText('Happy!Paws1')).toBeHidden();
  await page.getByTestId('misc/developer/networklogger/header/left').click();
  await expect(page.getByRole('button', { name: /POST .*validateUser/ })).toBeVisible();
  // The first press led from the request to the list, this one leads out of the logger.
  await page.getByTestId('misc/developer/networklogger/header/left').click();

  await page.getByRole('button', { name: 'Select Environment Switcher' }).click();
  await page.getByRole('button', { name: 'Select Maintenance' }).click();
  // The next request, whatever it asks for, is answered with "under maintenance".
  await go(page, 'MySchedule');
  await expect(page.getByText('The dog ate the page you were looking for.')).toBeVisible();
  await expectAccessible(page);

  await go(page, 'Developer');
  await page.getByRole('button', { name: 'Select Environment Switcher' }).click();
  await page.getByRole('button', { name: 'Select Prod' }).click();
  await page.getByRole('button', { name: 'Refresh' }).click();
  await expect(
    page.getByTestId('login/email').or(page.getByTestId('launch-img-container')),
  ).toBeVisible();
});
