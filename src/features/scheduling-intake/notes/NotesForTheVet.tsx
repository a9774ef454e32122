import { useRoute, type RouteProp } from '@react-navigation/native';
import { View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { ContinueButton } from '@/components/wizard/ContinueButton';
import { LinkRow } from '@/components/wizard/LinkRow';
import { WizardHeader } from '@/components/wizard/WizardHeader';
import { WizardPage } from '@/components/wizard/WizardPage';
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
import { setNearestHospitals } from '@/store/scheduling/slice';
import { DentalAdvice } from './DentalAdvice';
import { NotesField } from './NotesField';

const { PoppinsBold } = Theme.fonts;
const { secondary } = Theme.colors.text;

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
  const hasPosition = useAppSelector((state) => state.SCHEDULE_REDUCER.VISIT_PLACE !== null);
  const needsCertificate = useAppSelector(
    (state) => state.SCHEDULE_REDUCER.HEALTH_CERTIFICATE_CHECKED,
  );

  const proceed = () => {
    fireAnalyticEvent(isClient ? 'client_appt_notesforvet_step5' : 'Guest_Appt_Notesforvet');
    // Without a position no search fills the list: it counts as loaded, and holds no hospital.
    if (!hasPosition) dispatch(setNearestHospitals({ NEAREST_HOSPITALS: [] }));
    goTo('ChoseLocations');
  };

  const [article, kind] = kinds[visitType] ?? ['a', 'new patient'];

  return (
    <WizardPage
      title={`${petName}'s appointment`}
      titleTestID={tID('schedule/NotesForTheVet')}
      isFootFixed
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
        step="NotesForTheVet"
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
      <NotesField maxLength={200} testID={tID('schedule/whatsgoingOn/screen/notes')} />
      {isClient && hasExam && <DentalAdvice testID={tID('schedule/NotesForTheVet/text1')} />}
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
