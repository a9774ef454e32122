/*
 * Draws one `LRVPetItemNew` for each record and hands it the record whole, with the other props
 * alike for all rows; an absent or empty list draws nothing.
 */
import type { ComponentProps } from 'react';
import { LRVPetItemNew } from './LRVPetItemNew';
import type { PetRecord } from './petRecord';

interface LRVPetListViewNewProps extends Omit<ComponentProps<typeof LRVPetItemNew>, 'pet'> {
  data?: readonly PetRecord[];
}

/** Pets as rows. */
export const LRVPetListViewNew = ({ data = [], testID = '', ...row }: LRVPetListViewNewProps) =>
  data.map((pet, index) => (
    <LRVPetItemNew
      key={pet.PatientGuid || pet.Identity || index}
      {...row}
      pet={pet}
      testID={`${testID}/pet${index}`}
    />
  ));
