/*
 * Groups a pet's weight readings by the year they were recorded and draws one YearSection for each
 * year, with a row for each reading. Grouping and rows read the same RecordedDate through readDate
 * and formatDate, once for the year and once for the day. No state is kept: the groups are built
 * anew from the readings at each render.
 */
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { YearSection } from '@/components/timeline/YearSection';
import { TextView } from '@/foundation/primitives';
import { formatDate, readDate } from '@/foundation/rules/dates';
import { Theme } from '@/foundation/theme/Theme';
import type { WeightReading } from '@/store/records/types';

const ID = 'pet/weight';

/** Every weight that was taken, by year. They come newest first. */
export function WeightYears({ readings }: { readings: readonly WeightReading[] }) {
  const years = byYear(readings);

  return (
    <View style={styles.years}>
      {years.map(([year, ofYear], index) => (
        <YearSection
          key={year}
          year={year}
          index={index}
          isFirstItem={index === 0}
          isLastItem={index === years.length - 1}
          testID={ID}
        >
          {ofYear.map((reading, row) => (
            <Reading key={row} {...reading} />
          ))}
        </YearSection>
      ))}
    </View>
  );
}

/**
 * Only the years are sorted here. Within a year the readings keep the order they came in, so the
 * list has to arrive newest first.
 */
function byYear(readings: readonly WeightReading[]) {
  const years = new Map<string, WeightReading[]>();
  for (const reading of readings) {
    // A reading for which formatDate gives no year goes under "Undated", so that its weight is
    // still shown.
    const year = formatDate(readDate(reading.RecordedDate), 'year') || 'Undated';
    if (!years.has(year)) years.set(year, []);
    years.get(year)!.push(reading);
  }
  // Number('Undated') is NaN, which || 0 turns into 0, so undated readings come last: 2024, 2023,
  // Undated. A plain subtraction would give NaN, which sort takes as equal, and the group could
  // stay anywhere.
  return [...years].sort(([one], [other]) => (Number(other) || 0) - (Number(one) || 0));
}

function Reading({ Weight, RecordedDate }: WeightReading) {
  const day = formatDate(readDate(RecordedDate), 'shortDay');

  return (
    <View
      accessible
      accessibilityLabel={`${Weight}, lbs as on`}
      accessibilityHint={day}
      style={styles.reading}
    >
      <Icon
        source={IconAssets.ic_timeFolderIcon}
        size={24}
        accessible={false}
        testID={`${ID}/image/${Weight}`}
      />
      <TextView size={16} flex-g={1} font={Theme.fonts.PoppinsBold} color={text.secondary}>
        {Weight}
        <TextView size={13} color={text.darkGray}>
          {' lbs'}
        </TextView>
      </TextView>
      <TextView size={15} color={text.darkGray}>
        {day}
      </TextView>
    </View>
  );
}

const { text, common } = Theme.colors;

const styles = StyleSheet.create({
  years: { borderTopWidth: 1, borderColor: common.horizontalGray },
  reading: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderTopWidth: 1,
    borderColor: common.horizontalGray,
  },
});
