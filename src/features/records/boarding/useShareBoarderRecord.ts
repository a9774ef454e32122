/*
 * Builds the address of the open pet's boarder record from the ids in the store and gives it to
 * the shared share hook, which reports back whether sharing is under way.
 */
import { useShare } from '@/components/records/useShare';
import { encodedAccessToken, getBoarderRecordUrl } from '@/foundation/device/documents';
import { useAppSelector } from '@/store';

/** Hands the open pet's record to its boarder or groomer, by the app that the user chooses. */
export function useShareBoarderRecord() {
  const { isSharing, share } = useShare();
  const name = useAppSelector((state) => state.MY_PET_REDUCER.BOARDERS_DETAILS?.PatientName);
  const patientId = useAppSelector((state) => state.HOME_REDUCER.PetItem?.PatientGuid);
  const clientId = useAppSelector((state) => state.PERSIST_REDUCER.USER_INFO?.ClientGuid);
  const environment = useAppSelector((state) => state.PERSIST_REDUCER.ENV);

  // Handed over as a function, so no address is asked for before share calls it.
  const findRecord = async () => {
    const address = await getBoarderRecordUrl(environment, [
      { key: 'patientid', value: patientId },
      { key: 'clientId', value: clientId },
      { key: 'listType', value: 'Boarder' },
      { key: 'accessToken', value: encodedAccessToken },
    ]);
    return { address };
  };

  // With the name "Rex" the title is "Rex_boaders_records"; before the record has loaded it is
  // just "_boaders_records".
  return { isSharing, shareRecord: () => share(`${name ?? ''}_boaders_records`, findRecord) };
}
