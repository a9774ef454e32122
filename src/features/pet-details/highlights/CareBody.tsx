import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextView } from '@/foundation/primitives';
import { getStatusColor } from '@/foundation/rules/statusLooks';
import { MY_PET_TEXTS } from '@/foundation/tables/texts/MY_PET_TEXTS';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { PetItem } from '@/store/home/types';
import type { PreventiveCareModule } from '@/store/records/types';

/** What stands below the heading of one kind of care. */
export interface CareBodyProps {
  pet: PetItem;
  care: NonNullable<PreventiveCareModule['Vaccinations']>;
}

/** Frames what stands below a heading. The colour of the lower edge tells how the pet stands. */
export const CareBody = ({
  care: { StatusColor },
  children,
}: Pick<CareBodyProps, 'care'> & { children: ReactNode }) => (
  <View
    style={[
      styles.body,
      { borderColor: getStatusColor(StatusColor === 'red' ? 'orange' : StatusColor) },
    ]}
  >
    {children}
  </View>
);

export const NextExam = ({ care, testID }: Pick<CareBodyProps, 'care'> & { testID: string }) => (
  <TextView size={14} color={Theme.colors.text.darkGray} testID={tID(testID)}>
    {`${MY_PET_TEXTS.NEXT_EXAM_DUE} ${care.DueDate ?? ''}`}
  </TextView>
);

const styles = StyleSheet.create({
  body: {
    gap: 12,
    padding: 14,
    borderBottomWidth: 2,
    borderBottomLeftRadius: 12,
    borderBottomRightRadius: 12,
  },
});
