import { useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { Pressable, StyleSheet, View, type TextInput } from 'react-native';
import { IconAssets } from '@/components/assets';
import { LRVIcons } from '@/components/core/LRVIcons';
import { LRVTextInput } from '@/components/inputs/LRVTextInput';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TextView } from '@/foundation/primitives';
import { getProfileName } from '@/foundation/rules/scheduledPet';
import { settings } from '@/foundation/settings';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { goTo, type RouteParams } from '@/navigation';
import { openLink } from '@/platform/links';
import { useAppDispatch, useAppSelector } from '@/store';
import {
  setHealthCertificateChecked,
  setNearestHospitals,
  setSelectedReasonsForVisit,
} from '@/store/scheduling/slice';
import { ContinueButton } from '@/components/wizard/ContinueButton';
import { LinkRow } from '@/components/wizard/LinkRow';
import { WizardHeader } from '@/components/wizard/WizardHeader';
import { WizardPage } from '@/components/wizard/WizardPage';

const { PoppinsBold, PoppinsSemiBold } = Theme.fonts;
const { secondary, txtGray } = Theme.colors.text;

/** A note for the vet, if there is something to say. */
export default function NotesForTheVet() {
  const dispatch = useAppDispatch();
  const { params } = useRoute<RouteProp<RouteParams, 'NotesForTheVet'>>();
  const isClient = useAppSelector((state) => state.PERSIST_REDUCER.IS_AUTHORIZED);
  const petName = useAppSelector((state) =>
    getProfileName(state.PERSIST_REDUCER, state.SCHEDULE_REDUCER),
  );
  const visitType = useAppSelector((state) => state.SCHEDULE_REDUCER.VISIT_TYPE.Text);
  const hasExam = useAppSelector((state) => state.SCHEDULE_REDUCER.IsCompExamSelected);
  const hasPosition = useAppSelector((state) => state.SCHEDULE_REDUCER.CURRENT_LOCATION !== null);
  const reason = useAppSelector((state) => state.SCHEDULE_REDUCER.REASONS.SELECTED_REASON);
  const field = useRef<TextInput>(null);

  const needsCertificate = Boolean(params?.healthCertificateChecked);
  useEffect(() => {
    dispatch(setHealthCertificateChecked(needsCertificate));
  }, [dispatch, needsCertificate]);

  // Stored with every letter: neither going back nor the review's own field can lose or overwrite it.
  const setNotes = (notes: string) => dispatch(setSelectedReasonsForVisit({ ...reason, notes }));

  const proceed = () => {
    fireAnalyticEvent(isClient ? 'client_appt_notesforvet_step5' : 'Guest_Appt_Notesforvet');
    // Without a position there is no search to wait for.
    if (!hasPosition) dispatch(setNearestHospitals({ NEAREST_HOSPITALS: [] }));
    goTo('ChoseLocations');
  };

  const [article, kind] = kinds[visitType] ?? ['a', 'new patient'];

  return (
    <WizardPage
      title={`${petName}'s appointment`}
      titleTestID={tID('schedule/NotesForTheVet')}
      foot={
        <ContinueButton
          accessibilityLabel="continue"
          accessibilityHint="Proceed to next step"
          testID={tID('addpet/NotesForTheVet/nextbtn')}
          onPress={proceed}
        />
      }
    >
      <WizardHeader
        step={5}
        testID="schedule/visittype/NotesForTheVet"
        closeHint="exit scheduling."
      />
      {!params?.isSingleReasonSelected && (
        <TextView size={15} color={secondary}>
          Your appointment will appear as {article}
          <TextView
            size={15}
            font={PoppinsBold}
            color={secondary}
            testID={tID('schedule/NotesForTheVet/text')}
          >
            {` ${kind}`}
          </TextView>{' '}
          appointment and we will share the information you have provided with your veterinarian.
        </TextView>
      )}
      <View style={styles.label}>
        <TextView size={15} font={PoppinsSemiBold} color={secondary}>
          {CommonTexts.NOTES_FOR_THE_VEST}
        </TextView>
        <TextView size={13} color={txtGray}>
          {CommonTexts.OPTIONAL}
        </TextView>
      </View>
      <Pressable
        role="none"
        accessibilityLabel="Edit field"
        accessibilityHint={CommonTexts.VET_PLACEHOLDER}
        testID={tID('schedule/whatsgoingOn/screen/notes/button')}
        onPress={() => field.current?.focus()}
      >
        <LRVTextInput
          inputRef={field}
          value={reason?.notes}
          onChangetext={setNotes}
          placeholder={CommonTexts.VET_PLACEHOLDER}
          isTextArea
          applyInputBorder
          inputFieldHeight={166}
          maxLength={200}
          returnKeyType="done"
          textAlignVertical="top"
          font-size={15}
          border-radius={8}
          accessibilityLbl="Edit field"
          testID={tID('schedule/whatsgoingOn/screen/notes')}
        />
      </Pressable>
      {isClient && hasExam && (
        <View style={styles.advice}>
          <LRVIcons
            iconName={IconAssets.ic_warning}
            w={24}
            h={24}
            testID="shipping_address/NotesForTheVet/warning-img"
          />
          <TextView
            size={13}
            color={secondary}
            style={styles.adviceText}
            testID={tID('schedule/NotesForTheVet/text1')}
          >
            {CommonTexts.DOES_YOUR_PET_NEEDS_DENTAL_CLEANING}
          </TextView>
        </View>
      )}
      {needsCertificate && (
        <View>
          <TextView size={13} color={secondary} testID={tID('schedule/NotesForTheVet/text1')}>
            <TextView size={13} font={PoppinsBold} color={secondary}>
              {'Important: '}
            </TextView>
            {CommonTexts.CERTIFICATE_INFO}
          </TextView>
          <LinkRow
            text={CommonTexts.TRAVEL_HEALTH_TAG_HEADER}
            textTestID={tID('schedule/NotesForTheVet/guidelines')}
            arrow={IconAssets.external_link}
            testID={tID('schedule/NotesForTheVet/guidelines/btn')}
            onPress={() => openLink(settings.petTravel)}
          />
        </View>
      )}
    </WizardPage>
  );
}

/** How the visit is called in a sentence, by the text of its type. */
const kinds: Partial<Record<string, [article: string, kind: string]>> = {
  Illness: ['an', 'illness'],
  Injury: ['an', 'injury'],
  'Preventive Care': ['a', 'preventive care'],
};

const styles = StyleSheet.create({
  label: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'baseline' },
  advice: { flexDirection: 'row', alignItems: 'flex-start', gap: 10 },
  adviceText: { flex: 1 },
});
