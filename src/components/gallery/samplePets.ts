/*
 * Builds the sample pets from one complete record, stating for each pet just what differs. The
 * pictures come from the bundled assets, apart from one address that leads nowhere and one pet
 * without any.
 */
import { ImageAssets } from '@/components/assets';
import type { PetItem } from '@/store/home/types';

/** The web bundler gives pictures as addresses. */
const addressOf = (picture: unknown) => (picture as { uri: string }).uri;

/**
 * The name is also the `PatientGuid`, so names have to differ. `facts` replace whole fields: a pet
 * that brings its own `PetInformation` loses the default birthday inside it.
 */
const pet = (Name: string, facts: Partial<PetItem> = {}): PetItem => ({
  PatientGuid: Name,
  Name,
  Description: Name,
  Birthday: '03/05/2021',
  LastVisit: '03/5/2023',
  ProfileImageUrl: addressOf(ImageAssets.dog_2),
  PetInformation: {
    SpeciesDescription: 'Dog',
    Breed: 'Golden Retriever',
    Gender: 'Neutered Male',
    Birthday: '03/05/2021',
  },
  ...facts,
});

/** A birthday, plans, long names, a photo that is gone, no photo at all. */
export const samplePets: PetItem[] = [
  pet('Biscuit', { IsVWP: true, PlanName: 'Optimum Wellness', eligibleBirthdayWish: true }),
  pet('Sir Barksalot the Third of Willowbrook', {
    IsVWP: true,
    IsLorvaneAccessPlan: true,
    PlanName: 'Lorvane Access',
    PatientSchedulerService: { IsOnHold: true },
  }),
  pet('Maximilianhumperdinck', {
    ProfileImageUrl: '/gone.png',
    LastVisit: '',
    PetInformation: { SpeciesDescription: 'Cat', Breed: 'Siamese', Gender: 'Unsure' },
  }),
  pet('Mo', { ProfileImageUrl: null, PetInformation: null }),
];
