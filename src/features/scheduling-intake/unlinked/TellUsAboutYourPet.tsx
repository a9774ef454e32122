/*
 * Renders one wizard page with a heading line and a Next button that stays disabled, and times its
 * first appearance with a performance trace.
 */
import { useEffect, useState } from 'react';
import { NextStep } from '@/components/unlinked/NextStep';
import { stepButtons } from '@/components/wizard/stepButtons';
import { WizardPage } from '@/components/wizard/WizardPage';
import { TextView } from '@/foundation/primitives';
import { Theme } from '@/foundation/theme/Theme';
import { useHeaderAction } from '@/navigation';
import { startTrace } from '@/platform/performance';

/** Holds the place of a step in which a client describes a pet. */
export default function TellUsAboutYourPet() {
  // The initializer function runs on the first render only, so a rerender starts no second trace.
  // The effect below stops this same trace after the first commit.
  const [trace] = useState(() => startTrace('TellUsAboutYourPet'));
  useEffect(() => trace.stop(), [trace]);

  useHeaderAction(
    stepButtons({
      testID: 'schedule/loggedinuser/tellusabout/header',
      testIDEnd: '-btn',
      closeTo: 'back',
    }),
  );

  // `enabled` is fixed to false and no `onPress` is given, so the user leaves through the header.
  return (
    <WizardPage
      foot={
        <NextStep
          step={[1, 9]}
          enabled={false}
          testID="schedule/loggedin/tellusabout/screen/next-btn"
        />
      }
    >
      <TextView size={15} align="center" color={Theme.colors.text.secondary}>
        Tell us about your pet logged in user flow
      </TextView>
    </WizardPage>
  );
}
