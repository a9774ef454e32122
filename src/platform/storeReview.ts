import { isAvailableAsync, requestReview } from 'expo-store-review';

export const canAskForReview = () => isAvailableAsync();

/** Asks for a rating. The store never tells what the user did: true means that it could be asked. */
export async function askForReview(): Promise<boolean> {
  return requestReview().then(
    () => true,
    () => false,
  );
}
