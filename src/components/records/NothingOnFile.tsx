/*
 * Tells that a pet has no records and offers two ways to ask for them: a phone number to call and
 * a link to the live chat. The same message serves a whole page and the inside of a card, and two
 * flags decide on the headline's look and on what follows the message: the appointment card, a
 * picture or nothing. The sentence is cut into several texts so that number and link can be
 * pressed by themselves, while the headline's label speaks it as a whole.
 */
import { StyleSheet, View } from 'react-native';
import { ImageAssets } from '@/components/assets';
import { PhoneLink } from '@/components/core/PhoneLink';
import { Title } from '@/components/core/Title';
import { ImageView, TextView, TouchableView } from '@/foundation/primitives';
import { recordConstants as texts } from '@/foundation/tables/texts/recordConstants';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { openLink } from '@/platform/links';

interface NothingOnFileProps {
  /** Within a card: a smaller headline, and no picture. */
  isOnCard?: boolean;
  /**
   * Goes before the picture, and counts even with `isOnCard`. The picture appears only when both
   * flags are off; with `isOnCard` alone nothing follows the message.
   */
  showApptCard?: boolean;
  /** Makes the appointment that the card speaks of. */
  onPress?: () => void;
}

/** Stands where a pet has no records, and tells whom to ask for them. */
export const NothingOnFile = ({ isOnCard, showApptCard, onPress }: NothingOnFileProps) => (
  <View style={styles.message}>
    <Title
      {...(isOnCard && cardTitle)}
      accessibilityLabel={`${texts.NOTHIN_ON_FILE}. ${texts.IS_THIS_ERROR} ${texts.CONTACT_US} ${texts.SUPPORT_NUMBER} ${texts.OR} ${texts.CHAT_LIVE_NOW}.`}
      testID={tID('records-nothing-on-file-txt')}
    >
      {texts.NOTHIN_ON_FILE}
    </Title>
    <TextView size={15} testID={tID('records-no-content-message-txt')}>
      {texts.IS_THIS_ERROR}
    </TextView>
    <View style={styles.line}>
      <TextView size={15} testID={tID('records-no-content-message-txt')}>
        {`${texts.CONTACT_US} `}
      </TextView>
      <PhoneLink
        number={texts.SUPPORT_NUMBER}
        dialsDigits
        color={ORANGE}
        accessibilityLabel={`${texts.SUPPORT_NUMBER}.Tap to call`}
        testID={tID('records-no-content-dialer-cta')}
      />
      <TextView size={15} testID={tID('records-no-content-or-txt')}>
        {` ${texts.OR}`}
      </TextView>
    </View>
    <View style={styles.line}>
      <TextView
        size={15}
        font={Theme.fonts.PoppinsSemiBold}
        color={ORANGE}
        text-dl="underline"
        accessibilityRole="link"
        accessibilityLabel={`${texts.CHAT_LIVE_NOW}. Tap to navigate to Live chats`}
        onPress={() => openLink(texts.CHAT_LIVE_NOW_URL)}
        testID={tID('records-no-content-chat-live-cta')}
      >
        {texts.CHAT_LIVE_NOW}
      </TextView>
      <TextView size={15} testID={tID('records-no-content-or-txt-dot')}>
        .
      </TextView>
    </View>
    {showApptCard && <AppointmentCard onPress={onPress} />}
    {!showApptCard && !isOnCard && (
      <ImageView
        source={ImageAssets.no_appt}
        accessible={false}
        resizeMode="contain"
        style={styles.scene}
      />
    )}
  </View>
);

/**
 * Spread over the headline only with `isOnCard`. Otherwise the spread of false or undefined adds
 * no props, and `Title` keeps its own look.
 */
const cardTitle = {
  size: 17,
  font: Theme.fonts.PoppinsSemiBold,
  color: Theme.colors.text.secondary,
};

/**
 * Both texts are used twice, on the card and joined into its label, so a change here reaches the
 * screen reader as well.
 */
const NEED = 'Need an appointment?';
const NO_APPOINTMENT =
  'You don’t have any upcoming appointments, but you can easily schedule one now.';

/**
 * The whole card is one button. The pill only looks like one: it has no handler, so a press on it
 * counts as a press on the card. `onPress` is optional, and without it a press leads nowhere.
 */
const AppointmentCard = ({ onPress }: Pick<NothingOnFileProps, 'onPress'>) => (
  <TouchableView
    accessibilityRole="button"
    accessibilityLabel={`${NEED} ${NO_APPOINTMENT}`}
    accessibilityHint="Tap to make an appointment"
    onPress={onPress}
    testID={tID('MySchedules/screen/makeanappointment-btn')}
    style={styles.card}
  >
    <ImageView
      source={ImageAssets.no_appt}
      accessible={false}
      resizeMode="contain"
      testID={tID('MySchedules/screen/noAppointments-img')}
      style={styles.picture}
    />
    <View style={styles.texts}>
      <TextView size={17} font={Theme.fonts.PoppinsBold} color={Theme.colors.text.secondary}>
        {NEED}
      </TextView>
      <TextView size={14} color={Theme.colors.text.secondary}>
        {NO_APPOINTMENT}
      </TextView>
      <View style={styles.pill}>
        <TextView size={13} font={Theme.fonts.PoppinsSemiBold} color={Theme.colors.text.white}>
          Make an appointment
        </TextView>
      </View>
    </View>
  </TouchableView>
);

/**
 * Read by the components above only while they draw, when the module has already run to its end;
 * using it in a constant further up would throw.
 */
const ORANGE = Theme.colors.text.stongTextOrange;

/**
 * The lines wrap, so the number or the link moves down when a row is too narrow. On the
 * appointment card the picture has a fixed width and the texts take the rest: a card 320 wide
 * leaves 320 - 32 - 90 - 12 = 186 for them, after padding, picture and gap.
 */
const styles = StyleSheet.create({
  message: { gap: 4 },
  line: { flexDirection: 'row', flexWrap: 'wrap' },
  scene: { width: 180, height: 180, flexGrow: 0, alignSelf: 'center', marginTop: 28 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 20,
    padding: 16,
    borderRadius: 16,
    backgroundColor: Theme.colors.common.shadowOrange,
  },
  picture: { width: 90, height: 90, flexGrow: 0 },
  texts: { flex: 1, gap: 6 },
  pill: {
    alignSelf: 'flex-start',
    paddingVertical: 6,
    paddingHorizontal: 14,
    borderRadius: 16,
    backgroundColor: Theme.colors.background.deepOrange,
  },
});
