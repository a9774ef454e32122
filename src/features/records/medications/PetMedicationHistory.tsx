import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { useSheet } from '@/components/overlays/useSheet';
import { MedicationHistorySheet } from '@/components/records/MedicationHistorySheet';
import { ShopButton } from '@/components/records/ShopButton';
import { useDietPass } from '@/components/records/useDietPass';
import { TextView } from '@/foundation/primitives';
import { isOnlySearchTypeFilterSelected } from '@/foundation/rules/recordFilters';
import { RecordCategoryId } from '@/foundation/tables/recordCategories';
import { recordConstants } from '@/foundation/tables/texts/recordConstants';
import { Theme } from '@/foundation/theme/Theme';
import { useAppSelector } from '@/store';
import type { DateGroup, MedicationRecord } from '@/store/records/types';
import { Medications } from '../rows/Medications';
import { CategoryPage } from '../shared/CategoryPage';
import { DownloadAll } from '../shared/DownloadAll';
import { useIsHub, useReport } from '../shared/hub';
import { RecordYears } from '../shared/RecordYears';
import { useRecordList } from '../shared/useRecordList';

const id = RecordCategoryId.Medications;

/** The medications and therapeutic diets that the pet got. */
export default function PetMedicationHistory() {
  const { records } = useRecordList(id);
  const isSearched = useAppSelector((state) =>
    isOnlySearchTypeFilterSelected(state.MY_PET_REDUCER.FILTERS[id]),
  );
  const isHub = useIsHub();
  const report = useReport();
  const dietPass = useDietPass(
    isHub ? { isNamedAfterDiet: true } : { tag: 'Pet_Record_Meds_DownloadDietPass' },
  );
  const { sheet: medication, openSheet, closeSheet } = useSheet<{ name: string; testID: string }>();
  const isOnlySearchFilterSelected = isSearched && hasOneName(records);
  const shown = { isOnlySearchFilterSelected, dietPass };

  return (
    <CategoryPage id={id}>
      <DownloadAll id={id} />
      <Refill />
      <RecordYears
        id={id}
        renderYear={(year) => {
          const testID = `records/medication/record-item${year.index}`;
          return (
            <Medications
              {...year}
              {...shown}
              onOpen={({ Description: name }) => {
                report('Pet_Record_Medications_ViewMedHistory');
                openSheet({ name, testID });
              }}
              testID={testID}
            />
          );
        }}
      />
      {medication && <MedicationHistorySheet {...medication} {...shown} onClose={closeSheet} />}
    </CategoryPage>
  );
}

/** Do all records have the same name? Then the cards show their dates, to be told apart. */
function hasOneName(records: readonly object[]) {
  const days = records as DateGroup<MedicationRecord>[];
  return (
    new Set(days.flatMap(({ value }) => value.map(({ Description }) => Description))).size === 1
  );
}

const Refill = () => (
  <View style={styles.refill}>
    <TextView size={15} color={Theme.colors.text.secondary}>
      {recordConstants.SHOP_NOW_INFO}
    </TextView>
    <ShopButton
      type="buttonWithIconGreenBG"
      title={recordConstants.SHOP_NOW_TITLE}
      iconSrc={IconAssets.shareFullIcon}
      accessibilityHint="Tap to navigate to shop now"
    />
  </View>
);

const styles = StyleSheet.create({ refill: { gap: 10 } });
