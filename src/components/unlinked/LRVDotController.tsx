import { ContainerView } from '@/foundation/primitives';
import { Theme } from '@/foundation/theme/Theme';

interface LRVDotControllerProps {
  /** How many steps there are. */
  length: number;
  /** The current one, counted from 1. */
  active: number;
}

/** The steps of a wizard, as dots. */
export function LRVDotController({ length, active }: LRVDotControllerProps) {
  return (
    <ContainerView flex-d="row" flex-jc="center" style={{ marginBottom: 25 }}>
      {Array.from({ length }, (_, index) => index + 1).map((step) => (
        <ContainerView
          key={step}
          w={6}
          h={6}
          border-r={3}
          margin-h={3}
          bg={step === active ? Theme.colors.background.orange : Theme.colors.background.darkGray}
          accessible
          accessibilityRole="none"
          accessibilityLabel={`Step ${step} of ${length}`}
        />
      ))}
    </ContainerView>
  );
}
