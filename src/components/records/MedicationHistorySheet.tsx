/*
 * Shows when a pet got one medication, year by year, with a DietPass on the records that are
 * eligible for one. `usePetHistory` supplies the history, `HistorySheet` frames it, and each
 * record is drawn as a `Given` card. No download state is kept here: `dietPass` comes from the
 * owner of the sheet, and a card asks it for the progress of its record and starts the download
 * through it.
 */
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { TextView } from '@/foundation/primitives';
import { formatDate, readDate } from '@/foundation/rules/dates';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { PetItem } from '@/store/home/types';
import type { HistoryTransaction, HistoryType } from '@/store/records/types';
import { DietPassButton, DietPassValidity } from './DietPass';
import { HistorySheet } from './HistorySheet';
import type { DietPassDownloads } from './useDietPass';
import { usePetHistory } from './usePetHistory';

interface MedicationHistorySheetProps {
  name: string;
  /**
   * Chooses which history is asked for. The pill icon and its label stay the same for both kinds.
   */
  type?: Extract<HistoryType, 'Medications' | 'Parasites'>;
  /** Of `useDietPass`, which the page shares with its sheet. */
  dietPass: DietPassDownloads;
  /** By default the pet whose pages are open. */
  pet?: PetItem;
  /** The list was searched for the name: the cards show their dates instead. */
  isOnlySearchFilterSelected?: boolean;
  /** Of the heading. */
  iconTestID?: string;
  titleTestID?: string;
  testID: string;
  onClose: () => void;
}

/** When a pet got a medication. It is open as long as it is drawn. */
export function MedicationHistorySheet({
  name,
  type = 'Medications',
  dietPass,
  pet,
  isOnlySearchFilterSelected,
  testID,
  iconTestID = `records/item-VaccineImage/${testID}`,
  titleTestID = `records/item-VaccineDate/${testID}`,
  onClose,
}: MedicationHistorySheetProps) {
  const history = usePetHistory(type, name, pet);

  return (
    <HistorySheet
      title={name}
      icon={IconAssets.ic_Pill}
      iconLabel="medication"
      iconTestID={iconTestID}
      titleTestID={titleTestID}
      history={history}
      renderItem={(record, year) => (
        <Given
          record={record}
          isTitledByDate={isOnlySearchFilterSelected}
          dietPass={dietPass}
          year={year}
          testID={testID}
        />
      )}
      testID={`${testID}-medication-bottom`}
      onClose={onClose}
    />
  );
}

interface GivenProps extends Pick<MedicationHistorySheetProps, 'dietPass' | 'testID'> {
  record: HistoryTransaction;
  isTitledByDate?: boolean;
  /**
   * The year's place in the list, not the calendar year. It goes into the button's `testID`, so
   * the buttons of one year share the same one.
   */
  year: number;
}

/**
 * Text and validity form one element for a screen reader. The button stays outside of it, so that
 * it can be reached and pressed by itself.
 */
function Given({ record, isTitledByDate, dietPass, year, testID }: GivenProps) {
  const { Description, DateGiven, Doctor, IsDPxeligible, DPxExpiryDate } = record;
  const date = formatDate(readDate(DateGiven), 'shortDay');
  const expiry = readDate(DPxExpiryDate);
  // Compared with the moment of drawing, time of day included. A pass without a date never counts
  // as expired, so 1/2/2020 gives true and null gives false.
  const isExpired = expiry !== undefined && expiry < new Date();

  // The label leaves out what is missing. It speaks the date even where the title shows the
  // description, but drops the description where the title shows the date.
  return (
    <View style={styles.record}>
      <View
        accessible
        accessibilityLabel={[
          date,
          !isTitledByDate && Description,
          Doctor,
          IsDPxeligible && spokenValidity(expiry, isExpired),
        ]
          .filter(Boolean)
          .join(' ')}
      >
        <TextView
          size={15}
          font={Theme.fonts.PoppinsBold}
          color={Theme.colors.text.secondary}
          testID={tID(`records/item-Description/${testID}`)}
        >
          {isTitledByDate ? date : Description}
        </TextView>
        <TextView
          size={14}
          color={Theme.colors.text.darkGray}
          testID={tID(`records/item-Doctor/${testID}`)}
        >
          {Doctor}
        </TextView>
        {IsDPxeligible && (
          <DietPassValidity
            expiry={DPxExpiryDate}
            isExpired={isExpired}
            testID={`records/item-DPxExpiryDate/${testID}`}
          />
        )}
      </View>
      {IsDPxeligible && (
        <DietPassButton
          progress={dietPass.progressOf(record)}
          testID={`DPX-Download-btn/${year}`}
          onPress={() => dietPass.download(record)}
        />
      )}
    </View>
  );
}

/**
 * Takes the same `isExpired` as `DietPassValidity`, so what is spoken and what is shown cannot
 * disagree on whether the pass has expired.
 */
const spokenValidity = (expiry: Date | undefined, isExpired: boolean) =>
  isExpired
    ? 'DietPass Expired. Please contact your vet to update your pets therapeutic diet.'
    : `DietPass Valid until ${formatDate(expiry, 'shortDay')}`;

const styles = StyleSheet.create({ record: { gap: 8 } });
