import { useAppSelector } from '@/store';

/** What a document of the open pet is saved as, so that nobody takes it for another pet's. */
export function useFileName(document: string) {
  const pet = useAppSelector((state) => state.HOME_REDUCER.PetItem?.Name);
  return pet ? `${pet}_${document}` : document;
}
