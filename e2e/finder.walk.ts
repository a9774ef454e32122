/*
 * Lets a guest search for hospitals by position and by place name, and disturbs the search with a
 * failed suggestion, an empty result, a lost request and a lost connection. Each fault is set just
 * before the input that triggers it. The walk ends at the first question of a booking, reached
 * from a hospital's page.
 */
import { expectAccessible } from './accessibility';
import { heard, reachSignIn, switchTo } from './app';
import { expect, test } from './test';

// The position is granted and fixed, so no permission prompt appears and the hospitals found don't
// depend on where the test runs.
test.use({ permissions: ['geolocation'], geolocation: { latitude: 38.58, longitude: -121.49 } });

test('a guest finds hospitals, looks at one and begins a booking there', async ({
  page,
  services,
  context,
}) => {
  await reachSignIn(page);
  await page.getByRole('button', { name: 'Find Lorvane location' }).click();
  await expect(page.getByText('Lorvane Midtown')).toBeVisible();
  await page.getByRole('button', { name: 'Show more locations' }).click();
  await expect(page.getByRole('button', { name: 'Call hospital' })).toHaveCount(12);
  await expectAccessible(page);
  await page.getByText('Lorvane Midtown').click();
  await page.getByRole('button', { name: 'Go back' }).click();
  // The count is the same as before the visit to the hospital's page: the longer list must survive
  // going there and back.
  await expect(page.getByRole('button', { name: 'Call hospital' })).toHaveCount(12);

  const field = page.getByTestId('findnearby/searchbtn');
  await switchTo(services, 'next', { path: 'input=M', status: 500 });
  // Typed key by key, so that "M" is searched for by itself and meets the failure; the field must
  // go on taking letters afterwards.
  await field.pressSequentially('M');
  await expect(page.getByText('Something went wrong. Please try again later.')).toBeVisible();
  await field.pressSequentially('i');
  await expect(field).toHaveValue('Mi');

  const findPlace = async (place: string) => {
    // The name is matched as a part of the button's name, so whatever follows the comma doesn't
    // matter.
    await field.fill(place);
    await page.getByRole('button', { name: `Select ${place}, ` }).click();
  };
  await switchTo(services, 'next', {
    path: 'GetAllHospitalsForMobile',
    body: { hospitalData: [] },
  });
  await findPlace('Miami');
  await expect(page.getByText('There are no results within 200 miles')).toBeVisible();
  await expect.poll(() => heard(page)).toContain('There are no results within 200 miles');
  await switchTo(services, 'lose', { path: 'GetAllHospitalsForMobile', arrives: false });
  await findPlace('Reno');
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible();
  // "Try again" is not pressed. The hospitals in Reno have to appear because the connection has
  // returned.
  await context.setOffline(true);
  await expect(page.getByText('You’re offline')).toBeVisible();
  await context.setOffline(false);
  await page.getByText('Lorvane Reno').click();

  await expect(page.getByText('Hours of operation')).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Go back' }).click();
  await page.getByText('Lorvane Reno').click();
  await page.getByRole('button', { name: 'Make an appointment' }).last().click();
  await expect(page.getByTestId('schedule/havewemet/no')).toBeVisible();
});
