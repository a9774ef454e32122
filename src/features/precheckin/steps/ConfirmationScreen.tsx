/*
 * Confirms the saved check-in: it thanks the client with the time of the visit, offers a call to
 * the hospital and leads back to the schedule. All it shows comes from the appointment in the
 * route's params, and a part whose value is missing is left out. Beside that, the push sync
 * reports whether notifications are allowed, and a refusal opens a sheet over the page after a
 * short delay.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { LottieAnimations } from '@/components/assets/LottieAnimations';
import { PageColumn } from '@/components/containers/PageColumn';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { Icon } from '@/components/core/Icon';
import { LottiePlayer } from '@/components/core/LottiePlayer';
import { usePushSync } from '@/components/core/usePushSync';
import { LRVModel } from '@/components/overlays/LRVModel';
import { useSheet } from '@/components/overlays/useSheet';
import { ContinueButton } from '@/components/wizard/ContinueButton';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TextView, TouchableView } from '@/foundation/primitives';
import { clockText, formatDate, readUtcDate, utcClock } from '@/foundation/rules/dates';
import { formatPhoneNumber } from '@/foundation/rules/phone';
import { PrecheckinTexts } from '@/foundation/tables/texts/PrecheckinTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { leaveToSchedule, type RouteParams } from '@/navigation';
import { openLink } from '@/platform/links';
import { useTrace } from '@/platform/performance';
import PopUpMessage from './PopUpMessage';

/** So many milliseconds later, when the client has seen the confirmation, the page asks for notifications. */
const ASKS_AFTER = 500;

/** The check-in is saved: when the visit is, and whom to ask about it. */
export default function ConfirmationScreen() {
  // `params.key` is the appointment that the save handed over when it replaced the steps.
  const { params } = useRoute<RouteProp<RouteParams, 'ConfirmationScreen'>>();
  // The empty object keeps the destructuring from throwing when there are no params. The page then
  // still has its animation, its tick and the button to the schedule.
  const { pet, appointmentTime, hospitalPhoneNumber } = params?.key ?? {};
  // Holds the name of the open sheet. Closing it by the popup or by the system's request goes
  // through the same `closeSheet`, so it can be opened again later.
  const { sheet, openSheet, closeSheet } = useSheet<'notifications'>();

  useTrace('ConfirmationScreen');
  // Once per mount; opening or closing the sheet draws the page again but doesn't count as another
  // visit.
  useEffect(() => void fireAnalyticEvent('Pre_check_Complete_Screen'), []);
  // The callback can run more than once: each return to the app without the permission asks again.
  // When notifications are allowed, nothing is opened.
  usePushSync((isAllowed) => {
    if (!isAllowed) setTimeout(() => openSheet('notifications'), ASKS_AFTER);
  });

  // The time is the hospital's clock, read as UTC and turned by `utcClock` for the formatters, so
  // that the phone's own zone doesn't shift it: "2024-03-05T14:00:00" is told as 2 p.m. Leaving
  // out either of the two helpers could move the hour or even the day. Without a usable time,
  // `start` is empty and the sentence of thanks isn't drawn.
  const start = readUtcDate(appointmentTime);

  // The call button needs a phone number, which is formatted before it goes into the link: "(916)
  // 555-0100" opens "tel:916-555-0100". The sheet stands beside the column, not in it, so it takes
  // no part in the column's gaps.
  return (
    <ScrollContainerView style={styles.screen}>
      <PageColumn style={styles.page}>
        <View style={styles.thanks}>
          <LottiePlayer
            source={LottieAnimations.pet_added_success_lottie}
            speed={0.6}
            style={styles.pets}
          />
          <Icon
            source={IconAssets.tickIcon}
            size={40}
            accessibilityLabel="pre-check complete image"
            accessibilityHint="This is the progress done image showing for pre-check complete"
            testID={tID('pre-check/complete/progress_done_img')}
          />
          {start && (
            <TextView
              size={20}
              align="center"
              font={Theme.fonts.PoppinsSemiBold}
              color={Theme.colors.text.secondary}
              testID={tID('pre-check/complete/title')}
            >
              {thanksFor(pet?.name ?? 'Your pet', utcClock(start))}
            </TextView>
          )}
        </View>

        {!!hospitalPhoneNumber && (
          <TouchableView
            accessibilityRole="button"
            accessibilityLabel={PrecheckinTexts.TAP_HERE}
            accessibilityHint={PrecheckinTexts.TAP_HERE_HINT}
            testID={tID('pre-check/complete/call_action')}
            style={styles.call}
            onPress={() => openLink(`tel:${formatPhoneNumber(hospitalPhoneNumber)}`)}
          >
            <TextView
              size={15}
              font={Theme.fonts.PoppinsSemiBold}
              color={Theme.colors.text.stongTextOrange}
              testID={tID('pre-check/complete/call_now')}
            >
              {PrecheckinTexts.CALL_NOW}
            </TextView>
            <Icon
              source={IconAssets.ic_call}
              size={20}
              accessibilityLabel={PrecheckinTexts.CALL_NOW_ICON}
              accessibilityHint={PrecheckinTexts.CALL_NOW_ICON_HINT}
              testID={tID('pre-check/complete/ic_call')}
            />
          </TouchableView>
        )}
        <ContinueButton
          title={PrecheckinTexts.GOT_IT}
          accessibilityHint="Tap to see your appointments"
          testID={tID('pre-check/complete/GotIt')}
          onPress={leaveToSchedule}
        />
      </PageColumn>

      <LRVModel
        visible={sheet === 'notifications'}
        transparent
        aria-label={PrecheckinTexts.POPUPMESSAGE}
        testID={tID('pre-check/complete/modal')}
        onRequestClose={closeSheet}
        content={<PopUpMessage onCloseModal={closeSheet} />}
      />
    </ScrollContainerView>
  );
}

/** "… on Tuesday, Mar 5, 2024, at 2 p.m." */
const thanksFor = (pet: string, start: Date) =>
  `Thank you! ${pet} is ready for their appointment on ${formatDate(start, 'weekdayAndDate')}, ` +
  `at ${clockText(start)} \n\n See you both soon!`;

/**
 * Only `thanks` grows within the page, so it takes the height that is left and centres its
 * content, while the call and the last button stay below it. `call` is centred by itself, which
 * keeps its touch area as wide as its content, and at least 44 high.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: Theme.colors.background.secondary },
  page: { flexGrow: 1, gap: 12 },
  thanks: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  pets: { width: 150, height: 150 },
  call: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 8,
  },
});
