/*
 * Shows the anesthesia instructions and sends the whole check-in once the owner has ticked the
 * box. The answers were gathered by the steps before and arrive in the route's params; this page
 * adds only the consent. The save hook then leads to the confirmation or shows why it failed, and
 * its `isSaving` goes to both the page and the button while the request runs.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Title } from '@/components/core/Title';
import { OptionBox } from '@/components/inputs/OptionBox';
import { ContinueButton } from '@/components/wizard/ContinueButton';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { ImageView, TextView } from '@/foundation/primitives';
import { PrecheckinTexts } from '@/foundation/tables/texts/PrecheckinTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { RouteParams } from '@/navigation';
import { useAppSelector } from '@/store';
import { areInstructions } from '../shared/areInstructions';
import { CheckInPage } from '../shared/CheckInPage';
import { useCheckInSave } from '../shared/useCheckInSave';

/** The instructions for an anesthesia. The check-in ends when the owner has acknowledged them. */
export default function Acknowledgement() {
  const { params } = useRoute<RouteProp<RouteParams, 'Acknowledgement'>>();
  const questions = useAppSelector((state) => state.SCHEDULE_REDUCER.PrecheckinQuestion);
  // Found by type first, as the questions' number can vary. The eighth question is the fallback,
  // and when that is missing too, the text below stays empty instead of throwing.
  const instructions = questions.find(areInstructions) ?? questions[7];
  // Starts unticked each time the page is mounted, and isn't kept with the answers. A second press
  // on the box takes the consent back and disables the button.
  const [isUnderstood, setIsUnderstood] = useState(false);
  const [isSaving, save] = useCheckInSave(params?.key);

  // An effect may return only a cleanup function or undefined, so `void` drops whatever the call
  // returns. The empty list makes it fire once per mount, not on each tick of the box.
  useEffect(() => void fireAnalyticEvent('Pre_check_Questions_Anesthesia_screen'), []);

  // The consent is a fixed true, so this must stay behind the button that `isUnderstood` enables.
  // Without params an empty set of answers is sent. The 5000 ms hold for a plain refusal; an
  // unsure outcome keeps its message for the hook's own longer time.
  const submit = () =>
    save({
      answers: params?.ansRespose ?? {},
      hasSurgeryAcknowledgementConsented: true,
      visibilityTime: 5000,
    });

  return (
    <CheckInPage
      backTestID="Precheckin/Acknowledgement/header/left"
      closeTestID="Precheckin/Acknowledgement/header/right"
      isSaving={isSaving}
      foot={
        <ContinueButton
          title="Submit"
          enabled={isUnderstood}
          isWaiting={isSaving}
          accessibilityHint={isUnderstood ? 'Tap to send your answers' : 'disabled'}
          testID={tID('Precheckin/Acknowledgement-btn')}
          onPress={submit}
        />
      }
    >
      <Title align="center">{PrecheckinTexts.ANESTHESIA_APPOINTMENT}</Title>
      <ImageView
        source={IconAssets.anesthesia}
        resizeMode="contain"
        accessibilityLabel="pre-check Question image"
        accessibilityHint="This is the progress done image showing for pre-check complete"
        testID={tID('pre-check/Question/anesthsia_img')}
        style={styles.picture}
      />
      <TextView size={15} line-h={23} align="center" color={Theme.colors.text.secondary}>
        {instructions?.question}
      </TextView>
      <OptionBox
        isSelected={isUnderstood}
        accessibilityLabel="Anesthesia Acknowledgement"
        accessibilityHint="Tap here for Anesthesia Acknowledgement"
        testID={tID('Acknowledgement/checkboxlabelaction')}
        iconTestID={tID('pre-check/Anesthesia Acknowledgement/Checkbox_img')}
        onPress={() => setIsUnderstood(!isUnderstood)}
      >
        <TextView size={15} color={Theme.colors.text.secondary} style={styles.text}>
          {PrecheckinTexts.ANESTHESIA_APPOINTMENT_UNDERSTAND}
        </TextView>
      </OptionBox>
    </CheckInPage>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: 180, flexGrow: 0 },
  text: { flex: 1, paddingVertical: 6 },
});
