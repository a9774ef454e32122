import { Fragment, type ReactNode } from 'react';
import { View } from 'react-native';
import { LoadFailure } from '@/components/core/LoadFailure';
import { LRVRecordAccordian } from '@/components/records/LRVRecordAccordian';
import { NothingOnFile } from '@/components/records/NothingOnFile';
import type { RecordCategoryId } from '@/foundation/tables/recordCategories';
import { useAppSelector } from '@/store';
import type { YearRow } from '../rows/rowProps';
import { MissingRecord } from './MissingRecord';
import { NothingOnFilter } from './NothingOnFilter';
import { getFlatListData, useRecordList, useRetryRecords, type RecordOf } from './useRecordList';

interface RecordYearsProps<Id extends RecordCategoryId> {
  id: Id;
  renderYear: (row: YearRow<RecordOf<Id>>) => ReactNode;
  /** Shown for a pet without such records, in place of the usual message. */
  nothingOnFile?: ReactNode;
}

/** A category's records by year, or what there is to say instead. */
export function RecordYears<Id extends RecordCategoryId>({
  id,
  renderYear,
  nothingOnFile = <NothingOnFile />,
}: RecordYearsProps<Id>) {
  const { records, progress } = useRecordList(id);
  const retry = useRetryRecords();
  const choices = useAppSelector(({ MY_PET_REDUCER }) =>
    MY_PET_REDUCER.FILTERS[id]
      ?.flatMap(({ selected }) => selected.map(({ label }) => label))
      .join(),
  );
  const years = getFlatListData(records, id);

  if (progress === 'failed') return <LoadFailure what="records" onRetry={retry} />;
  if (progress === 'loaded' && years.length === 0) {
    return choices ? <NothingOnFilter /> : nothingOnFile;
  }
  return (
    <>
      {/* After another choice in the filter the list is drawn anew, with the first year open. */}
      <View key={choices}>
        {progress === 'loading' ? (
          <RecordsLoader />
        ) : (
          years.map((item, index) => (
            // A new year comes first, and leaves the others as open as they are.
            <Fragment key={item.year}>
              {renderYear({
                item,
                index,
                isFirstItem: index === 0,
                isLastItem: index === years.length - 1,
              })}
            </Fragment>
          ))
        )}
      </View>
      {years.length > 0 && <MissingRecord />}
    </>
  );
}

export const RecordsLoader = () => <LRVRecordAccordian loading renderItem={() => null} />;
