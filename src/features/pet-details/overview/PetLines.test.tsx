/*
 * Renders the lines for a living, an inactive and a deceased pet and looks for the exact visible
 * text.
 */
import { render, screen } from '@testing-library/react-native';
import { PetLines } from './PetLines';

const information = {
  Breed: 'Retriever, Labrador',
  SpeciesDescription: 'Dog',
  Gender: 'Neutered Male',
  Birthday: '03/07/2019',
};

// Fixes today at 10 January 2027, as months count from 0. The birthday in March has not come yet,
// so the age is 7, not 8.
beforeEach(() => jest.useFakeTimers({ now: new Date(2027, 0, 10) }));
afterEach(() => jest.useRealTimers());

test.each([
  ['a living pet', { IsActive: true }, 'Dog · Male · 7 years old'],
  ['a pet that nobody expects', { IsActive: false }, 'Dog · Male · 7 years old · Inactive'],
  ['a pet that has died', { IsActive: false, DeceasedPet: true }, 'Dog · Male · Deceased'],
])('tells who %s is', (_, facts, line) => {
  const pet = { PatientGuid: '1', Name: 'Rex', PetInformation: information, ...facts };
  render(<PetLines pet={pet} />);
  screen.getByText('Labrador Retriever');
  screen.getByText(line);
});
