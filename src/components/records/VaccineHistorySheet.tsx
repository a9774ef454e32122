import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { Placeholder } from '@/components/core/Placeholder';
import { TextView } from '@/foundation/primitives';
import { formatDate, readDate } from '@/foundation/rules/dates';
import { StatusText } from '@/foundation/tables/preventiveCare';
import { recordConstants } from '@/foundation/tables/texts/recordConstants';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { useAppSelector } from '@/store';
import type { PetItem } from '@/store/home/types';
import type { DueItem, HistoryTransaction } from '@/store/records/types';
import { CareDates } from './CareDates';
import { CareStatus } from './CareStatus';
import { HistorySheet } from './HistorySheet';
import { usePetHistory, type History } from './usePetHistory';

interface VaccineHistorySheetProps {
  name: string;
  /** What preventive care says of the vaccine. Otherwise the latest record tells how it stands. */
  care?: Pick<DueItem, 'Status' | 'StatusColor' | 'ReceivedDate' | 'IsDoNotGive'>;
  /** What there is to do about the vaccine, above the years. */
  children?: ReactNode;
  /** By default the pet whose pages are open. */
  pet?: PetItem;
  testID: string;
  /** Ends the test ids of the heading and of how the pet stands. */
  idEnd?: string;
  onClose: () => void;
}

/** How a pet stands with a vaccine, and when it got it. It is open as long as it is drawn. */
export function VaccineHistorySheet({
  name,
  care,
  children,
  pet,
  testID,
  idEnd = `/${testID}`,
  onClose,
}: VaccineHistorySheetProps) {
  const isNeverGiven = care?.Status === 'Missing' && !care.ReceivedDate;
  const history = usePetHistory('Vaccines', isNeverGiven ? undefined : name, pet);

  return (
    <HistorySheet
      title={name}
      icon={IconAssets.ic_injection}
      iconLabel="Vaccine Image"
      iconTestID={`records/item-VaccineImage${idEnd}`}
      titleTestID={`records/item-VaccineDate${idEnd}`}
      history={isNeverGiven ? undefined : history}
      isTall={Boolean(care ?? children)}
      renderItem={(record) => <Given {...record} />}
      testID={`${testID}-vaccine-bottom`}
      onClose={onClose}
    >
      {isNeverGiven ? (
        <>
          <CareStatus status={care.Status} />
          <CareDates given="Never" due="N/A" />
        </>
      ) : (
        <>
          {care?.IsDoNotGive ? (
            <CareStatus status={recordConstants.DO_NOT_GIVE} />
          ) : (
            <Standing history={history} color={care?.StatusColor} idEnd={idEnd} />
          )}
          {name === 'Rabies' && <RabiesTag pet={pet} />}
          {children}
          <View style={styles.divider} />
        </>
      )}
    </HistorySheet>
  );
}

interface StandingProps {
  history: History;
  color?: string;
  idEnd: string;
}

/** How the pet stands with the vaccine. Without its history, preventive care tells how that is today. */
function Standing({ history, color, idEnd }: StandingProps) {
  const hasFailed = history.progress === 'failed';
  if (hasFailed && !color) return null;
  if (history.progress === 'loading') {
    return (
      <>
        <Placeholder width="60%" height={20} />
        <Placeholder height={40} />
      </>
    );
  }
  const latest = history.years[0]?.transactions?.[0];
  return (
    <>
      <CareStatus
        status={statuses[color ?? latest?.Status ?? ''] ?? 'Overdue'}
        iconTestID={tID(`records/item-VaccineImage${idEnd || '/'}`)}
        testID={tID(`records/item-VaccineDate${idEnd}`)}
      />
      {!hasFailed && (
        <CareDates
          given={formatDate(readDate(latest?.DateGiven), 'shortDay')}
          due={formatDate(readDate(latest?.DateDue), 'shortDay')}
        />
      )}
    </>
  );
}

/** By the colour of preventive care, or by the word of a record. All others are overdue. */
const statuses: Partial<Record<string, string>> = {
  green: StatusText.green,
  Current: StatusText.green,
  yellow: StatusText.yellow,
  DueSoon: StatusText.yellow,
};

/** The number by which whoever finds the pet finds its owner. */
function RabiesTag({ pet }: Pick<VaccineHistorySheetProps, 'pet'>) {
  const openPet = useAppSelector((state) => state.HOME_REDUCER.PetItem);
  const tag = (pet ?? openPet)?.PetInformation?.LorvaneNationalPetId;
  if (!tag) return null;
  return (
    <View accessible accessibilityLabel={`Rabies tag is available:, ${tag}`} style={styles.row}>
      <Icon
        source={IconAssets.tagsIcon}
        size={20}
        accessible={false}
        testID={tID('uploadImg/tagsIcon-img')}
      />
      <TextView size={15} flex-s={1} color={text.secondary}>
        {'Rabies tag '}
        <TextView size={15} font={PoppinsSemiBold} color={text.secondary}>
          {tag}
        </TextView>
      </TextView>
    </View>
  );
}

const Given = ({ DateGiven, HospitalName, Doctor }: HistoryTransaction) => (
  <View
    accessible
    accessibilityLabel={[formatDate(readDate(DateGiven), 'longDay'), HospitalName, Doctor]
      .filter(Boolean)
      .join(' ')}
  >
    <TextView size={15} font={Theme.fonts.PoppinsBold} color={text.secondary}>
      {HospitalName}
    </TextView>
    {Doctor && (
      <TextView size={14} color={text.darkGray}>
        {Doctor}
      </TextView>
    )}
  </View>
);

const { text } = Theme.colors;
const { PoppinsSemiBold } = Theme.fonts;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  divider: { height: 1, backgroundColor: Theme.colors.common.horizontalGray },
});
