import { useNavigationState, useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Held } from '@/components/core/Held';
import { useAskToLeave } from '@/components/forms/useAskToLeave';
import { useKeyboardOpen } from '@/components/inputs/useKeyboardOpen';
import { useSheet } from '@/components/overlays/useSheet';
import { WizardPage } from '@/components/wizard/WizardPage';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { tID } from '@/foundation/theme/scaling';
import { leaveToSchedule, useHeaderAction } from '@/navigation';
import { STEPS } from '@/navigation/routes';
import { stepsWith } from '@/navigation/unfinished';
import { QuestionModal } from './QuestionModal';

interface CheckInPageProps {
  /** The client has given answers, which leaving would lose. */
  isBegun?: boolean;
  /** The ids of the header's buttons; the first step has no way back. */
  backTestID?: string;
  closeTestID?: string;
  /** The answers are on their way. */
  isSaving?: boolean;
  /** Stands at the lower edge of the page. */
  foot: ReactNode;
  children: ReactNode;
  testID?: string;
}

/** A page of the check-in, with the ways back and out of it. */
export function CheckInPage({
  isBegun = true,
  backTestID,
  closeTestID = 'questionnaire/header/right',
  isSaving,
  foot,
  children,
  testID,
}: CheckInPageProps) {
  const { key } = useRoute();
  const isTyping = useKeyboardOpen();
  const { sheet, openSheet, closeSheet, afterSheet } = useSheet<'stop'>();
  /** Only the last step that the client has reached asks before it is left: the others go along with it. */
  const isLatest = useNavigationState(
    ({ routes }) => routes.findLast(({ name }) => stepsWith(name) === STEPS.checkIn)?.key === key,
  );
  const letGo = useAskToLeave(isBegun && isLatest && !isSaving, () => openSheet('stop'), {
    mayGoBack: !!backTestID,
  });

  useHeaderAction({
    left: backTestID
      ? {
          icon: IconAssets.ic_blue_back_arrow,
          goTo: 'back',
          testId: tID(backTestID),
          label: 'Back',
          hint: 'Returns to previous step',
        }
      : {},
    right: {
      icon: IconAssets.close,
      goTo: () => openSheet('stop'),
      testId: tID(closeTestID),
      label: 'Close',
      hint: 'Tap to stop the pre-check',
    },
  });

  return (
    // While somebody types, the page doesn't scroll and its button makes room for the field.
    <WizardPage testID={testID} scrollEnabled={!isTyping} isFootFixed foot={!isTyping && foot}>
      <Held style={styles.answers}>{children}</Held>
      <QuestionModal
        status={sheet === 'stop'}
        onClose={closeSheet}
        onClickable={() => {
          closeSheet();
          fireAnalyticEvent('Pre_check_Questions_Close _ContinueCTA');
        }}
        onNavigate={() => {
          letGo();
          closeSheet();
          afterSheet(leaveToSchedule);
          fireAnalyticEvent('Pre_check_Questions_Close_StopCTA');
        }}
      />
    </WizardPage>
  );
}

const styles = StyleSheet.create({ answers: { gap: 12 } });
