import { IconAssets } from '@/components/assets';
import { ImageView } from '@/foundation/primitives';

export const FingerPrint = ({ testID }: { testID: string }) => (
  <ImageView
    source={IconAssets.ic_Fingerprint}
    resizeMode="contain"
    accessibilityLabel="Biometric Icon"
    accessibilityHint="Image of biometric icon"
    testID={testID}
    style={{ width: 64, height: 64, flexGrow: 0, alignSelf: 'center' }}
  />
);
