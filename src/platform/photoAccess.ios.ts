import { requestPermission } from './permissions';

/** May the app use the camera and at least some photos? */
export async function requestPhotoAccess(): Promise<boolean> {
  if ((await requestPermission('camera')) !== 'granted') return false;
  return ['granted', 'limited'].includes(await requestPermission('photos'));
}
