/*
 * Asks whether to stop the check-in and reports the choice to its parent, which also decides
 * through `status` whether the notice shows. The message depends on whether a save for this
 * appointment may already have gone through. Leaving calls `onNavigate`, staying calls
 * `onClickable`, and closing the notice calls `onClose`; nothing is navigated or saved here.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { ButtonRow } from '@/components/core/ButtonRow';
import { LRVButton } from '@/components/core/LRVButton';
import { useMayBeDone } from '@/components/core/useMayBeDone';
import { NoticeCard } from '@/components/overlays/NoticeCard';
import { API_URLS } from '@/foundation/tables/endpoints';
import { AppointmentTexts } from '@/foundation/tables/texts/AppointmentTexts';
import { tID } from '@/foundation/theme/scaling';
import type { RouteParams } from '@/navigation';

interface QuestionModalProps {
  /** Whether the sheet is open. */
  status: boolean;
  /**
   * Runs for the close button and for the notice's own request to close. The button's hint
   * promises to go on with the pre-check, so this must not leave it.
   */
  onClose: () => void;
  /** "Continue" */
  onClickable: () => void;
  /** "Stop" */
  onNavigate: () => void;
}

/** Asks whether the client wants to leave the check-in and its answers. */
export function QuestionModal({ status, onClose, onClickable, onNavigate }: QuestionModalProps) {
  // The route is that of the screen around the notice; the name 'Questionnaire1' only picks the
  // type. Without params the title says "your pet".
  const { params } = useRoute<RouteProp<RouteParams, 'Questionnaire1'>>();
  // Looked up by appointment, so that a save for another visit doesn't change the message. When it
  // is true, the text no longer says that the answers are not stored.
  const mayBeSaved = useMayBeDone(API_URLS.SAVE_PRECHECKIN, params?.key?.appointmentID);
  return (
    <NoticeCard
      visible={status}
      title={`Stop ${params?.key?.pet?.name ?? 'your pet'}'s pre-check? `}
      titleTestID="stop-check-txt"
      message={
        mayBeSaved ? AppointmentTexts.MAY_BE_CHECKED_IN : AppointmentTexts.ACKNOWLEDGEMENT_NOTSTORED
      }
      messageTestID="ans-not-saved-txt"
      onRequestClose={onClose}
      closeButton={{
        hint: 'Tap to go on with the pre-check',
        testID: 'Questionnaire/Questionemodal/close',
        iconTestID: tID('Questionnaire/Questionemodal/close-img'),
        onPress: onClose,
      }}
    >
      <View style={styles.buttons}>
        <ButtonRow>
          <LRVButton
            type="questionModalLeave"
            title={AppointmentTexts.LEAVE}
            accessibilityHint="Tap to leave the pre-check without saving"
            testID={tID('precheckin/questionmodal/leave')}
            onPress={onNavigate}
          />
          <LRVButton
            type="questionModalStay"
            title={AppointmentTexts.STAY}
            accessibilityHint="Tap to go on with the pre-check"
            testID={tID('precheckin/questionmodal/stay')}
            onPress={onClickable}
          />
        </ButtonRow>
      </View>
    </NoticeCard>
  );
}

const styles = StyleSheet.create({
  buttons: { marginTop: 8 },
});
