/*
 * Shows the saved preventive care in two groups, vaccines first and everything else under parasite
 * control. Filtering keeps the order in which the items come in, so sorting is left to the caller.
 * Each group stands there even when empty, with a line that says so, and leaves the drawing of an
 * item to `PreventiveView`.
 */
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { TextView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { SummaryAnswer } from '@/store/appointments/checkinTypes';
import { NoSelectionView } from './NoSelectionView';
import { PreventiveView } from './PreventiveView';

/**
 * Decides both the group of an item and the field its name comes from. An item of another
 * category, such as "Diet", therefore lands under parasite control and is named by
 * `parasiteControlName`.
 */
const isVaccine = ({ category }: SummaryAnswer) => category === 'Vaccination';

/** What is due is given at the visit, and comes with its dosage. */
const isGiven = ({ category, status }: SummaryAnswer) =>
  ['Vaccination', 'ParasiteControl'].includes(category ?? '') &&
  ['Overdue', 'Due Soon'].includes(status ?? '');

/** The preventive care that the client wants at the visit. */
export const SavedCare = ({ items }: { items: SummaryAnswer[] }) => (
  <>
    <Group title="Vaccinations" icon={IconAssets.vaccinations} items={items.filter(isVaccine)} />
    <Group
      title="Parasite control"
      icon={IconAssets.parasite}
      items={items.filter((item) => !isVaccine(item))}
    />
  </>
);

interface GroupProps {
  title: string;
  icon: ImageSourcePropType;
  items: SummaryAnswer[];
}

/**
 * The `dosage` has to follow the spread of the item to replace the item's own. The other way
 * round, a vaccine with the status "Current" would show its dosage too.
 */
const Group = ({ title, icon, items }: GroupProps) => (
  <View style={styles.group}>
    <View style={styles.head}>
      <Icon
        source={icon}
        size={28}
        accessibilityLabel="preventive Image"
        accessibilityHint="preventive Image Hint"
        testID={tID('preventive_image')}
      />
      <TextView size={15} color={Theme.colors.text.newBlue} testID={tID('summary_answer4')}>
        {title}
      </TextView>
    </View>
    {items.length === 0 && <NoSelectionView text="None selected" />}
    {items.map((item, index) => (
      <View key={index} style={styles.item}>
        <PreventiveView
          {...item}
          dosage={isGiven(item) ? item.dosage : undefined}
          name={isVaccine(item) ? item.vaccinationName : item.parasiteControlName}
          testIDs={testIDs}
        />
      </View>
    ))}
  </View>
);

/**
 * The same IDs serve all items in both groups, so a lookup by one of them can find several texts.
 */
const testIDs = {
  name: tID('summary_prevantive_textview'),
  dosage: tID('summary_dosage_textview'),
  due: tID('summary_overdue_textview'),
};

const styles = StyleSheet.create({
  group: { gap: 8 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  item: { padding: 12, borderRadius: 10, backgroundColor: Theme.colors.background.primary },
});
