import { call, put } from 'typed-redux-saga';
import { API_URLS } from '@/foundation/tables/endpoints';
import { UNSURE } from '@/foundation/tables/messages';
import { untilConnected } from '@/platform/reconnect';
import { change } from '../../api';
import { request } from '../../request';
import { setUploadedUrl } from '../slice';

interface UpdatePetImage {
  /** "data:image/png;base64," and the picture. */
  BASE64IMAGE: string;
  Image_Name: string;
  PATIENT_ID: string;
  PATIENT_NAME: string;
  USER_ID: string | number | undefined;
  onUploadSuccess: (patientId: string) => void;
  onUploadFailed?: () => void;
}

/** Uploads a pet's photo. */
export const initUpdatePetImage = request(
  'ADDPET_REDUCER/initUpdatePetImage',
  function* initUpdatePetImageApisWorker(payload: UpdatePetImage) {
    const { PATIENT_ID, onUploadSuccess, onUploadFailed } = payload;
    // A photo has no button to send it again, unlike a form.
    yield* call(untilConnected);
    const { data, failure } = yield* change<{ ImageUrl?: string }>(
      {
        url: API_URLS.UPDATE_PET_IMAGE,
        headers: {
          'Content-Type': 'application/json',
          'X-Requested-With': 'XMLHttpRequest',
          Accept: 'application/json',
        },
        data: {
          Base64Image: payload.BASE64IMAGE,
          ImageName: payload.Image_Name,
          PatientId: PATIENT_ID,
          PatientName: payload.PATIENT_NAME,
          // Some accounts have a number as their id, but the service takes a text.
          UserId: payload.USER_ID?.toString(),
        },
      },
      { of: PATIENT_ID, unsure: UNSURE.PHOTO, refused: UNSURE.PHOTO },
    );
    if (failure) {
      console.log('Error updating pet image:', failure);
      return onUploadFailed?.();
    }
    yield* put(setUploadedUrl({ UPLOADED_PHOTO_URL: data?.ImageUrl }));
    onUploadSuccess(PATIENT_ID);
  },
);
