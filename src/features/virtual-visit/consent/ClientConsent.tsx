/*
 * Lets a client sign for one virtual visit with a state and initials, sends both and opens the
 * visit's landing page. The outer component reads the visit from the route and mounts a form of
 * its own for each id. While the form is open it asks the services for the visit's start and keeps
 * it in a ref, which is checked again at the moment of signing. A visit that can no longer take
 * place leads to the schedule; a failed consent shows a notice and asks for the start once more.
 * Answers read the store directly, as they arrive long after the render that sent them.
 */
import { useFocusEffect, useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Held } from '@/components/core/Held';
import { useFresh } from '@/components/core/useFresh';
import { useSend } from '@/components/core/useSend';
import { useForm } from '@/components/forms/useForm';
import { LRVTextInput } from '@/components/inputs/LRVTextInput';
import { LRVBottomSheet } from '@/components/overlays/LRVBottomSheet';
import { useSheet } from '@/components/overlays/useSheet';
import { ContinueButton } from '@/components/wizard/ContinueButton';
import { WizardPage } from '@/components/wizard/WizardPage';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TextView } from '@/foundation/primitives';
import { formatDate } from '@/foundation/rules/dates';
import { CLIENT_CONSENT_TEXTS } from '@/foundation/tables/texts/CLIENT_CONSENT_TEXTS';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { closePages, goTo, leaveToSchedule, useHeaderAction, type RouteParams } from '@/navigation';
import { store, useAppDispatch } from '@/store';
import { initGetAppointmentTimeByAppointmentID } from '@/store/appointments/requests';
import { initMeetingDetailByID } from '@/store/virtual-visit/requests';
import { isVisitRunning, setSelectedAppointmentID } from '@/store/virtual-visit/roomSlice';
import { leaveClosedRoom, mayEnter } from '../closedRoom';
import { showVisitFailure } from '../showVisitFailure';
import { clientConsentSchema } from './clientConsentSchema';
import { ConsentText } from './ConsentText';
import { StateDropDown } from './StateDropDown';
import { useOwnState } from './useOwnState';

const label = {
  size: 15,
  font: Theme.fonts.PoppinsSemiBold,
  color: Theme.colors.text.secondary,
};

/** Takes the client's consent before they enter the room of a virtual visit. */
export default function ClientConsent() {
  const { params } = useRoute<RouteProp<RouteParams, 'ClientConsent'>>();
  // A route without params gives an empty id. When the id changes, the key makes React mount a new
  // form, so initials, chosen state and known start do not pass from one visit to another.
  const appointmentId = params?.appointmentId ?? '';
  // Each visit has a consent of its own.
  return <Consent key={appointmentId} appointmentId={appointmentId} />;
}

