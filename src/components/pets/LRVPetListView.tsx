/*
 * Turns each record into one `LRVPetItem` and returns the bare array, without a wrapper. Label,
 * species, last visit and badges are worked out for each record, while the props picked from the
 * tile go to all of them alike.
 */
import { LRVPetItem } from './LRVPetItem';
import { getLabel, getLastSeen, getPetKey, getSpecies, type PetRecord } from './petRecord';

interface LRVPetListViewProps extends Pick<
  React.ComponentProps<typeof LRVPetItem>,
  | 'grayscale'
  | 'isPetListFromHome'
  | 'isSchedulePet'
  | 'onClick'
  | 'rightIcon'
  | 'rightIconPress'
  | 'type'
> {
  data?: readonly PetRecord[];
  /** The record that was chosen before. */
  selected?: PetRecord;
  /**
   * Prefix of the tiles' ids: 'list' gives 'list/pet0' for the first record and 'list/pet1' for
   * the second.
   */
  testID?: string;
}

/** Pets or species as tiles, for the caller to lay out. */
export const LRVPetListView = ({
  data = [],
  selected,
  testID = '',
  ...tile
}: LRVPetListViewProps) =>
  data.map((record, index) => (
    <LRVPetItem
      key={record.PatientGuid || record.Identity || index}
      {...tile}
      petKey={getPetKey(record)}
      isSelected={selected && getPetKey(selected) === getPetKey(record)}
      label={getLabel(record)}
      breed={getSpecies(record)}
      ProfileImageUrl={record.ProfileImageUrl}
      lastSeen={record.LastVisit}
      secondaryData={getLastSeen(record)}
      isShowBdayBadge={record.eligibleBirthdayWish}
      isShowVWPBadge={record.IsVWP}
      isShownAccessBadge={record.IsVWP && record.IsLorvaneAccessPlan}
      testID={`${testID}/pet${index}`}
    />
  ));
