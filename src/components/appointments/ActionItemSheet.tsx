/*
 * Opens a bottom sheet for one suggested visit, with its status, its due date and advice on which
 * hospital to call. The item itself is the switch: the parent sets it to open the sheet and clears
 * it in onClose. From here the user can call the hospital, go to the hospital finder or, if the
 * visit asks for both exams, book through onBook. The heading cuts the first " for " out of
 * RecommendationsCTA, so "Call to schedule dental cleaning for " loses its loose end.
 */
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { CardButton } from '@/components/core/CardButton';
import { Icon } from '@/components/core/Icon';
import { useOwnHospital } from '@/components/hospitals/useOwnHospital';
import { LRVBottomSheet } from '@/components/overlays/LRVBottomSheet';
import { TextView, TouchableView } from '@/foundation/primitives';
import { asksForBothExams } from '@/foundation/rules/actionItems';
import { formatDate, readDate } from '@/foundation/rules/dates';
import { HomeTexts } from '@/foundation/tables/texts/HomeTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { goTo } from '@/navigation';
import type { RecommendedAppointment } from '@/store/home/types';
import { CallHospital } from './CallHospital';
import { StatusLine } from './StatusLine';

interface ActionItemSheetProps {
  /** The suggested visit. The sheet is open while there is one. */
  item?: RecommendedAppointment;
  onClose: () => void;
  /** Books the part of the suggested visit that can be booked online. */
  onBook: (item: RecommendedAppointment) => void;
  /** What a screen reader adds to the way to another hospital. */
  finderHint: string;
}

/** A suggested visit that is booked by telephone. */
export const ActionItemSheet = ({ item, ...details }: ActionItemSheetProps) => (
  <LRVBottomSheet
    visible={Boolean(item)}
    backDrop={details.onClose}
    isShowHomeIndicator
    openDropSheetCallout={titleOf(item)}
    closeBtnAccessibilityLabel="Close button"
    closeBtnAccessibilityHint="Closes the Dropsheet."
  >
    {item && <Details item={item} {...details} />}
  </LRVBottomSheet>
);

/**
 * Mounted only while there is an item, which is why the item can be required here and needs no
 * check. It also means that the hospital hook does not run for a closed sheet.
 */
function Details({ item, onClose, onBook, finderHint }: Required<ActionItemSheetProps>) {
  // Without a hospital the call button is left out, but the advice and the finder stay.
  // isPreferred also picks the wording of the advice.
  const { hospital, isPreferred } = useOwnHospital();
  // Picks the icon by a case-sensitive piece of the text: "Schedule comprehensive exam for " holds
  // "comp" and gets the exam icon. Any other text, or none, falls to the dental icon.
  const isExam = item.RecommendationsCTA?.includes('comp');

  // In the booking box, the outer touchable and the button both call onBook. The outer one is not
  // an accessible element, so a screen reader reaches the button by itself. Neither press calls
  // onClose, so closing the sheet after a booking is left to the parent's onBook.
  return (
    <View style={styles.content}>
      <View style={styles.row}>
        <Icon
          source={isExam ? IconAssets.comprehensive : IconAssets.dental}
          size={24}
          accessible={false}
        />
        <TextView
          size={20}
          flex-s={1}
          font={Theme.fonts.GTWalsheimBold}
          color={text.secondary}
          accessibilityRole="header"
        >
          {titleOf(item)}
        </TextView>
      </View>
      <StatusLine {...item} isUrgent={item.StatusColor !== 'yellow'} />
      <TextView size={14} color={text.secondary}>
        {'Next due on '}
        <TextView size={14} font={Theme.fonts.PoppinsBold} color={text.secondary}>
          {formatDate(readDate(item.DueDate), 'shortDay') || 'Not specified'}
        </TextView>
      </TextView>
      <View style={styles.box}>
        <TextView size={15} color={text.secondary}>
          {adviceFor(item, isPreferred)}
        </TextView>
        {hospital && <CallHospital hospital={hospital} isPreferred={isPreferred} />}
        <CardButton
          type="buttonWithBlueIcon"
          title={HomeTexts.SEARCHSHOW}
          iconSrc={IconAssets.searchIcon}
          accessibilityHint={finderHint}
          testID={tID('shipping_address/address2')}
          onPress={() => {
            // The sheet stays open as long as the parent holds an item, so the parent is told to
            // let go of it before the screen changes.
            onClose();
            goTo('FindNearByLocation');
          }}
        />
      </View>
      {asksForBothExams(item) && (
        <TouchableView
          accessible={false}
          focusable={false}
          testID={tID('baner1')}
          style={styles.box}
          onPress={() => onBook(item)}
        >
          <TextView size={15} font={Theme.fonts.PoppinsMedium} color={text.secondary}>
            {`${HomeTexts.COMPREHENSIVE} ${item.Name}?`}
          </TextView>
          <CardButton
            type="buttonIconOrange"
            title="Make an appointment"
            iconSrc={IconAssets.closeCalnderRed}
            accessibilityHint="Tap to make an appointment."
            testID={tID('petDetails/VaccinationBottomSheet/makeappointment')}
            onPress={() => onBook(item)}
          />
        </TouchableView>
      )}
    </View>
  );
}

/** "Call to schedule dental cleaning": without the pet, whose name would follow. */
const titleOf = (item?: RecommendedAppointment) =>
  item?.RecommendationsCTA?.replace(' for ', '') ?? '';

function adviceFor(item: RecommendedAppointment, isPreferred: boolean) {
  // The parts are taken by position, so reordering SCHEDULEXAM changes the sentences. The second
  // and third serve visits that ask for both exams, the fourth the others.
  const [callYour, schedule, bothExams, scheduleFor] = HomeTexts.SCHEDULEXAM;
  // Ends in its own spaces, so the next part is joined on directly.
  const call = `${callYour} ${isPreferred ? 'preferred' : 'last visited'}  `;
  return asksForBothExams(item)
    ? `${call}${schedule} ${item.Name} ’s ${bothExams}.`
    : `${call}${scheduleFor} ${item.Name}`;
}

/**
 * Details and adviceFor stand above this line but run after the module has loaded, so they may use
 * text. The styles below read common at once, so this line has to stay ahead of them.
 */
const { common, text } = Theme.colors;

const styles = StyleSheet.create({
  content: { gap: 8, paddingTop: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  box: {
    gap: 12,
    marginTop: 8,
    padding: 12,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: common.skyBlue,
    backgroundColor: Theme.colors.background.veryLightBlue,
  },
});