function Consent({ appointmentId }: { appointmentId: string }) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const [state, chooseState] = useOwnState();
  const [isListOpen, setIsListOpen] = useState(false);
  const { sheet, openSheet, closeSheet } = useSheet<'consent'>();

  // The arrow leads to the schedule, whichever page opened the consent.
  useHeaderAction({
    left: {
      icon: IconAssets.ic_left_arrow_blue,
      goTo: leaveToSchedule,
      testId: tID('clientConsent/header/left-btn'),
      label: 'Back',
      hint: 'Tap here to navigate to your appointments',
    },
  });

  useEffect(() => {
    // Nobody is in two visits at once: while one runs, its page opens in place of the consent to another.
    if (isVisitRunning(store.getState())) {
      // This page is left first and the room opened afterwards, so going back from the room does
      // not end at this consent. The analytics event is skipped on this path, as the form is not
      // used.
      navigation.goBack();
      return goTo('VirtualVisitLandingScreen');
    }
    fireAnalyticEvent('VirtualVisit_ConsentformPage');
  }, [navigation]);

  // Runs at each focus and not just once, because another visit may have been selected in between.
  // The answer to a signature compares this id before it leads on.
  useFocusEffect(
    useCallback(
      () => void dispatch(setSelectedAppointmentID({ appointmentID: appointmentId })),
      [dispatch, appointmentId],
    ),
  );

  /** The visit's start, once the services have told it; a cancelled visit has none. */
  const start = useRef<{ time?: string }>(undefined);
  // An unset ref means that the start is not known yet, and then nobody is turned away. A ref
  // without a time means that there is none, and mayEnter refuses unless the store holds a consent
  // to this visit and the room is not deserted. With a start at 10:00 and no such consent, signing
  // at 11:30 is within the two hours and signing at 12:30 leaves.
  const mustLeave = () => !!start.current && !mayEnter(appointmentId, start.current.time);

  // Keeps its identity between renders, as useFresh gets it as an argument.
  const look = useCallback(() => {
    const onSuccess = (time?: string) => {
      start.current = { time };
      // The answer may arrive after the client has gone to another page, which must not be
      // replaced. The start is kept all the same, so a later signature is still checked against
      // it.
      if (!mayEnter(appointmentId, time) && navigation.isFocused()) leaveClosedRoom();
    };
    // No handler for a failure is given, so a failed question leaves the last known start in
    // force.
    dispatch(initGetAppointmentTimeByAppointmentID({ appointmentId, onSuccess, isQuiet: true }));
  }, [dispatch, navigation, appointmentId]);
  // Left open for hours, the page would lead into an empty room.
  useFresh(look);

  // Takes the initials from the form and the state from this render. The clock is checked before
  // anything is sent, as the form may have been open for a long time.
  const [isSending, sign] = useSend((end, IntialVal: string) => {
    if (mustLeave()) return end(leaveClosedRoom);
    /** A late answer leads on only if the client hasn't turned to another visit meanwhile. */
    const answer = (goOn: () => void) => () =>
      end(() => {
        // Read when the answer comes, since a value from the render would still be the one of the
        // press.
        const { SelectedAppointmentID } = store.getState().VISIT_ROOM_REDUCER;
        if (SelectedAppointmentID === appointmentId) goOn();
      });
    dispatch(
      initMeetingDetailByID({
        appointmentId,
        state,
        IntialVal,
        onSuccess: answer(() => {
          // Closes another visit's preview, so that going back from this one leads to its consent.
          closePages('VirtualVisitLandingScreen');
          goTo('VirtualVisitLandingScreen');
        }),
        onFailed: answer(() => {
          // The notice comes before the new question: if that finds the visit closed,
          // leaveClosedRoom hides the toast again.
          showVisitFailure();
          // The visit may have been cancelled meanwhile.
          look();
        }),
      }),
    );
  });

  const form = useForm({
    initialValues: { intialsVal: '' },
    schema: clientConsentSchema,
    onSubmit: ({ intialsVal }) => sign(intialsVal),
  });
  // The capitals are made while typing, so what the client sees is also what is checked and sent:
  // "mt" becomes "MT".
  const initials = form.field('intialsVal', (typed) => typed.toUpperCase());
  // The state is empty until it has been found or chosen, so valid initials alone do not enable
  // the button.
  const isReady = form.isValid && form.isTouched && state !== '';

  // The page stops scrolling while the list of states is open. Held encloses the fields, so they
  // cannot be changed while a consent is on its way; the button and the sheet stand outside it.
  return (
    <WizardPage
      scrollEnabled={!isListOpen}
      foot={
        <ContinueButton
          title={CLIENT_CONSENT_TEXTS.NEXT}
          enabled={isReady}
          isWaiting={isSending}
          accessibilityHint="Tap here to enter the virtual care room"
          testID={tID('clientconsent/nextbtn')}
          onPress={form.submit}
        />
      }
    >
      <Held style={styles.fields}>
        <View style={styles.field}>
          <TextView {...label} testID={tID('client-consent/location-txt')}>
            {CLIENT_CONSENT_TEXTS.LOCATION}
          </TextView>
          <StateDropDown
            state={state}
            onChoose={chooseState}
            isOpen={isListOpen}
            onToggle={setIsListOpen}
          />
        </View>

        <TextView size={15} color={Theme.colors.text.secondary} style={styles.terms}>
          {`${CLIENT_CONSENT_TEXTS.TERMS_AND_CONDITION_TEXT} `}
          <TextView
            size={15}
            font={Theme.fonts.PoppinsSemiBold}
            color={Theme.colors.text.deepOrange}
            text-dl="underline"
            accessibilityRole="button"
            accessibilityHint="Tap to read the consent"
            testID={tID('client-consent/pdf/download-link')}
            onPress={() => openSheet('consent')}
          >
            {CLIENT_CONSENT_TEXTS.VIRTUAL_VISIT_LINK_TEXT}
          </TextView>
        </TextView>

        <View style={styles.signature}>
          <LRVTextInput
            {...initials}
            label={CLIENT_CONSENT_TEXTS.INTIAL_LABEL}
            onFocus={() => {
              // Closing the list also lets the page scroll again, which scrollEnabled ties to the
              // same flag. The touch that follows is one of the conditions of the Next button.
              setIsListOpen(false);
              form.touch('intialsVal');
            }}
            errorMessage=""
            isInvalid={initials.value !== '' && !form.isValid}
            autoCapitalize="characters"
            maxLength={2}
            returnKeyType="done"
            accessibilityHintText="Enter your initials to sign the consent"
            testID={tID('client-consent/intials-val')}
            w={67}
          />
          <TextView
            size={15}
            color={Theme.colors.text.secondary}
            style={styles.date}
            testID={tID('client-consent/date-txt')}
          >
            {`${CLIENT_CONSENT_TEXTS.DATE_LABEL}: ${formatDate(new Date(), 'shortDay')}`}
          </TextView>
        </View>
      </Held>

      <LRVBottomSheet
        visible={sheet === 'consent'}
        hasOwnScroll
        isShowHomeIndicator
        openDropSheetCallout={CLIENT_CONSENT_TEXTS.VIRTUAL_VISIT_LINK_TEXT}
        closeBtnAccessibilityLabel="Close"
        closeBtnAccessibilityHint="Tap to close the consent"
        backDrop={closeSheet}
      >
        <ConsentText onClose={closeSheet} />
      </LRVBottomSheet>
    </WizardPage>
  );
}

/**
 * The date is aligned to the lower end of the input beside it, and its margin lifts it by 16
 * points from there.
 */
const styles = StyleSheet.create({
  fields: { gap: 12 },
  field: { gap: 8 },
  terms: { marginVertical: 8 },
  signature: { flexDirection: 'row', alignItems: 'flex-end', gap: 20 },
  date: { marginBottom: 16 },
});
