import { AddPetTexts } from '@/foundation/tables/texts/AddPetTexts';
import { ask } from '@/platform/alert';
import type { PhotoAnswer } from '@/platform/photo';
import { requestPhotoAccess } from '@/platform/photoAccess';
import { openAppSettings } from '@/platform/systemSettings';

/** Goes on once the app may use the camera and the photos. */
export async function withPhotoAccess(proceed: () => void) {
  if (await requestPhotoAccess()) proceed();
  else askForAccess({ text: 'Okay', style: 'cancel' });
}

/** The photo that the user takes or chooses, in base64; nothing when there is none. */
export async function pickPhoto(pick: () => Promise<PhotoAnswer>): Promise<string | undefined> {
  const answer = await pick().catch((error) => console.log('No photo:', error));
  if (answer?.status === 'refused') askForAccess();
  return answer?.status === 'chosen' ? answer.base64 : undefined;
}

const askForAccess = (...others: { text: string; style: 'cancel' }[]) =>
  ask({
    title: AddPetTexts.PERMISSION_TITLE,
    message: AddPetTexts.PERMISSION_MESSAGE,
    buttons: [{ text: AddPetTexts.GO_TO_SETTINGS, onPress: openAppSettings }, ...others],
  });
