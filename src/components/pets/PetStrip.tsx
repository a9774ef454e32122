import { useRef, useState, type ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { IconAssets } from '@/components/assets';
import { HomeTexts } from '@/foundation/tables/texts/HomeTexts';
import { wantsLessMotion } from '@/foundation/theme/motion';
import { tID } from '@/foundation/theme/scaling';
import { useAppSelector } from '@/store';
import { LRVPetListView } from './LRVPetListView';
import { NoPets, type NoPetsProps } from './NoPets';
import { StripTile } from './StripTile';

interface PetStripProps extends NoPetsProps {
  onChoose: (patientGuid: string, isArchived: boolean) => void;
  onToggleArchive?: () => void;
  /** Follows the pets. */
  children?: ReactNode;
  /** Of the page around the strip, which reaches to the page's edges. */
  margin: number;
  archiveLabel?: string;
  archiveHint?: string;
  testIDs: Record<'pets' | 'archive' | 'archivedPets', string>;
}

/** The client's pets side by side; the archived ones follow on demand. */
export function PetStrip({
  progress,
  onRetry,
  onChoose,
  onToggleArchive,
  children,
  margin,
  archiveLabel,
  archiveHint,
  testIDs,
}: PetStripProps) {
  const pets = useAppSelector((state) => state.HOME_REDUCER.PetList);
  const allPets = useAppSelector((state) => state.HOME_REDUCER.AllPetList);
  const archived = allPets.filter(({ HidePet }) => HidePet);
  const [isArchiveOpen, setIsArchiveOpen] = useState(false);
  const strip = useRef<ScrollView>(null);
  const offset = useRef(0);
  const isToggled = useRef(false);

  const toggleArchive = () => {
    onToggleArchive?.();
    setIsArchiveOpen(!isArchiveOpen);
    isToggled.current = true;
  };

  /** Archived pets stand at the end, mostly out of sight. */
  const showArchived = () => {
    if (!isToggled.current) return;
    isToggled.current = false;
    strip.current?.scrollTo({ x: offset.current + 150, animated: !wantsLessMotion() });
  };

  return (
    <ScrollView
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={100}
      onContentSizeChange={showArchived}
      onScroll={({ nativeEvent }) => {
        offset.current = nativeEvent.contentOffset.x;
      }}
      style={{ marginHorizontal: -margin }}
      contentContainerStyle={{ gap: 12, paddingHorizontal: margin, paddingVertical: 4 }}
    >
      {allPets.length > 0 ? (
        <LRVPetListView
          data={pets}
          isPetListFromHome
          onClick={(id) => onChoose(id, false)}
          testID={tID(testIDs.pets)}
        />
      ) : (
        <NoPets progress={progress} onRetry={onRetry} />
      )}
      {children}
      {archived.length > 0 && (
        <StripTile
          icon={IconAssets.ic_archiveIcon}
          title={HomeTexts.ARCHIEVED}
          accessibilityLabel={archiveLabel}
          accessibilityHint={
            archiveHint ??
            (isArchiveOpen ? 'Tap to hide archived pets' : 'Tap to show archived pets')
          }
          aria-expanded={isArchiveOpen}
          testID={tID(testIDs.archive)}
          onPress={toggleArchive}
        />
      )}
      {isArchiveOpen && (
        <LRVPetListView
          data={archived}
          isPetListFromHome
          grayscale
          onClick={(id) => onChoose(id, true)}
          testID={tID(testIDs.archivedPets)}
        />
      )}
    </ScrollView>
  );
}
