import {
  useIsFocused,
  useNavigation,
  usePreventRemove,
  useRoute,
  type RouteProp,
} from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { useLowerEdge } from '@/components/containers/useLowerEdge';
import { Title } from '@/components/core/Title';
import { EmergencySheet } from '@/components/emergency/EmergencySheet';
import { openEmergency } from '@/components/emergency/openEmergency';
import { useSheet } from '@/components/overlays/useSheet';
import { SquareTile } from '@/components/pets/SquareTile';
import { ExitQuestion } from '@/components/wizard/ExitQuestion';
import { forgetPetDraft, isPetTold } from '@/components/wizard/petDraft';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { ContainerView, ImageView, TextView, TouchableView } from '@/foundation/primitives';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { wizardProgress } from '@/foundation/tables/wizardProgress';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { closePages, goTo, leaveTo, useHeaderAction, type RouteParams } from '@/navigation';
import { ask } from '@/platform/alert';
import { useTrace } from '@/platform/performance';
import { useAppDispatch, useAppSelector } from '@/store';
import { hasChoices } from '@/store/booking/hasChoices';
import { initSetBreedsAndSpecies, initSetVisitTypes } from '@/store/scheduling/requests';
import { setCurrentLocation, startBooking } from '@/store/scheduling/slice';
import { newClientNotice } from './newClientNotice';

/** Asks whether a visitor is a client already: the first step of a guest's booking and of signing up. */
export default function HaveWeMet() {
  const dispatch = useAppDispatch();
  const { params } = useRoute<RouteProp<RouteParams, 'HaveWeMet'>>();
  const { sheet, openSheet, closeSheet, afterSheet } = useSheet<'exit' | 'emergency'>();
  const paddingBottom = useLowerEdge();
  const isSigningUp = !!params?.referer;

  useTrace('MakeAppointmentGuest.HaveWeMet');
  // What the guest tells about the pet is kept until this first step is left.
  useEffect(() => forgetPetDraft, []);
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  // Once a time or a note exists, the page about the pet has asked before it was left.
  const wasAsked = useAppSelector(hasChoices);
  usePreventRemove(isFocused && isPetTold() && !wasAsked, ({ data: { action } }) => {
    if (['GO_BACK', 'POP'].includes(action.type)) openSheet('exit');
    else navigation.dispatch(action);
  });

  useHeaderAction(
    {
      left: {
        icon: IconAssets.back,
        goTo: 'back',
        testId: tID('schedule/havewemet/header/left'),
        label: 'Back',
        hint: 'Tap to go to previous screen',
      },
      right: {
        icon: IconAssets.close,
        goTo: () => openSheet('exit'),
        testId: tID('schedule/havewemet/header/right'),
        label: 'Close',
        hint: 'Tap to close the screen',
      },
    },
    wizardProgress('HaveWeMet'),
  );

  const yes = () => {
    fireAnalyticEvent('Guest_Appt_Havewemet_Yes');
    if (isSigningUp) goTo('SignUpForMyLorvane');
    else leaveTo('Login');
  };

  const no = () => {
    fireAnalyticEvent('guest_appt_havewemet_step1');
    fireAnalyticEvent('Guest_Appt_Havewemet_No');
    if (isSigningUp) return inviteNewClient();
    dispatch(initSetBreedsAndSpecies({ isQuiet: true }));
    const VISIT_HOSPITAL = params?.hospital ?? null;
    // The search begins around the device, unless the hospital was found elsewhere.
    if (!VISIT_HOSPITAL) dispatch(setCurrentLocation(null));
    dispatch(startBooking({ VISIT_HOSPITAL }));
    dispatch(initSetVisitTypes({ isUserLoggedIn: false, isQuiet: true }));
    goTo('GuestTellAboutPet');
  };

  return (
    <View style={[styles.screen, { paddingBottom }]}>
      <View style={styles.question}>
        <Title line-h={30} align="center" testID={tID('schedule/havemet/text')}>
          {CommonTexts.HAVE_WE_MET}
        </Title>
        <View style={styles.answers}>
          <SquareTile
            title={CommonTexts.YES}
            icon={IconAssets.yesIcon}
            accessibilityHint="Tap to confirm and navigate back to Login"
            testID={tID('schedule/havewemet/yes')}
            iconTestID={tID('schedule/havewemet/yes-img')}
            onPress={yes}
          />
          <SquareTile
            title={CommonTexts.NO}
            icon={IconAssets.noIcon}
            accessibilityHint="Tap to continue"
            testID={tID('schedule/havewemet/no')}
            iconTestID={tID('schedule/havewemet/no-img')}
            onPress={no}
          />
        </View>
      </View>
      <TouchableView
        flex-d="row"
        flex-ai="center"
        style={styles.emergency}
        accessibilityRole="button"
        accessibilityLabel={CommonTexts.EMERGENCYHELP}
        accessibilityHint="Tap to open the emergency dropsheet"
        testID={tID('schedule/havewemet/emergencyHelp')}
        onPress={() => openEmergency(() => openSheet('emergency'))}
      >
        <ContainerView margin-r={8}>
          <ImageView
            source={IconAssets.settingIcon}
            w={24}
            h={24}
            resizeMode="contain"
            accessibilityLabel="emergency Logo"
            accessibilityHint="Icons of emergency"
            testID={tID('guest/emergency-img')}
          />
        </ContainerView>
        <TextView size={15} font={Theme.fonts.PoppinsSemiBold} color={Theme.colors.text.newBlue}>
          {CommonTexts.EMERGENCYHELP}
        </TextView>
      </TouchableView>
      <ExitQuestion
        status={sheet === 'exit'}
        onClose={closeSheet}
        onClickable={() => {
          closeSheet();
          afterSheet(() => closePages('HaveWeMet'));
        }}
      />
      <EmergencySheet host="HaveWeMet" visible={sheet === 'emergency'} onClose={closeSheet} />
    </View>
  );
}

function inviteNewClient() {
  ask({
    title: CommonTexts.NO_IM_NEW,
    message: newClientNotice.message,
    buttons: [
      {
        text: newClientNotice.findHospital,
        onPress: () => goTo('FindNearByLocation', { navigateTo: 'back' }),
      },
      { text: CommonTexts.OKAY, style: 'cancel' },
    ],
  });
}

const styles = StyleSheet.create({
  screen: { flex: 1, paddingHorizontal: 20 },
  question: { flex: 1, justifyContent: 'center', gap: 32 },
  answers: { flexDirection: 'row', justifyContent: 'center', gap: 12 },
  emergency: { alignSelf: 'center', minHeight: 44 },
});
