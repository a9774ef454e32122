import { StyleSheet, View } from 'react-native';
import { SectionTitle } from '@/components/core/SectionTitle';
import { TextView } from '@/foundation/primitives';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { HospitalRecord } from '@/store/hospitals/types';
import { openingHours } from './openingHours';
import { spokenHours } from './spokenHours';

/** When a hospital is open, day by day. */
export const HoursTable = ({ hospital }: { hospital: HospitalRecord }) => (
  <View style={styles.table}>
    <SectionTitle style={styles.heading}>{CommonTexts.HOURS_OF_OPERATION}</SectionTitle>
    {CommonTexts.DAYS_NAME.map((day, row) => {
      const hours = openingHours(hospital, day);
      const look = hours ? looks.open : looks.closed;
      return (
        <View
          key={day}
          accessible
          accessibilityLabel={spokenHours(day, hours ?? 'closed')}
          accessibilityHint={hours ?? 'closed'}
          style={[styles.row, row % 2 === 0 && styles.band, !hours && styles.closed]}
        >
          <TextView size={15} font={look.dayFont} color={look.dayColor}>
            {day}
          </TextView>
          <TextView
            size={15}
            font={look.hoursFont}
            color={look.hoursColor}
            testID={tID(`schedule/whenandwhere/hospitaldetails/${day}-txt`)}
          >
            {hours ?? 'Closed'}
          </TextView>
        </View>
      );
    })}
  </View>
);

const { PoppinsBold, PoppinsMedium, PoppinsRegular } = Theme.fonts;
const { darkRed, newBlue, secondary } = Theme.colors.text;

const looks = {
  open: {
    dayFont: PoppinsMedium,
    dayColor: newBlue,
    hoursFont: PoppinsRegular,
    hoursColor: secondary,
  },
  closed: {
    dayFont: PoppinsBold,
    dayColor: darkRed,
    hoursFont: PoppinsBold,
    hoursColor: darkRed,
  },
};

const styles = StyleSheet.create({
  table: { borderTopWidth: 1, borderColor: Theme.colors.common.horizontalGray, paddingTop: 16 },
  heading: { marginBottom: 8 },
  row: {
    minHeight: 40,
    paddingHorizontal: 14,
    paddingVertical: 6,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'space-between',
    borderRadius: 12,
  },
  band: { backgroundColor: Theme.colors.common.shadowBlue },
  closed: { backgroundColor: Theme.colors.background.shadedRed },
});
