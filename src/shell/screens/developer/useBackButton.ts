import { IconAssets } from '@/components/assets';
import type { HeaderButton } from '@/components/contracts';
import { tID } from '@/foundation/theme/scaling';
import { useHeaderAction } from '@/navigation';

/** The developer screens have one header button: back, or whatever `goTo` says. */
export function useBackButton(screen: string, goTo: HeaderButton['goTo'] = 'back') {
  useHeaderAction({
    left: {
      icon: IconAssets.ic_header_left,
      goTo,
      testId: tID(`misc/developer/${screen}/left`),
      label: 'Back',
      hint: 'Tap to go to previous screen',
    },
  });
}
