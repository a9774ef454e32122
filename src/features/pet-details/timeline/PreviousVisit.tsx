/*
 * Draws one row of a pet's timeline: a logo with a line down to the next row, and beside it a card
 * with the visit's time, day, reason, hospital and counts. The row holds no state; the list above
 * it passes the visit, its place and what to do when it is opened. The counts are worked out from
 * the visit's lists, and a list that is missing or empty leaves no trace on the card.
 */
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { IconButton } from '@/components/core/IconButton';
import { TextView } from '@/foundation/primitives';
import { clockText, formatDate, readDate } from '@/foundation/rules/dates';
import { MY_PET_TEXTS as texts } from '@/foundation/tables/texts/MY_PET_TEXTS';
import { cardFrame } from '@/foundation/theme/cardFrame';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { RecentVisit } from '@/store/visits/types';

interface PreviousVisitProps {
  visit: RecentVisit;
  /** The place in the list, from 0. */
  index: number;
  /**
   * Leaves out the line under the logo, as no further visit follows that it could lead to.
   */
  isLast: boolean;
  onOpen: () => void;
}

/** A visit on the pet's timeline: when, why and where it was, and how much the pet got. */
export function PreviousVisit({ visit, index, isLast, onOpen }: PreviousVisitProps) {
  // The time is read from VisitDateIso and the day from VisitDate. For example,
  // '2024-03-05T16:00:00' shows as '4 p.m.', and '03/05/2024' as 'March 5, 2024'.
  const { VisitDate, VisitDateIso, AppointmentReasonText, Location } = visit;
  // Puts the index at the end, which keeps the ids of different rows apart: 'time-txt' in the
  // second row becomes `ViewTimeLine/screen/time-txt/1`, before tID. The counts get this function
  // too, so their ids follow the same pattern.
  const idOf = (name: string) => tID(`ViewTimeLine/screen/${name}/${index}`);

  return (
    <View style={styles.visit}>
      <View style={styles.timeline}>
        <Icon source={IconAssets.timeline_lorvaneLogo} size={32} accessible={false} />
        {!isLast && <View style={styles.line} />}
      </View>
      <View style={styles.card}>
        <View style={styles.texts}>
          <TextView {...strong} color={text.stongTextOrange} testID={idOf('time-txt')}>
            {clockText(readDate(VisitDateIso) ?? '')}
          </TextView>
          <TextView {...strong} testID={idOf('date-txt')}>
            {formatDate(readDate(VisitDate), 'longDay')}
          </TextView>
          <TextView {...plain} testID={idOf('testType-txt')}>
            {AppointmentReasonText}
          </TextView>
          <TextView {...plain} testID={idOf('hospitalName-txt')}>
            {Location?.HospitalName}
          </TextView>
          <Counts visit={visit} idOf={idOf} />
        </View>
        <IconButton
          icon={IconAssets.ic_dropdown_right}
          size={20}
          accessibilityLabel={VisitDate}
          accessibilityHint={`Tap here to view ${VisitDate} visit details`}
          testID={idOf('petTimeLineCard/petTimeLineCard-btn')}
          onPress={onOpen}
        />
      </View>
    </View>
  );
}

interface CountsProps {
  visit: RecentVisit;
  idOf: (name: string) => string;
}

function Counts({ visit: { MedicationInvoiceList, VaccineList, LabList }, idOf }: CountsProps) {
  // Needed as a plain number to choose the word: 1 gives '1 Vaccine', 2 gives '2 Vaccines'. The
  // other two words don't change with the count, so a single lab result reads '1 Labs'.
  const vaccines = VaccineList?.length ?? 0;
  return (
    <View style={styles.counts}>
      <Count
        icon={IconAssets.ic_Pill}
        count={MedicationInvoiceList?.length}
        word={texts.MED}
        testID={idOf('petTimeLineCard/med-txt')}
      />
      <Count
        icon={IconAssets.ic_Syringe}
        count={vaccines}
        word={vaccines === 1 ? texts.VACCINE : `${texts.VACCINE}s`}
        testID={idOf('petTimeLineCard/vacine-txt')}
      />
      <Count
        icon={IconAssets.ic_Labs}
        count={LabList?.length}
        word={texts.LABS}
        testID={idOf('petTimeLineCard/labs-txt')}
      />
    </View>
  );
}

interface CountProps {
  icon: ImageSourcePropType;
  count: number | undefined;
  word: string;
  testID: string;
}

function Count({ icon, count, word, testID }: CountProps) {
  // Covers a missing list as well as an empty one. Returning `count` itself would hand React
  // Native a bare 0 outside of a text, which it can't draw.
  if (!count) return null;
  return (
    <View style={styles.count}>
      <Icon source={icon} size={16} accessible={false} />
      <TextView size={13} color={text.secondary} testID={testID}>
        {`${count} ${word}`}
      </TextView>
    </View>
  );
}

const { common, text } = Theme.colors;
/**
 * Spread before the other props, so a `color` written after it wins, as the time does with its
 * orange.
 */
const strong = { size: 15, font: Theme.fonts.PoppinsBold, color: text.secondary } as const;
/**
 * Keeps the reason and the hospital's name to one line each; longer ones end in an ellipsis.
 */
const plain = {
  size: 14,
  color: text.darkGray,
  numberOfLines: 1,
  ellipsizeMode: 'tail',
} as const;

/**
 * The row stretches its logo column to the card's full height, and `flex: 1` lets the line fill
 * what the logo leaves. The space between visits is the card's own bottom margin rather than a gap
 * in the list, so the line runs on through it towards the next logo. `minWidth: 0` lets the texts
 * shrink instead of pushing the button out of the card.
 */
const styles = StyleSheet.create({
  visit: { flexDirection: 'row', gap: 12 },
  timeline: { alignItems: 'center', gap: 6 },
  line: { flex: 1, width: 3, marginBottom: 6, backgroundColor: common.horizontalGray },
  card: {
    ...cardFrame,
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: 12,
    padding: 12,
    paddingRight: 0,
  },
  texts: { flex: 1, minWidth: 0, gap: 2 },
  counts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 14, rowGap: 4, marginTop: 4 },
  count: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
