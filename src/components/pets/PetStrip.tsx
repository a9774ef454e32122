/*
 * Lays the pets, the caller's children, the archive button and, once opened, the archived pets in
 * one horizontal scroll view. Scrolling to new tiles takes two steps: a toggle or a change of the
 * pets is noted in a ref, and the scroll follows when the content reports its new size, since the
 * tiles have no place before that. The notes are refs because they must not cause a drawing of
 * their own.
 */
import { useLayoutEffect, useRef, useState, type ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { IconAssets } from '@/components/assets';
import { HomeTexts } from '@/foundation/tables/texts/HomeTexts';
import { wantsLessMotion } from '@/foundation/theme/motion';
import { tID } from '@/foundation/theme/scaling';
import { useAppSelector } from '@/store';
import { LRVPetListView } from './LRVPetListView';
import { NoPets, type NoPetsProps } from './NoPets';
import { STRIP_TILE, StripTile } from './StripTile';

/**
 * Spaces the tiles and also enters into the scroll position of a new pet, so both must use this
 * value.
 */
const GAP = 12;

interface PetStripProps extends NoPetsProps {
  onChoose: (patientGuid: string, isArchived: boolean) => void;
  onToggleArchive?: () => void;
  /** Follows the pets. */
  children?: ReactNode;
  /** The margin of the page around the strip: the strip reaches across it, to the page's edges. */
  margin: number;
  archiveLabel?: string;
  /**
   * When given, it replaces the hint that otherwise changes between showing and hiding.
   */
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
  // Decides whether NoPets is shown: a client whose pets are all archived still gets the archive
  // button instead of that notice.
  const allPets = useAppSelector((state) => state.HOME_REDUCER.AllPetList);
  const archived = allPets.filter(({ HidePet }) => HidePet);
  const [isArchiveOpen, setIsArchiveOpen] = useState(false);
  const strip = useRef<ScrollView>(null);
  // The last reported scroll position, from which a toggle of the archive moves on.
  const offset = useRef(0);
  const isToggled = useRef(false);
  const petsBefore = useRef(pets);
  /** A pet that was just added, or is no longer archived, until its tile has been scrolled to. */
  const newPet = useRef<string>(undefined);

  // Only notes the toggle; showNewTiles scrolls after the content has changed its size.
  const toggleArchive = () => {
    onToggleArchive?.();
    setIsArchiveOpen(!isArchiveOpen);
    isToggled.current = true;
  };

  // Compares the keys with those of the previous list: from a, c to a, b, c it notes b. The first
  // list to arrive isn't news, hence the check that some pets were known. If several pets are
  // added at once, the first of them is noted.
  useLayoutEffect(() => {
    const known = petsBefore.current.map(({ PatientGuid }) => PatientGuid);
    const added = pets.find(({ PatientGuid }) => !known.includes(PatientGuid));
    if (added && known.length > 0) newPet.current = added.PatientGuid;
    petsBefore.current = pets;
  }, [pets]);

  /** Scrolls to tiles that are new: archived pets stand at the end, a new pet in the order of names. */
  const showNewTiles = () => {
    // Without a new pet this is -1, which makes x negative below, so that an ordinary change of
    // size doesn't scroll.
    const place = pets.findIndex(({ PatientGuid }) => PatientGuid === newPet.current);
    // A toggle goes before a new pet: from offset 60 it scrolls to 210. Otherwise x is the left
    // edge of the tile: were tiles 130 wide, the third pet would stand at 2 * (130 + 12) = 284.
    const x = isToggled.current ? offset.current + 150 : place * (STRIP_TILE + GAP);
    if (x >= 0) strip.current?.scrollTo({ x, animated: !wantsLessMotion() });
    // Both notes are cleared after one use, or the next change of size would scroll again.
    isToggled.current = false;
    newPet.current = undefined;
  };

  return (
    <ScrollView
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={100}
      onContentSizeChange={showNewTiles}
      onScroll={({ nativeEvent }) => {
        offset.current = nativeEvent.contentOffset.x;
      }}
      style={{ marginHorizontal: -margin }}
      contentContainerStyle={{ gap: GAP, paddingHorizontal: margin, paddingVertical: 4 }}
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
