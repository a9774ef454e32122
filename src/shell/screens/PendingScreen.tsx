import { useRoute } from '@react-navigation/native';
import { IconAssets } from '@/components/assets';
import { ContainerView, TextView } from '@/foundation/primitives';
import { useHeaderAction } from '@/navigation';

/** Stands for a screen that isn't there yet, so that every route opens. */
export default function PendingScreen() {
  const { name } = useRoute();
  useHeaderAction({
    left: {
      icon: IconAssets.ic_header_left,
      goTo: 'back',
      testId: 'pending/back',
      label: 'Back',
      hint: 'Tap to go to previous screen',
    },
  });

  return (
    <ContainerView flex={1} flex-ai="center" flex-jc="center" testID={`pending/${name}`}>
      <TextView size={16}>{name}</TextView>
    </ContainerView>
  );
}
