import type { Page } from '@playwright/test';
import { petIds } from '../services/data/pets';
import { expectAccessible } from './accessibility';
import { push, reachSignIn, sent, signIn, switchTo } from './app';
import { expect, test } from './test';

const PHOTO = 'src/components/assets/images/dog_hero@3x.png';

const press = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).last().click();

/** Through the file dialog, from the page's large photo frame. */
async function choosePhoto(page: Page) {
  await press(page, 'Add a Photo');
  const dialog = page.waitForEvent('filechooser');
  await press(page, 'Choose from library');
  await (await dialog).setFiles(PHOTO);
  await expect(page.getByText('Add your pet’s photo')).toBeHidden();
}

test('an owner adds a dog with its photo, whatever leads away meanwhile, and books for it', async ({
  page,
  services,
}) => {
  await reachSignIn(page);
  await signIn(page);
  const name = page.getByTestId('AddPet/textInput/petName');
  await page.getByTestId('home/addapet-btn').click();
  await name.fill('Figgy');
  await press(page, 'Close');
  await press(page, 'Yes, exit');
  await page.getByTestId('home/addapet-btn').click();
  await expect(name).toHaveValue('');
  await expectAccessible(page);

  await press(page, 'Breed');
  await expect(page.getByText('Select a species')).toBeVisible();
  await press(page, 'Species');
  await page.getByTestId('Dog').click();
  await press(page, 'Breed');
  await page.getByTestId('addpet/breed/seach').fill('nova');
  await page.getByTestId('Nova Scotia Duck Tolling Retriever').click();
  await press(page, 'Gender');
  await page.getByTestId('genderData-list/pet0').click();
  await press(page, 'Spayed/Neutered');
  await page.getByTestId('genderData-list/pet0').click();
  await press(page, 'Weight');
  await page.getByTestId('AddPet/textInput/Weight').fill('42,');
  await press(page, 'Confirm weight');
  await press(page, 'Color');
  await page.getByTestId('AddPet/textInput/Weight').fill('Red');
  await press(page, 'Confirm color');
  await press(page, 'Birthday');
  await page.getByTestId('date-input').fill('2021-03-07');
  await press(page, 'Done');
  await choosePhoto(page);

  await name.fill('Fig#');
  await expect(page.getByText('Please enter a valid pet name.')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Add my Pet' })).toBeDisabled();
  await name.fill('Fig');
  await push(page, 'petdetail', petIds.mochi);
  await expect(page.getByText('Mochi, 3 years old')).toBeVisible();
  await push(page, 'myschedule');
  await expect(page.getByText('My Schedule')).toBeVisible();
  await page.getByTestId('chat').click();
  await page.getByRole('button', { name: /^Biscuit/ }).click();
  await press(page, 'Back');
  await page.getByTestId('pets').click();
  await expect(name).toHaveValue('Fig');
  await expectAccessible(page);
  await expect(page.getByRole('button', { name: 'Add my Pet' })).toBeInViewport({ ratio: 1 });
  await press(page, 'Add my Pet');

  await expect(page.getByText('Fig has been added!')).toBeVisible();
  expect(await sent(services, '/UploadPetImage')).toHaveLength(1);
  await expectAccessible(page);
  await press(page, 'Make an appointment');
  await expect(page.getByText('Why are you coming in?')).toBeVisible();
});

test('a pet’s new photo is saved or forgotten; the pet is archived and comes back', async ({
  page,
  services,
}) => {
  await reachSignIn(page);
  await signIn(page);
  const pets = page.getByTestId(/^home\/petlistview\/pet/);
  await pets.filter({ hasText: 'Biscuit' }).first().click();
  // Mochi's pages lie above Biscuit's.
  await push(page, 'petdetail', petIds.mochi);
  await press(page, 'Camera icon');
  await expect(page.getByText('Female (Spayed)')).toBeVisible();
  await expectAccessible(page);

  const photo = page.getByRole('img', { name: 'Add photo of pets' }).locator('img');
  const before = await photo.getAttribute('src');
  await switchTo(services, 'next', { path: 'UploadPetImage', status: 500 });
  await choosePhoto(page);
  await press(page, 'Close sheet');
  await expect(photo).toHaveAttribute('src', before ?? '');

  await choosePhoto(page);
  await expect(page.getByRole('button', { name: 'Make an appointment' })).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Mochi', level: 1 })).toBeVisible();
  await press(page, 'Archive this pet');
  await press(page, 'Archive my pet');
  await expect(page.getByText('Your pet has been archived.')).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: /^Pet Profile photo, Mochi/ }).click();

  await press(page, 'Unarchive this pet');
  await press(page, 'Unarchive my pet');
  await expect(page.getByText('Your pet has been unarchived.')).toBeVisible();
  await press(page, 'Back to my pets');
  await expect(pets.filter({ hasText: 'Mochi' }).first()).toBeInViewport({ ratio: 1 });
});
