import { LRVPetItem } from './LRVPetItem';
import { getLabel, getPetKey, getSpecies, type PetRecord } from './petRecord';

interface LRVPetListViewProps extends Pick<
  React.ComponentProps<typeof LRVPetItem>,
  'onClick' | 'rightIcon' | 'rightIconPress' | 'grayscale' | 'isPetListFromHome' | 'isSchedulePet'
> {
  data?: readonly PetRecord[];
  testID?: string;
}

/** Pets or species as tiles, for the caller to lay out. */
export const LRVPetListView = ({ data = [], testID = '', ...tile }: LRVPetListViewProps) =>
  data.map((record, index) => (
    <LRVPetItem
      key={record.PatientGuid || record.Identity || index}
      {...tile}
      petKey={getPetKey(record)}
      label={getLabel(record)}
      breed={getSpecies(record)}
      ProfileImageUrl={record.ProfileImageUrl}
      lastSeen={record.LastVisit}
      isShowBdayBadge={record.eligibleBirthdayWish}
      isShowVWPBadge={record.IsVWP}
      isShownAccessBadge={record.IsVWP && record.IsLorvaneAccessPlan}
      testID={`${testID}/pet${index}`}
    />
  ));
