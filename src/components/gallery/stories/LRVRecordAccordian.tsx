/*
 * Shows the accordion of records for one year, for two, as buttons and while loading. Year holds
 * the defaults, including how a vaccine is drawn, and each story overrides a few props.
 */
import type { ComponentProps } from 'react';
import { LRVRecordAccordian } from '@/components/records/LRVRecordAccordian';
import { TextView } from '@/foundation/primitives';
import { Theme } from '@/foundation/theme/Theme';
import type { VaccineRecord } from '@/store/records/types';

/**
 * Adds to the vaccine record the date string that each transaction here carries.
 */
type Vaccine = VaccineRecord & { date: string };

const vaccine = (date: string, Description: string): Vaccine => ({
  date,
  Description,
  HospitalName: 'Lorvane Pet Hospital Willowbrook Town Center',
});

/**
 * The first two share a date, and the third writes its month in short form.
 */
const transactions = [
  vaccine('November 28, 2026', 'Rabies'),
  vaccine('November 28, 2026', 'Bordetella'),
  vaccine('Jan 3, 2026', 'Distemper, adenovirus, parainfluenza and parvovirus, three years'),
  vaccine('', 'Given by someone else'),
];

/**
 * Naming the type argument is what types the item in renderItem as a Vaccine. A recordItem from a
 * story replaces the default whole, without merging, so it must bring its own transactions, and
 * isExpand is unset unless given again.
 */
const Year = (props: Partial<ComponentProps<typeof LRVRecordAccordian<Vaccine>>>) => (
  <LRVRecordAccordian<Vaccine>
    recordItem={{ year: '2026', isExpand: true, transactions }}
    renderItem={({ Description, HospitalName }) => (
      <>
        <TextView size={15} font={Theme.fonts.PoppinsBold} color={Theme.colors.text.secondary}>
          {Description}
        </TextView>
        <TextView size={13}>{HospitalName}</TextView>
      </>
    )}
    testID="records"
    {...props}
  />
);

export const TwoYears = () => (
  <>
    <Year isFirstItem />
    <Year itemIndex={1} isLastItem recordItem={{ year: '2025', transactions }} />
  </>
);
export const CardsAsButtons = () => <Year isTouchableView isHideRightArrow />;
export const Loading = () => <Year loading />;
